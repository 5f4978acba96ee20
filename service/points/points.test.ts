/*
 * Exercises pay and giveBack on one in-memory store that the three tests share, so each opens an
 * account of its own, with 10 points, and reads only that account's score.
 */
import { expect, test } from 'vitest'
import { accounts, createAccount, unixSeconds } from '../accounts/account'
import { Store } from '../store/store'
import { giveBack, pay } from '.'

const store = new Store(':memory:')
const open = (noLimitUntil: number) =>
  createAccount(store, { score: 10, noLimitMember: { from: 0, until: noLimitUntil } }).accountId
const scoreOf = (accountId: string) => store.get(accounts, accountId)!.score

test('what was paid goes back once, and nobody pays more than there is', () => {
  const accountId = open(0)
  const payment = pay(store, accountId, 7, 'reply')!
  // After 10 - 7 only 3 points are left, so a price of 4 is refused whole and takes nothing.
  expect(pay(store, accountId, 4, 'reply')).toBeUndefined()
  expect(scoreOf(accountId)).toBe(3)
  giveBack(store, payment)
  giveBack(store, payment)
  expect(scoreOf(accountId)).toBe(10)
})

test('unlimited time covers replies only', () => {
  const accountId = open(unixSeconds() + 60)
  // A price of 50 passes with 10 points because the payment is stored with 0, which is also what
  // giving it back adds.
  const reply = pay(store, accountId, 50, 'reply')!
  expect(scoreOf(accountId)).toBe(10)
  giveBack(store, reply)
  expect(scoreOf(accountId)).toBe(10)
  expect(pay(store, accountId, 50, 'card')).toBeUndefined()
})

test('points are taken only together with what they pay for', () => {
  const accountId = open(0)
  const order = () =>
    store.transaction(() => {
      pay(store, accountId, 1, 'reply')
      throw new Error('nothing was delivered')
    })
  expect(order).toThrow()
  expect(scoreOf(accountId)).toBe(10)
})
