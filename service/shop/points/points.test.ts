import { afterEach, expect, test, vi } from 'vitest'
import { accounts, createAccount, unixSeconds, type Account } from '../../frame/account'
import { Store } from '../../store/store'
import { addBonus, addFreeChats, addPoints, giveBack, left, pay, walletOf } from '.'
import { ledgerOf } from './wallet'

const store = new Store(':memory:')
const hour = 3600_000

afterEach(() => void vi.useRealTimers())

function open(known: Partial<Account> = {}) {
  const { accountId } = createAccount(store, { score: 10, noLimitMember: undefined, ...known })
  const scoreOf = () => store.get(accounts, accountId)!.score
  return {
    accountId,
    /** Permanent points, bonus credits and free chats. The ledger knows every point of them. */
    has() {
      const { bonus, freeChats } = walletOf(store, accountId)
      const sum = ledgerOf(store, accountId).reduce((total, { points }) => total + points, 0)
      expect(sum).toBe(scoreOf() + left(bonus))
      return [scoreOf(), left(bonus), left(freeChats)]
    },
  }
}

const running = () => ({ from: 0, until: unixSeconds() + 60 })

test('what was paid goes back once to where it came from, and nobody pays more than there is', () => {
  const { accountId, has } = open()
  addBonus(store, accountId, 5, 'checkin', Date.now() + hour)
  const payment = pay(store, accountId, 7, 'card')!
  expect(has()).toEqual([8, 0, 40])
  expect(payment.exhausted).toBe('temp')
  expect(pay(store, accountId, 9, 'reply')).toBeUndefined()
  giveBack(store, payment)
  giveBack(store, payment)
  expect(has()).toEqual([10, 5, 40])
})

test.each([-5, 1.5, NaN, Infinity, 2 ** 60])('%d is no price', (price) => {
  const { accountId, has } = open()
  expect(pay(store, accountId, price, 'reply')).toBeUndefined()
  expect(has()).toEqual([10, 0, 40])
})

test('the credits that expire first are taken first, and what has expired is gone', () => {
  vi.useFakeTimers()
  const { accountId, has } = open()
  addBonus(store, accountId, 5, 'late', Date.now() + 3 * hour)
  addBonus(store, accountId, 5, 'soon', Date.now() + hour)
  const payment = pay(store, accountId, 6, 'picture')!
  expect(walletOf(store, accountId).bonus).toMatchObject([
    { source: 'soon', remaining: 0 },
    { source: 'late', remaining: 4 },
  ])
  vi.advanceTimersByTime(2 * hour)
  giveBack(store, payment)
  expect(has()).toEqual([10, 5, 40])
  vi.advanceTimersByTime(2 * hour)
  expect(has()).toEqual([10, 0, 40])
})

test.each([
  ['a reply', {}, 3, 'reply', [10, 2, 40]],
  ['a free reply', {}, 0, 'reply', [10, 5, 39]],
  ['a member’s free reply', { member: running() }, 0, 'reply', [10, 5, 40]],
  ['a reply in unlimited time', { noLimitMember: running() }, 50, 'reply', [10, 5, 40]],
  ['a card in unlimited time', { noLimitMember: running() }, 3, 'card', [10, 2, 40]],
  ['a mod', {}, 3, 'mod', [7, 5, 40]],
] as const)('%s takes what it should', (_, known, price, purpose, rest) => {
  const { accountId, has } = open(known)
  addBonus(store, accountId, 5, 'checkin', Date.now() + hour)
  expect(pay(store, accountId, price, purpose)).toBeDefined()
  expect(has()).toEqual(rest)
})

test('the last free chat says so, and neither points nor expired ones take its place', () => {
  const { accountId, has } = open()
  const used = Array.from({ length: 40 }, () => pay(store, accountId, 0, 'reply')?.exhausted)
  expect(used.filter(Boolean)).toEqual(['free'])
  expect(used.at(-1)).toBe('free')
  addFreeChats(store, accountId, 1, 'expired', Date.now())
  expect(pay(store, accountId, 0, 'reply')).toBeUndefined()
  addFreeChats(store, accountId, 1, 'checkin', Date.now() + hour)
  expect(pay(store, accountId, 0, 'reply')).toBeDefined()
  expect(has()).toEqual([10, 0, 0])
})

test('a model outside the pass is paid for in unlimited time too', () => {
  const { accountId, has } = open({ noLimitMember: running() })
  pay(store, accountId, 4, 'reply', { passCounts: false })
  expect(has()).toEqual([6, 0, 40])
})

test('points are taken only together with what they pay for', () => {
  const { accountId, has } = open()
  addPoints(store, accountId, 5, 'invite')
  const order = () =>
    store.transaction(() => {
      pay(store, accountId, 1, 'reply')
      throw new Error('nothing was delivered')
    })
  expect(order).toThrow()
  expect(has()).toEqual([15, 0, 40])
})
