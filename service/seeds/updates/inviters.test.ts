/*
 * Checks that `invitedBy` is emptied only where the account it names is missing.
 */
import { expect, test } from 'vitest'
import { accounts, createAccount } from '../../frame/account'
import { Store } from '../../store/store'
import { forgetInvitersWhoLeft } from './inviters'

test('whoever was invited by an account that has left forgets by whom', () => {
  const store = new Store(':memory:')
  createAccount(store, { accountId: '1' })
  // Both are invited alike, but an account `gone` is never created.
  for (const invitedBy of ['1', 'gone'])
    createAccount(store, { accountId: `by ${invitedBy}`, invitedBy })
  forgetInvitersWhoLeft(store)
  expect(['by 1', 'by gone'].map((id) => store.get(accounts, id)!.invitedBy)).toEqual(['1', ''])
})
