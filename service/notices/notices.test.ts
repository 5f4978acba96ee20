/*
 * Checks the unread counts through the endpoint, with interactions put straight into the store.
 */
import { expect, test } from 'vitest'
import { testClient } from '../testClient'
import { interactions, type Interaction } from './notice'

test('the unread count leaves out what was read, and what others have to read', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  // The id is made of all three values, so the read and the unread comment of one account stay two
  // rows.
  const add = (owner: string, type: Interaction['type'], isRead: 0 | 1) =>
    client.store.put(interactions, {
      messageId: `${owner} ${type} ${isRead}`,
      accountId: owner,
      type,
      isRead,
    })
  add(accountId, 'like', 0)
  add(accountId, 'comment', 0)
  add(accountId, 'comment', 1)
  add('1001', 'follow', 0)
  const { data } = await client.get('/ai/character/interaction/unread-count')
  // Of four rows, the read comment and the one owned by 1001 drop out.
  expect(data).toEqual({ total: 2, follow: 0, subscribe: 0, like: 1, comment: 1, system: 0 })
})
