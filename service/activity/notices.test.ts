/*
 * Follows notices from the deed that causes them to the inbox of whoever is told, through the
 * endpoints that the app uses. One client plays all the people in turn: signIn and use change who
 * is calling, so each step depends on who came last. The store is reached directly where no
 * request would do, such as handing over a role, making an admin or leaving data as an older build
 * would.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import type { InteractionNotice } from '@/activity/client'
import { accounts } from '../frame/account'
import { comments } from '../roles/comment'
import { roles } from '../roles/role'
import { nameAnswers } from '../seeds/updates/comments'
import { testClient } from '../testing/testClient'
import { interactions } from './notice'

const folder = '/ai/character'

test('an author hears once of each follower, and of nothing that they do themselves', async () => {
  const client = testClient()
  const author = await client.signIn('ann@example.com')
  const role = client.store.get(roles, 'mr-hale')!
  // Gives Ann the role, so that following it in the next step is something she does to herself.
  client.store.put(roles, { ...role, accountId: author.accountId })
  await client.post(`${folder}/role/follow`, { roleId: 'mr-hale' })

  // Following twice, with an unfollow between, has to leave one notice and not two.
  const reader = await client.signIn('ben@example.com')
  for (const path of ['role/follow', 'role/unfollow', 'role/follow'])
    await client.post(`${folder}/${path}`, { roleId: 'mr-hale' })
  // Following the author, not the role, is told under a type of its own, "subscribe".
  await client.post(`${folder}/user/follow`, { authorId: author.accountId })

  client.use(author.accountId, author.accountToken)
  const unread = async () => (await client.get(`${folder}/interaction/unread-count`)).data
  // Ben's two follows of the role count as 1 and his follow of Ann as 1. Ann's own follow would
  // have made it 3.
  expect(await unread()).toMatchObject({ total: 2, follow: 1, subscribe: 1 })
  const page = `${folder}/interaction/list?type=follow&pageNum=0&pageSize=20`
  const { data } = await client.get(page)
  expect(data).toMatchObject({
    total: 1,
    list: [{ type: 'follow', isRead: 0, senderUserId: reader.accountId, roleId: 'mr-hale' }],
  })
  const { messageId } = data.list[0]

  // Ben knows the id of Ann's notice, but it isn't his: the count stays at 2 until Ann sends the
  // same request herself.
  client.use(reader.accountId, reader.accountToken)
  await client.post(`${folder}/interaction/read`, { messageId })
  client.use(author.accountId, author.accountToken)
  expect(await unread()).toMatchObject({ total: 2 })
  await client.post(`${folder}/interaction/read`, { messageId })
  expect(await unread()).toMatchObject({ total: 1, follow: 0, subscribe: 1 })
  await client.post(`${folder}/interaction/mark-all-read`, { type: 'subscribe' })
  expect(await unread()).toMatchObject({ total: 0 })

  await client.post(`${folder}/role/delete`, { roleId: 'mr-hale' })
  const [{ roleName, roleId }] = (await client.get(page)).data.list
  expect([roleName, roleId]).toEqual(['Deleted character', undefined])
})

// 250 are more than two pages of 100, with 125 at time 0 and 125 at time 1. The first page ends
// within time 0, the second takes the last 25 of it and 75 of time 1, and the third the other 50.
// Going strictly past the last time seen would skip those 25 and 50.
test('hundreds of notices are marked as read, also those of one moment', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  const notice = { accountId, type: 'comment', isRead: 0, senderUserId: 'ben' } as const
  client.store.transaction(() => {
    for (let nth = 0; nth < 250; nth++)
      client.store.put(interactions, { ...notice, messageId: `${nth}`, createTime: nth % 2 })
  })
  await client.post(`${folder}/interaction/mark-all-read`, { type: 'comment' })
  expect((await client.get(`${folder}/interaction/unread-count`)).data.total).toBe(0)
})

test('who is answered or rejected reads why', async () => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const written = { roleId: 'mr-hale', content: 'Is he always late?' }
  const { commentId: rootId } = (await client.post(`${folder}/comment/create`, written)).data
  const role = client.store.get(roles, 'mr-hale')!
  // From here on Ann has both the role and the comment that is answered, and still one answer
  // makes one notice.
  client.store.put(roles, { ...role, accountId })

  const admin = await client.signIn('ben@example.com')
  const account = client.store.get(accounts, admin.accountId)!
  // Ben needs to be an admin for the verdict on a role that isn't his.
  client.store.put(accounts, { ...account, isAdmin: true })
  await client.post(`${folder}/comment/create`, { ...written, content: 'Always.', rootId })
  for (const action of ['like', 'unlike', 'like'])
    await client.post(`${folder}/comment/like`, { commentId: rootId, action })
  const rejection = {
    characterRoleId: 'mr-hale',
    roleVisibility: 'private',
    textContentRating: 'PG',
    imageContentRating: 'G',
    reviewReasonCodes: ['incomplete_card'],
    reviewReasonText: 'The greeting ends too early.',
  }
  expect((await client.post(`${folder}/role/changeVisible`, rejection)).status).toBe(200)

  client.use(accountId, accountToken)
  const list = async (type: string) =>
    (await client.get(`${folder}/interaction/list?type=${type}&pageNum=0&pageSize=20`)).data.list
  // The newest comes first. Liking, unliking and liking again leaves a single "like" above the
  // answer.
  expect(await list('comment')).toMatchObject([{ subType: 'like' }, { content: 'Always.' }])
  const [review] = await list('system')
  expect(review).toMatchObject({ subType: 'role_review_rejected', roleId: 'mr-hale' })
  // For a verdict, content is JSON text with the codes and the reviewer's own words, so it is
  // parsed before it is compared.
  expect(JSON.parse(review.content)).toMatchObject({
    codes: ['incomplete_card'],
    note: 'The greeting ends too early.',
  })
})

// Four answers go four ways: one is deleted as usual, two vanish as under an older build, and the
// last is deleted only after nameAnswers has mended the notices.
test('a deleted answer leaves the inbox, also where an older build has told of it', async () => {
  const client = testClient()
  const ann = await client.signIn('ann@example.com')
  const write = async (content: string, rootId?: string): Promise<string> =>
    (await client.post(`${folder}/comment/create`, { roleId: 'mr-hale', content, rootId })).data
      .commentId
  const rootId = await write('Is he always late?')
  // Somebody else has to answer, since Ann isn't told of what she writes herself.
  await client.signIn('ben@example.com')
  const always = await write('Always.', rootId)
  const never = await write('Never.', rootId)
  const often = await write('Often.', rootId)
  const today = await write('Today.', rootId)
  const remove = (commentId: string) => client.post(`${folder}/comment/delete`, { commentId })
  // Read from the store and not from the endpoint, because the answerId is needed below and the
  // app doesn't get it.
  const notices = () => client.store.list(interactions, { owner: ann.accountId })
  const told = () => notices().map(({ content }) => content)
  await remove(always)
  expect(told()).toEqual(['Today.', 'Often.', 'Never.'])
  // An older build names no answer, and takes no notice along, not even one that names it.
  for (const notice of notices())
    if (notice.answerId !== often)
      client.store.put(interactions, { ...notice, answerId: undefined })
  for (const commentId of [often, never]) client.store.delete(comments, commentId)
  // Of the three notices left, "Often." still names its answer, while "Never." and "Today." name
  // none. The first two lose theirs, as their answers are gone.
  nameAnswers(client.store)
  expect(told()).toEqual(['Today.'])
  // The notice had lost its answerId above, so it goes along only because nameAnswers has found
  // the answer again.
  await remove(today)
  expect(told()).toEqual([])
})

test('a list that waits is told of once, and whoever is in it hears the verdict', async () => {
  const client = testClient()
  // Reads the inbox of whoever signed in last: isRead and the finished sentence of each system
  // notice.
  const told = async () => {
    const path = `${folder}/interaction/list?type=system&pageNum=0&pageSize=20`
    const { list } = (await client.get(path)).data
    return list.map(({ isRead, told }: InteractionNotice) => [isRead, told?.text])
  }
  // Signs in as Ann each time, so after a call the client is hers and no longer the admin's.
  const write = async (title: string) => {
    await client.signIn('ann@example.com')
    const content = '[{"roleType":"ai","content":"Hello"}]'
    const template = { title, description: '', content, state: 'waitReview' }
    expect((await client.post(`${folder}/talkex/create`, template)).status).toBe(200)
  }
  await write('Rain')
  await write('Snow')
  await client.signIn('admin@example.com')
  // Two templates wait, but the admin has one notice, which names the newer.
  expect(await told()).toEqual([[0, '“Snow” waits for your review.']])
  await client.post(`${folder}/interaction/mark-all-read`, { type: 'system' })
  const { talkList } = (await client.get(`${folder}/talkex/waitReviewList?pageNum=1&pageSize=9`))
    .data
  // The waiting list begins with the newest, so Snow comes before Rain.
  const [snow, rain] = talkList
  // Making a waiting template private turns it down, and making it public passes it.
  await client.post(`${folder}/talkex/changeState`, { id: rain.id, state: 'private' })
  await client.post(`${folder}/talkex/changeState`, { id: snow.id, state: 'public' })
  await write('Fog')
  // Writing "Fog" has signed Ann in again, so these are her verdicts, the latest first.
  expect(await told()).toEqual([
    [0, '“Snow” passed review.'],
    [0, '“Rain” did not pass review.'],
  ])
  await client.signIn('admin@example.com')
  // Again a single notice, and unread: the one about Snow, which was marked as read, no longer
  // stands beside it.
  expect(await told()).toEqual([[0, '“Fog” waits for your review.']])
})

test('that replies come from a script is told first, for as long as it is so', async () => {
  // Registered first, so the setting is undone even if an expectation fails, and other tests don't
  // see it.
  onTestFinished(() => void vi.unstubAllEnvs())
  const { get } = testClient()
  const read = async () => (await get(`${folder}/notice/list?pageNum=1&pageSize=9`)).data.noticeList
  const [told, ...others] = await read()
  expect(told.title).toContain('script')
  // Set while the client is already running: the next request has to notice it, and nothing but
  // the scripted notice may be gone.
  vi.stubEnv('MODEL_URL', 'localhost:1')
  expect(await read()).toEqual(others)
})
