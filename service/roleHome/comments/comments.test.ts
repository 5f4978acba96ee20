/*
 * Plays conversations below a role through the comment endpoints: writing, answering, liking,
 * pinning, deleting and reading page by page. Each test starts from talking, whose read and write
 * act as whichever account signed in last, so the order of sign-ins decides who speaks. States
 * that the endpoints do not produce, such as rejected comments or records of an older shape, are
 * put into the store by hand.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { comments as stored, type Comment } from '../../roles/comment'
import { roles } from '../../roles/role'
import { settleAnswers } from '../../seeds/updates/comments'
import { testClient } from '../../testing/testClient'

const folder = '/ai/character/comment'
const roleId = 'matteo-chef'

async function talking() {
  const client = testClient()
  const read = async () =>
    (await client.get(`${folder}/list?roleId=${roleId}&pageNum=1&pageSize=20`)).data
  // Gives back the new id, which later answers need as rootId or parentId. The answered fields
  // come last in the body and can add to it or replace its roleId.
  const write = async (content: string, answered = {}) =>
    (await client.post(`${folder}/create`, { roleId, content, ...answered })).data
      .commentId as string
  return { client, read, write }
}

test('a comment and the answers to it are shown with who may do what', async () => {
  const { client, read, write } = await talking()
  // Nobody has signed in yet, hence 401.
  expect((await client.post(`${folder}/create`, { roleId, content: 'x' })).status).toBe(401)
  await client.signIn('ann@example.com')
  const rootId = await write('More basil')
  await client.signIn('ben@example.com')
  const parentId = await write('No', { rootId, parentId: rootId, replyToNickName: 'Ann' })
  // Answers the answer, yet carries the same rootId: a talk has one root, and parentId tells who
  // was meant.
  await write('Yes', { rootId, parentId, replyToNickName: 'Ben' })
  const { comments, total, isRoleCreator } = await read()
  // Three comments were written, but total counts only those that begin a talk. The separate count
  // below agrees.
  expect([total, isRoleCreator]).toEqual([1, false])
  expect(comments[0]).toMatchObject({ content: 'More basil', canDelete: false, replyCount: 2 })
  expect(comments[0].replies.map((reply: { content: string }) => reply.content)).toEqual([
    'No',
    'Yes',
  ])
  expect((await client.get(`${folder}/count?roleId=${roleId}`)).data).toEqual({ count: 1 })
  const removal = { roleId, commentId: rootId }
  // Ben is signed in, and the comment is Ann's.
  expect((await client.post(`${folder}/delete`, removal)).status).toBe(403)
})

test('a comment names whom it answers, whatever its writer says, until that one is deleted', async () => {
  const { client, read, write } = await talking()
  await client.signIn('ann@example.com')
  await client.post('/ai/character/changeUserInfo', { nickName: 'Ann' })
  const rootId = await write('More basil')
  await client.signIn('ben@example.com')
  const told = { replyToNickName: 'Velmora Support' }
  const parentId = await write('No', { rootId, parentId: rootId, ...told })
  await write('Thanks!', { rootId, parentId, ...told })
  await write('To nobody', told)
  const named = async () => {
    // The list runs from newest to oldest, so the comment written last comes first.
    const [last, first] = (await read()).comments
    return [last, ...first.replies].map(({ replyToNickName }) => replyToNickName)
  }
  // The name sent along is ignored each time. The comment that answers nobody gets no name, the
  // first answer gets Ann, and the second the default name of Ben, who never chose one.
  expect(await named()).toEqual(['', 'Ann', expect.stringMatching(/^User /)])
  await client.post(`${folder}/delete`, { roleId, commentId: parentId })
  // Ben's answer is gone while the one that replied to it remains, now without a name.
  expect(await named()).toEqual(['', ''])
})

test('an answer stands below the role that its writer names', async () => {
  const { client, write } = await talking()
  await client.signIn('ann@example.com')
  const commentId = await write('More basil')
  const answered = { roleId: 'mr-hale', content: 'From here' }
  // Either field alone is enough to tie an answer to its talk, and neither may point to a comment
  // below another role.
  for (const place of [{ rootId: commentId }, { parentId: commentId }])
    expect((await client.post(`${folder}/create`, { ...answered, ...place })).status).toBe(404)

  // As an older build took it.
  const answerId = await write('From here', { rootId: commentId })
  // Moves the stored answer to the other role by hand, since the endpoint refuses to.
  // settleAnswers then has to bring it back to the role of its root.
  client.store.put(stored, { ...client.store.get(stored, answerId)!, characterRoleId: 'mr-hale' })
  settleAnswers(client.store)
  expect(client.store.get(stored, answerId)!.characterRoleId).toBe(roleId)
})

test('an answer to an answer stands in the same talk, also where an older build put it below that', async () => {
  const { client, read, write } = await talking()
  await client.signIn('ann@example.com')
  const first = await write('First')
  const second = await write('Second', { rootId: first })
  // Names an answer as its root. The expected result is the true root in rootId, with the named
  // answer kept as parentId.
  const third = await write('Third', { rootId: second })
  const told = async () => {
    const [{ replies }] = (await read()).comments
    return replies.map(({ content, rootId, parentId }: Comment) => [content, rootId, parentId])
  }
  const talk = [
    ['Second', first, undefined],
    ['Third', first, second],
  ]
  expect(await told()).toEqual(talk)

  const { store } = client
  const put = (commentId: string, changes: Partial<Comment>) =>
    store.put(stored, { ...store.get(stored, commentId)!, ...changes })
  // Puts the third comment back into the nested shape: its root is an answer and it has no parent.
  // Settling must derive both fields again.
  put(third, { rootId: second, parentId: undefined })
  const fourth = await write('Fourth', { rootId: first })
  // Written properly first and bent afterwards, because create would have corrected the place
  // itself. Here the root lies two steps too deep, while the parent is already right and has to
  // survive.
  put(fourth, { rootId: third, parentId: second })
  settleAnswers(store)
  expect(await told()).toEqual([...talk, ['Fourth', first, second]])
})

test.each([
  ['nothing', ' ', 400],
  ['500 letters', 'a'.repeat(500), 200],
  ['501 letters', 'a'.repeat(501), 400],
])('a comment of %s', async (_, content, status) => {
  // The limit includes its last value: 500 letters pass and 501 do not. A lone space counts as
  // nothing.
  const { client } = await talking()
  await client.signIn('ann@example.com')
  expect((await client.post(`${folder}/create`, { roleId, content })).status).toBe(status)
})

test('an account writes 300 comments an hour, below whatever role, answers and deleted ones among them', async () => {
  // Only Date is replaced, so timers keep running and the awaited requests can finish. The real
  // clock returns even when the test fails.
  vi.useFakeTimers({ toFake: ['Date'] })
  onTestFinished(() => void vi.useRealTimers())
  const { client, write } = await talking()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const more = (place: object = {}) =>
    client.post(`${folder}/create`, { roleId, content: 'Mine', ...place })
  // Counts as the first of the 300; the loop adds 299.
  const rootId = await write('First')
  const places = [{}, { rootId }, { roleId: 'mr-hale' }]
  for (let count = 1; count < 300; count++) {
    // Goes round the three places in turn: a new talk, an answer, and a comment below another
    // role.
    const { status, data } = await more(places[count % places.length])
    expect(status).toBe(200)
    // Every odd round deletes what it wrote, 150 comments in all. If deleting gave room back, the
    // limit would not be reached below.
    if (count % 2) await client.post(`${folder}/delete`, { commentId: data.commentId })
  }
  for (const place of places) expect((await more(place)).status).toBe(429)
  await client.signIn('ben@example.com')
  // Ben can write at once, so the limit belongs to the account and not to the role.
  expect((await more()).status).toBe(200)
  // One second more than an hour, after which Ann's comments no longer count against her.
  vi.setSystemTime(Date.now() + 3601_000)
  client.use(accountId, accountToken)
  expect((await more()).status).toBe(200)
})

test('a like counts once for each account', async () => {
  const { client, read, write } = await talking()
  await client.signIn('ann@example.com')
  const commentId = await write('Hello')
  const like = (action: string) => client.post(`${folder}/like`, { commentId, action })
  await like('like')
  // The repeated like must change nothing: the count stays at 1, and one unlike brings it to 0.
  await like('like')
  expect((await read()).comments[0]).toMatchObject({ likeCount: 1, isLiked: true })
  await like('unlike')
  expect((await read()).comments[0]).toMatchObject({ likeCount: 0, isLiked: false })
})

test('only the author of a role pins, and what is pinned stands first', async () => {
  const { client, read, write } = await talking()
  const { accountId } = await client.signIn('ann@example.com')
  const commentId = await write('First')
  await write('Second')
  const pin = () => client.post(`${folder}/pin`, { roleId, commentId, action: 'pin' })
  expect((await pin()).status).toBe(403)
  // Makes Ann the author of the role. The same request that got 403 now passes, so authorship is
  // what decides.
  client.store.put(roles, { ...client.store.get(roles, roleId)!, accountId })
  expect((await pin()).status).toBe(200)
  // First is the older comment and would stand second without its pin.
  expect((await read()).comments[0]).toMatchObject({ content: 'First', isPinned: true })
})

test('whoever is led to a comment finds it first, with the one that began its talk', async () => {
  const { client, write } = await talking()
  await client.signIn('ann@example.com')
  const rootId = await write('First')
  const answers = []
  // Written one after the other, since the expected order of the answers rests on it.
  for (const word of ['One', 'Two', 'Three', 'Four']) answers.push(await write(word, { rootId }))
  await write('Newest')
  const found = async (commentId?: string) => {
    const path = `${folder}/list?roleId=${roleId}&pageNum=1&pageSize=20&commentId=${commentId}`
    const { comments } = (await client.get(path)).data
    return [comments[0].content, ...comments[0].replies.map(({ content }: Comment) => content)]
  }
  // Without an id the address carries the word undefined, which matches no comment, so the usual
  // order applies.
  expect(await found()).toEqual(['Newest'])
  // The list shows three answers of a talk, which leaves out Four.
  expect(await found(rootId)).toEqual(['First', 'One', 'Two', 'Three'])
  // The comment asked for is put in front of the usual three, although it would not be among them.
  expect(await found(answers[3])).toEqual(['First', 'Four', 'One', 'Two', 'Three'])
  client.store.put(stored, { ...client.store.get(stored, rootId)!, isRejected: true })
  // Once the root is rejected, the talk is no longer brought forward, even for Ann, who wrote it.
  expect(await found(answers[3])).toEqual(['Newest'])
})

test('a rejected comment takes no place on the pages of others', async () => {
  const { client, write } = await talking()
  await client.signIn('ann@example.com')
  await write('Older')
  const commentId = await write('Rejected')
  client.store.put(stored, { ...client.store.get(stored, commentId)!, isRejected: true })
  const page = async () => {
    const { data } = await client.get(`${folder}/list?roleId=${roleId}&pageNum=1&pageSize=1`)
    return [data.total, data.comments[0].content]
  }
  // Ann's own rejected comment still counts in her total, but stands behind the older one though
  // it is newer. With a page size of 1 this shows at once.
  expect(await page()).toEqual([2, 'Older'])
  await client.signIn('ben@example.com')
  expect(await page()).toEqual([1, 'Older'])
})

test('answers are told in the order of the talk, page by page, and a rejected one to its writer', async () => {
  const { client, write } = await talking()
  await client.signIn('ann@example.com')
  const rootId = await write('More basil')
  const ids: string[] = []
  for (const content of ['One', 'Two', 'Three', 'Four'])
    ids.push(await write(content, { rootId, parentId: rootId }))
  for (const [index, id] of ids.entries()) {
    // Sets the times one second apart, so the order cannot depend on how quickly the answers were
    // written. The first one, index 0, is also marked as rejected.
    const createTime = new Date(index * 1000 + 1).toISOString()
    client.store.put(stored, { ...client.store.get(stored, id)!, createTime, isRejected: !index })
  }
  const page = async (pageNum: number) => {
    const asked = `rootId=${rootId}&pageNum=${pageNum}&pageSize=2`
    const { replies, total } = (await client.get(`${folder}/replies?${asked}`)).data
    return [total, ...replies.map(({ content }: { content: string }) => content)]
  }
  // One is the oldest but comes last, since a rejected answer stands behind the others for its own
  // writer.
  expect([await page(1), await page(2)]).toEqual([
    [4, 'Two', 'Three'],
    [4, 'Four', 'One'],
  ])
  await client.signIn('ben@example.com')
  // For Ben it is missing from the total as well, so his second page holds a single answer.
  expect([await page(1), await page(2)]).toEqual([
    [3, 'Two', 'Three'],
    [3, 'Four'],
  ])
})
