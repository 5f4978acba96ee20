/*
 * Checks two updates on one store: counts lose the followers that have records of their own, and
 * invitations lose inviters who left.
 */
import { expect, test } from 'vitest'
import '../../service'
import { accounts, createAccount } from '../../frame/account'
import { Store } from '../../store/store'
import { worldbookFollows, worldbooks } from '../../worldbooks/worldbook'
import { countFollowersApart, forgetInvitersWhoLeft } from './followers'

test('what an older build counted and kept of accounts is brought up to date', () => {
  const store = new Store(':memory:')
  const worldbookId = 'tides'
  // Two of them are unknown.
  store.put(worldbooks, { worldbookId, accountId: '1', followCount: 3, createTime: '' } as never)
  store.put(worldbookFollows, { worldbookId, accountId: '2' })
  countFollowersApart(store)
  // One of the three followers has a record, so 3 − 1 = 2 remain in the book.
  expect(store.get(worldbooks, worldbookId)!.followCount).toBe(2)

  createAccount(store, { accountId: '1' })
  // No account `gone` is ever created, so only that name must be emptied.
  for (const invitedBy of ['1', 'gone'])
    createAccount(store, { accountId: `by ${invitedBy}`, invitedBy })
  forgetInvitersWhoLeft(store)
  expect(['by 1', 'by gone'].map((id) => store.get(accounts, id)!.invitedBy)).toEqual(['1', ''])
})
