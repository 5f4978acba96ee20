/*
 * Runs `harmBy` over the service’s endpoints as a stranger, a guest and a banned account, and
 * expects an empty list each time. The second test hands the same function endpoints that skip
 * their checks and expects each of their paths to be named, so that an empty list in the first
 * test means something.
 */
import { beforeEach, expect, test } from 'vitest'
import { messages } from './chat/message'
import { accounts } from './frame/account'
import { endpoint, type Endpoint } from './frame/endpoint'
import { listOf, number, text } from './frame/fields'
import { comments } from './roles/comment'
import { endpoints } from './service'
import { addPoints } from './shop/points'
import { entries as worldbookEntries } from './worldbooks/worldbook'
import { hurry } from './testing/hurry'
import { harmBy } from './testing/strangers/harmBy'

beforeEach(hurry)

test.each(['stranger', 'guest', 'banned account'] as const)(
  'no %s reads or changes what is somebody else’s, or gets points for nothing',
  async (who) => expect(await harmBy(who, endpoints)).toEqual([]),
)

/** As somebody in a hurry could write them. */
const careless: Endpoint[] = [
  endpoint('POST', '/dev/any-comment', { fields: { it: text } }, ({ fields, store }) =>
    store.delete(comments, fields.it),
  ),
  endpoint(
    'PUT',
    '/dev/comments',
    { account: 'required', fields: { ids: listOf(text) } },
    ({ fields, store }) => fields.ids.forEach((id) => store.delete(comments, id)),
  ),
  endpoint(
    'POST',
    '/dev/gift',
    { account: 'required', fields: { points: number } },
    ({ fields: { points }, store, account }) => addPoints(store, account.accountId, points, 'gift'),
  ),
  endpoint(
    'POST',
    '/dev/score',
    { account: 'required', fields: { points: number } },
    ({ fields: { points }, store, account }) =>
      void store.put(accounts, { ...account, score: account.score + points }),
  ),
  endpoint('GET', '/dev/talk/:name', { fields: { name: text } }, ({ fields, store }) =>
    store.list(messages, { owner: fields.name }),
  ),
  endpoint('POST', '/dev/entry', { fields: { worldbookId: text } }, ({ fields, store }) => {
    // Copies the first entry in the store, so there must be one. The fields are spread after it,
    // so the `worldbookId` that the caller sends replaces that of the copied entry.
    store.put(worldbookEntries, { ...store.list(worldbookEntries)[0]!, ...fields, entryId: 'new' })
  }),
  endpoint('POST', '/dev/say', { fields: { conversationId: text } }, ({ fields, store }) => {
    // Here the caller’s `conversationId` wins in the same way, and the new `chatId` keeps the
    // copied message from being overwritten.
    store.put(messages, { ...store.list(messages)[0]!, ...fields, chatId: 'new' })
  }),
]

test('an endpoint that looks at nobody’s rights is found out', async () => {
  const harm = await harmBy('stranger', careless)
  // Checked path by path, so one that is missed fails by its name.
  for (const { path } of careless) expect(harm).toContainEqual(expect.stringContaining(path))
})
