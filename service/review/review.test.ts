/*
 * Sends requests through a test client to the review endpoints of roles, event entries, stories
 * and home pages, and looks at the answers or straight into the store behind them. In each test
 * signedIn makes a client of its own, whose account is an administrator or not. The tests then
 * build on the order of their steps: a decision comes first, and later requests show what it left
 * for authors, readers and the queues.
 */
import { expect, test } from 'vitest'
import { accounts } from '../frame/account'
import { previewPages } from '../roleHome/previewPage'
import { roles } from '../roles/role'
import { premises } from '../stories/premise'
import { testClient } from '../testing/testClient'

const folder = '/ai/character/role'

/**
 * Handed to a single get, so that a page is asked for with these instead of the account the client
 * is signed in with.
 */
const guest = { accountId: '', accountToken: '' }

/**
 * Signing in comes first because the account has to exist before it can be changed. The flag is
 * then written into the store directly, with the rest of the account spread in so that nothing
 * else is lost.
 */
async function signedIn(isAdmin: boolean) {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  client.store.put(accounts, { ...client.store.get(accounts, accountId)!, isAdmin })
  return client
}

/** The app hides these; hiding is no refusal. */
test.each([
  ['GET', `${folder}/waitReviewList?pageNum=1&pageSize=10`],
  ['GET', `${folder}/reviewPersona?characterRoleId=dr-lind`],
  ['GET', `${folder}/previewPage/reviewQueue?pageNum=1&pageSize=10`],
  ['GET', '/ai/character/campaign/review/entries?themeId=&zone=normal&language=en'],
  ['POST', `${folder}/changeVisible`],
  ['POST', `${folder}/changeFrom`],
  ['POST', `${folder}/changeIsR18`],
  ['POST', `${folder}/draft-minister/promote-r18`],
  ['POST', '/ai/character/campaign/review/decide'],
])('%s %s is refused to everybody but administrators', async (method, path) => {
  const client = await signedIn(false)
  // A POST carries an empty body, which lacks fields these endpoints require. Expecting 403
  // therefore also pins down that the account is refused before the fields are checked.
  expect((await client.call(method, path, method === 'POST' ? {} : undefined)).status).toBe(403)
})

test('nobody deletes the role of somebody else', async () => {
  const client = await signedIn(false)
  expect((await client.post(`${folder}/rootDelete`, { roleId: 'dr-lind' })).status).toBe(403)
  // The status alone would not show whether the role was removed before the refusal, so the store
  // is asked too.
  expect(client.store.get(roles, 'dr-lind')).toBeDefined()
})

test('a rejected role leaves the lists, and its author reads why', async () => {
  const client = await signedIn(true)
  const decision = {
    characterRoleId: 'dr-lind',
    roleVisibility: 'private',
    textContentRating: 'PG12',
    imageContentRating: 'G',
  }
  // A rejection needs a reason: without codes and text the same decision answers 400.
  expect((await client.post(`${folder}/changeVisible`, decision)).status).toBe(400)
  // The bar in the text matters, because the stored reason separates its parts with bars. It has
  // to come back as a slash, or the note would seem to hold one part more.
  const reason = { reviewReasonCodes: ['other'], reviewReasonText: 'Copied | twice' }
  await client.post(`${folder}/changeVisible`, { ...decision, ...reason })
  const { data } = await client.get(`${folder}/detail?roleId=dr-lind`)
  expect(data).toMatchObject({
    roleVisibility: 'private',
    reviewStatus: 'rejected',
    reviewReason: 'v1|codes=other|note=Copied / twice',
    contentRating: 'PG12',
  })
  const history = await client.get(`${folder}/reviewHistory?characterRoleId=dr-lind`)
  // One log and not two: the attempt that was answered with 400 left no trace.
  expect(history.data).toMatchObject({ total: 1, logs: [{ reviewType: 'manual', isPass: false }] })
  client.use()
  expect((await client.get(`${folder}/detail?roleId=dr-lind`)).status).toBe(404)
})

test('a sample role that was taken off the lists by mistake can pass again', async () => {
  const client = await signedIn(true)
  const decision = { characterRoleId: 'dr-lind', roleVisibility: 'public' }
  const ratings = { textContentRating: 'G', imageContentRating: 'G' }
  // The role is public without a status. Taking it down stores it as private and passed, and that
  // status keeps changeVisible from answering 409 to the decision that follows.
  await client.post(`${folder}/changeFrom`, decision)
  const { status } = await client.post(`${folder}/changeVisible`, { ...decision, ...ratings })
  expect(status).toBe(200)
})

test('entries of an event stand by their chats, and stay in it until an administrator decides', async () => {
  const client = await signedIn(true)
  const campaign = '/ai/character/campaign/review'
  const entries = async () =>
    (await client.get(`${campaign}/entries?themeId=&zone=normal&language=en`)).data.entries
  const [first, ...others] = await entries()
  const { data } = await client.get(`${folder}/detail?roleId=${first.characterRoleId}`)
  // The score of an entry is the talkNum that the detail of the same role tells, which ties the
  // two endpoints together.
  expect(first).toMatchObject({ finalScore: data.talkNum, eligible: true, aiVerdict: '' })
  const { characterRoleId } = first
  const shown = async () => {
    const { cards } = (await client.get('/ai/character/campaign/v2/ranking')).data
    return cards.map((card: typeof first) => card.characterRoleId)
  }
  const decide = (characterRoleId: string) =>
    client.post(`${campaign}/decide`, { themeId: 0, characterRoleId, eligible: false })
  await decide(characterRoleId)
  // Compares the whole list in its order, so a decision may change eligible on its own entry but
  // neither remove that entry nor move another.
  expect(await entries()).toEqual([{ ...first, eligible: false }, ...others])
  expect(others.every(({ eligible }: typeof first) => eligible)).toBe(true)
  const [newest, ...next] = await shown()
  await decide(newest)
  // The cards behind the removed one move up in their old order. Only as many as were left are
  // compared, since another card may fill the place that became free at the end.
  expect((await shown()).slice(0, next.length)).toEqual(next)
})

test('only an administrator ends what an administrator has decided of a story', async () => {
  const client = await signedIn(true)
  const premiseId = 'tide-museum'
  const { accountId } = client.store.list(accounts)[0]!
  // The premise is given to the signed-in account, which is then author and administrator at once
  // and can send both kinds of request below.
  client.store.put(premises, { ...client.store.get(premises, premiseId)!, accountId })
  const post = (path: string) =>
    client.post(`/story/${path}`, { premiseId, reason: 'Copied', isR18: false })
  // Asked with guest, since the signed-in account owns the premise and its view would prove
  // nothing about other readers.
  const isPublic = async () =>
    (await client.get(`/story/premise/detail?premiseId=${premiseId}`, guest)).status === 200
  await post('review/reject')
  await post('premise/publish')
  // The second attempt meets the state that the first one left behind. Neither may undo the
  // rejection.
  await post('premise/publish')
  expect(await isPublic()).toBe(false)
  const { data } = await client.get('/story/review/list?page=1&pageSize=10')
  // Publishing after a rejection puts the story into the queue, which lists what is pending.
  expect(data.data.list).toContainEqual(expect.objectContaining({ premiseId }))
  await post('review/approve')
  await post('premise/publish')
  expect(await isPublic()).toBe(true)
})

test('a role for adults is published once, and again only in words', async () => {
  const client = await signedIn(true)
  const promote = () => client.post(`${folder}/draft-minister/promote-r18`, {})
  expect((await promote()).data).toMatchObject({ moderation: 'published' })
  const role = client.store.get(roles, 'draft-minister')!
  // The changed recommendStatus serves as a mark: if the second promotion wrote the role anew, the
  // comparison with the stored record would show it.
  const hidden = client.store.put(roles, { ...role, recommendStatus: 'demoted' })
  expect((await promote()).data).toMatchObject({ moderation: 'published' })
  expect(client.store.get(roles, 'draft-minister')).toEqual(hidden)
})

test('a home page whose role is gone takes no other out of the queue', async () => {
  const client = await signedIn(true)
  const queue = async () =>
    (await client.get(`${folder}/previewPage/reviewQueue?pageNum=1&pageSize=10`)).data
  const [waiting] = (await queue()).previewList
  const page = client.store.get(previewPages, waiting.roleId)!
  // The copy names a role that does not exist. It must neither be counted nor push out the page
  // that really waits, hence a total of 1.
  client.store.put(previewPages, { ...page, characterRoleId: 'nobody' })
  expect(await queue()).toMatchObject({ total: 1, previewList: [{ roleId: waiting.roleId }] })
})
