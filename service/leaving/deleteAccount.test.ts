/*
 * Account deletion is sent as a request and then judged from two sides: by searching the store for
 * leftovers, and by asking the service as the people who stay. `publish` gives an author a role, a
 * mod, a book and a picture, and helpers such as `buy`, `shareBook` and `hold` give others a stake
 * in them. Requests go out as whoever signed in or was passed to `as` last, so the order of
 * sign-ins decides whose account `leave` deletes. Some tests leave that request pending, to act or
 * close the store halfway through.
 */
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setImmediate } from 'node:timers/promises'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { accounts } from '../frame/account'
import { reviews } from '../mods/market/reviews/review'
import { mods } from '../mods/mod'
import { modRights } from '../mods/right'
import { follows } from '../roles/follow'
import { roles } from '../roles/role'
import { allKinds } from '../store/kind'
import { plantTalk } from '../testing/talk'
import { testClient } from '../testing/testClient'
import { copyId } from '../uploads/keepPictures'
import { uploads } from '../uploads/upload'
import { boundBook } from '../worldbooks'
import { bindings, entries, worldbooks } from '../worldbooks/worldbook'

const folder = '/ai/character'
const market = '/ai/mod/market'
const modId = 'anns-compass'

let client: ReturnType<typeof testClient>
// `void` makes the hook return undefined, because Vitest takes a function returned from
// `beforeEach` for a cleanup and would call it.
beforeEach(() => void (client = testClient()))
// This also runs after a failed test, so a faked date can't reach the next one.
afterEach(() => void vi.useRealTimers())

type Session = Awaited<ReturnType<typeof client.signIn>>
const as = ({ accountId, accountToken }: Session) => client.use(accountId, accountToken)
/**
 * The promise is handed back unawaited, so that a test can do something else while the deletion is
 * still running.
 */
const leave = () => client.post(`${folder}/deleteAccount`, {})

/** A role and a mod on the market, with a book and a picture. */
async function publish({ accountId }: Session) {
  const { store } = client
  // Copying a role that a new store already has fills in the fields these tests don't care about.
  // Only the id and the owner differ.
  store.put(roles, { ...store.get(roles, 'mr-hale')!, characterRoleId: 'anns-role', accountId })
  store.put(uploads, { fileId: 'anns-picture', accountId, format: 'image/png', content: '' })
  const sold = store.get(mods, 'borrowed-compass')!
  store.put(mods, { ...sold, modId, accountId, avatar: '/uploads/anns-picture' })
  const written = { name: 'Tides', description: '', visibility: 'private', tags: [], iconUrl: '' }
  // The route makes the book for whoever the client acts for, whatever `accountId` was passed. The
  // author must therefore be the one signed in when `publish` is called.
  const book = await client.post(`${folder}/worldbook/create`, { ...written, language: 'en' })
  const { worldbookId } = book.data
  const content = { name: 'Tide', content: 'Comes twice.', keywords: [], category: 'rule' }
  const entry = {
    ...content,
    isConstant: true,
    triggerRegion: 'all',
    isEnabled: true,
    sortOrder: 1,
  }
  // Written straight to the store, so that the entry has the fixed id 'tide', by which later tests
  // find it.
  store.put(entries, { ...entry, entryId: 'tide', worldbookId } as never)
  const target = { targetType: 'mod', targetId: modId }
  // The binding is stored under `mod/anns-compass`, the key by which other tests learn the id of
  // the book.
  await client.post(`${folder}/worldbook/bind`, { ...target, worldbookId })
}

async function buy({ accountId }: Session) {
  // The points are set directly, so that the month can be paid for without earning them first.
  client.store.put(accounts, { ...client.store.get(accounts, accountId)!, score: 10_000 })
  const quote = (await client.get(`${market}/quote?modId=${modId}&plan=month`)).data.data
  // The purchase sends the quoted price back as the one the buyer expects. Without a quote the
  // field is undefined and the request still goes out, so the test sees a status and not a thrown
  // error.
  const wanted = { ...quote, expectedFinalPointPrice: quote?.finalPointPrice }
  return client.post(`${market}/purchase`, wanted, { 'idempotency-key': accountId })
}

test('what others have of an author goes on working, and nothing else stays', async () => {
  const ann = await client.signIn('ann@example.com')
  await publish(ann)
  const ben = await client.signIn('ben@example.com')
  // Ben's right is what the mod has to outlive its author for, so a failed purchase would make the
  // rest of this test meaningless.
  expect((await buy(ben)).status).toBe(200)
  await client.post(`${folder}/comment/create`, { roleId: 'anns-role', content: 'On hers' })
  // The counterpart to the comment before it: both are Ben's, but this one stands below a role
  // that stays. It shows that comments go with the role and not with all that Ben wrote.
  await client.post(`${folder}/comment/create`, { roleId: 'mr-hale', content: 'On another' })
  await client.post(`${folder}/role/follow`, { roleId: 'anns-role' })
  await client.post(`${folder}/user/follow`, { authorId: ann.accountId })
  await client.post(`${folder}/inputInvite`, { inviteCode: ann.accountId })
  as(ann)
  // The two now follow each other, so Ann's id stands in the store both as the one who follows and
  // as the one followed.
  await client.post(`${folder}/user/follow`, { authorId: ben.accountId })
  // That alone would let it rest for those who have bought it.
  expect((await client.post('/ai/mod/unpublish', { modId })).status).toBe(200)
  expect((await leave()).status).toBe(200)

  // Listing each kind into one string finds a trace in whatever field it hides, also in records
  // that belong to others.
  const stored = JSON.stringify(allKinds().map((kind) => client.store.list(kind)))
  // The ids of the mod and its picture aren't looked for, since both have to stay for Ben.
  for (const trace of [ann.accountId, 'ann@example.com', 'anns-role', 'On hers'])
    expect(stored).not.toContain(trace)
  expect(stored).toContain('On another')

  as(ben)
  const asset = (await client.get(`/ai/mod/assets/detail?modId=${modId}`)).data.data
  // The mod was unpublished before Ann left, yet for its buyer it is active and can still be
  // enabled.
  expect(asset).toMatchObject({ status: 'active', canEnable: true, unpublishedDraft: false })
  expect((await client.app.request('/uploads/anns-picture')).status).toBe(200)
  const on = { roleId: 'matteo-chef', modId, enabled: true }
  expect((await client.post('/ai/role/mod/toggle', on)).status).toBe(200)
  const book = boundBook(client.store, { targetType: 'mod', targetId: modId })!
  expect(client.store.list(entries, { owner: book.worldbookId })).toMatchObject([{ name: 'Tide' }])

  // This is still asked as Ben: the market hides the mod even from somebody who has it. Cal, who
  // has no right to it, is then refused both a price and a free claim.
  expect((await client.get(`${market}/detail?modId=${modId}`)).status).toBe(404)
  await client.signIn('cal@example.com')
  expect((await client.get(`${market}/quote?modId=${modId}&plan=month`)).status).toBe(409)
  expect((await client.post(`${market}/claim-free`, { modId })).status).toBe(409)
})

/** A character of Ben's has the book of Ann. */
async function shareBook() {
  const ann = await client.signIn('ann@example.com')
  await publish(ann)
  const { store } = client
  const { worldbookId } = store.get(bindings, `mod/${modId}`)!
  // `publish` makes the book private, so it is opened here before another author binds it.
  store.put(worldbooks, { ...store.get(worldbooks, worldbookId)!, visibility: 'public' })
  const ben = await client.signIn('ben@example.com')
  const target = { targetType: 'character', targetId: 'bens-role' } as const
  const { accountId } = ben
  store.put(roles, { ...store.get(roles, 'mr-hale')!, characterRoleId: 'bens-role', accountId })
  // Two things now hold the book, Ann's mod and Ben's character. The client still acts for Ben
  // afterwards, so a test that wants Ann to leave has to call `as(ann)` first.
  await client.post(`${folder}/worldbook/bind`, { ...target, worldbookId })
  return { store, ann, ben, target, worldbookId }
}

test('a character keeps the book of another author who leaves, for as long as it wants', async () => {
  const { store, ann, ben, target, worldbookId } = await shareBook()
  as(ann)
  await leave()
  // Nobody has bought the mod, so Ben's binding alone keeps the book. It was public until Ann left
  // and is private from then on.
  expect(boundBook(store, target)).toMatchObject({ name: 'Tides', visibility: 'private' })
  expect(store.list(entries, { owner: worldbookId })).toMatchObject([{ name: 'Tide' }])
  as(ben)
  await client.post(`${folder}/worldbook/unbind`, { ...target, worldbookId })
  // With the last binding gone, the book and its entry go within the same request, as there is no
  // author left to own them.
  expect([store.get(worldbooks, worldbookId), store.get(entries, 'tide')]).toEqual([
    undefined,
    undefined,
  ])
})

test('a book goes where the last character lets go of it while its author leaves', async () => {
  const { store, ann, ben, target, worldbookId } = await shareBook()
  const iconUrl = '/uploads/anns-picture'
  // The icon gives the deletion a picture to copy for the book, and the appearance of that copy is
  // what the test waits for below.
  store.put(worldbooks, { ...store.get(worldbooks, worldbookId)!, iconUrl })
  for (let nth = 0; nth < 100; nth++)
    store.put(entries, { ...store.get(entries, 'tide')!, entryId: `${nth}` })
  as(ann)
  const left = leave()
  // Once the copy exists, the deletion is under way but not done. `setImmediate` gives the event
  // loop a turn at each round, without which the deletion couldn't proceed.
  while (!store.has(uploads, copyId('anns-picture', worldbookId))) await setImmediate()
  as(ben)
  await client.post(`${folder}/worldbook/unbind`, { ...target, worldbookId })
  await left
  // Ben let go while the deletion was busy keeping the book for him. Whichever of the two requests
  // ends last, no book without owner and reader may remain.
  expect(store.has(worldbooks, worldbookId)).toBe(false)
})

test('a private world book goes with its author, also after a draft that had it', async () => {
  const ann = await client.signIn('ann@example.com')
  await publish(ann)
  const { store } = client
  store.put(mods, { ...store.get(mods, modId)!, status: 'draft' })
  expect((await client.post('/ai/mod/delete', { modId })).status).toBe(200)
  // Deleting the draft takes the mod but leaves the book, which is still Ann's own. Only her
  // leaving removes it.
  expect(store.list(worldbooks, { owner: ann.accountId })).toHaveLength(1)
  await leave()
  const stored = JSON.stringify(
    [worldbooks, entries].map((kind) => store.list(kind as typeof entries)),
  )
  expect(stored).not.toMatch(/Tides|Comes twice/)
})

/** With more than goes in one step. */
async function beginToLeave({ accountId }: Session) {
  const { store } = client
  const followedAt = new Date().toISOString()
  // One transaction for all 5000 follows keeps the setup quick, while their removal is too much
  // for a single step.
  store.transaction(() => {
    for (let index = 0; index < 5000; index++)
      store.put(follows, { accountId, what: 'role', id: `${index}`, followedAt })
  })
  const left = leave()
  // The account's own record goes before the bulk of what belongs to it, so its absence marks the
  // middle of the deletion.
  while (store.get(accounts, accountId)) await setImmediate()
  // Guards the helper itself: if nothing were left here, the callers would be testing a finished
  // deletion.
  expect(store.list(follows, { owner: accountId })).not.toEqual([])
  // The promise is wrapped in an object because an async function that returned it bare would wait
  // for it, and the caller would get control only after the deletion.
  return { left }
}

/** Somebody else's right to the mod, until then. */
const hold = (modId: string, expiresAt?: string) =>
  client.store.put(modRights, {
    accountId: 'cal',
    modId,
    kind: 'points_timed',
    acquiredAt: '2026-01-01T00:00:00Z',
    expiresAt,
  })

test('mods that share a book keep it, and one that nobody can use any more goes', async () => {
  const ann = await client.signIn('ann@example.com')
  await publish(ann)
  const { store } = client
  const { accountId } = ann
  const [second, ended] = ['anns-map', 'anns-past']
  const { worldbookId } = store.get(bindings, `mod/${modId}`)!
  // Three mods now exist, but only the first and 'anns-map' are bound to the book. 'anns-past' has
  // none.
  for (const id of [second, ended]) store.put(mods, { ...store.get(mods, modId)!, modId: id })
  store.put(bindings, { targetType: 'mod', targetId: second, worldbookId, accountId })
  // 1e9 milliseconds are about eleven and a half days, so this right is still running when Ann
  // leaves, while the next one has already expired.
  hold(second, new Date(Date.now() + 1e9).toISOString())
  hold(ended, '2026-01-02T00:00:00Z')
  // Whoever has their own mod for free has no more of it.
  store.put(modRights, { ...hold(modId), modId: ended, accountId })
  await leave()
  const kept = [modId, second].map((targetId) => boundBook(store, { targetType: 'mod', targetId }))
  expect(kept.map((book) => book?.name)).toEqual(['Tides', 'Tides'])
  // The key of a right is the account and the mod with a space between. Cal's expired right goes
  // together with the mod it was for.
  expect([store.get(mods, ended), store.get(modRights, `cal ${ended}`)]).toEqual([
    undefined,
    undefined,
  ])
})

test('nobody can buy a mod while the rest of its author still goes', async () => {
  const ann = await client.signIn('ann@example.com')
  const { accountId } = ann
  await publish(ann)
  const { left } = await beginToLeave(ann)
  // The mod is gone as soon as the account is, though thousands of follows remain, so there is no
  // moment in which somebody could pay for it.
  expect(client.store.get(mods, modId)).toBeUndefined()
  expect((await left).status).toBe(200)
  expect(client.store.list(follows, { owner: accountId })).toEqual([])
})

test('what an account left goes on going after the service was ended', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  // A folder on disk lets a second client open what the first one wrote. It replaces the client
  // that `beforeEach` made.
  const dataDir = mkdtempSync(join(tmpdir(), 'velmora-'))
  client = testClient(dataDir)
  const ann = await client.signIn('ann@example.com')
  await publish(ann)
  // A right without an expiry, which is the reason for the mod to stay.
  hold(modId)
  const { review } = plantTalk(client.store)
  for (let index = 0; index < 300; index++)
    client.store.put(reviews, { ...review, reviewId: `${index}`, modId })
  const { left } = await beginToLeave(ann)
  client.store.close()
  // The interrupted request has to settle before another client opens the same folder.
  await left
  client = testClient(dataDir)
  // Read without waiting: the mod has to be marked as an orphan by the time the service is up
  // again.
  expect(client.store.get(mods, modId)).toMatchObject({ isOrphan: true })
  // Nobody asks for the deletion a second time. The new client takes up the rest by itself in the
  // background, hence the polling.
  await expect.poll(() => client.store.list(follows, { owner: ann.accountId })).toEqual([])
  expect(client.store.list(reviews, { owner: modId })).toEqual([])
  expect((await client.app.request('/uploads/anns-picture')).status).toBe(200)
  client.store.close()
})

test('who deletes the account and comes again gets no gift twice, nor does the friend', async () => {
  const ann = await client.signIn('ann@example.com')
  const scoreOf = (id: string) => client.store.get(accounts, id)!.score
  const joinInvited = async () => {
    await client.post(`${folder}/sendEmailCode`, { email: 'ben@example.com' })
    // The code is read from the development outbox, as no mail arrives in a test.
    const [{ code }] = (await client.get('/dev/outbox?email=ben@example.com')).data
    const invited = { email: 'ben@example.com', code, inviteCode: ann.accountId }
    const { data } = await client.post(`${folder}/emailLogin`, invited)
    as(data)
    return data
  }
  expect(await joinInvited()).toMatchObject({ showTrialPopup: true })
  // Taken after Ben's first visit, so it includes whatever Ann got for inviting him. The account
  // that leaves next is Ben's, since `joinInvited` switched to it.
  const rewarded = scoreOf(ann.accountId)
  await leave()

  // Only `Date` is faked, so real timers and requests go on working. The clock stands 61 seconds
  // later when the second code is asked for.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 61_000 })
  const again = await joinInvited()
  expect(again).toMatchObject({ isNewUser: true, showTrialPopup: false, noLimitTrialRemaining: 0 })
  expect((await client.get(`${folder}/userInfo`)).data).toMatchObject({
    score: 0,
    isNoLimitMember: false,
  })
  const redeemed = await client.post(`${folder}/inputInvite`, { inviteCode: ann.accountId })
  expect(redeemed.status).toBe(400)
  // Neither signing in with the invitation nor redeeming it afterwards has moved a score: Ann has
  // what she had after the first visit, and Ben has nothing.
  expect([scoreOf(ann.accountId), scoreOf(again.accountId)]).toEqual([rewarded, 0])
})

test('who deletes the account and comes again is still banned, and had the gifts of the day', async () => {
  // Months count from zero here, so 4 is May. The faked clock stands still at noon, which keeps
  // all that follows on one day until the test moves it.
  const noon = Date.UTC(2026, 4, 1, 12)
  vi.useFakeTimers({ toFake: ['Date'], now: noon })
  const signIn = () => client.signIn('ann@example.com')
  const read = async () => {
    const { isForbid, forbidReason, forbidEndTime } = (await client.get(`${folder}/userInfo`)).data
    return { isForbid, forbidReason, forbidEndTime }
  }
  const claim = async () => [
    (await client.post(`${folder}/checkin/daily`, {})).status,
    (await client.post(`${folder}/checkin/claimTask`, { taskType: 'view_score' })).status,
  ]
  const { accountId } = await signIn()
  // Bans are kept in seconds while `Date` counts milliseconds, hence the division. The end lies
  // 172,800 seconds, or two days, ahead.
  const until = noon / 1000 + 2 * 24 * 3600
  const ban = { from: noon / 1000, until, reason: 'Insulted a neighbour' }
  client.store.put(accounts, { ...client.store.get(accounts, accountId)!, ban })
  await client.post(`${folder}/checkin/taskProgress`, { taskType: 'view_score' })
  expect(await claim()).toEqual([200, 200])

  // The second round shows that what is remembered passes from one deleted account to the next,
  // and doesn't wear off after the first return.
  for (let times = 0; times < 2; times++) {
    await leave()
    const stored = JSON.stringify(allKinds().map((kind) => client.store.list(kind)))
    // The wording of the ban may not outlive the account, so the returning user is shown a general
    // reason with the same end time.
    expect(stored.includes(ban.reason)).toBe(false)
    await signIn()
    const forbidReason = 'breaking our rules'
    expect(await read()).toEqual({ isForbid: true, forbidReason, forbidEndTime: until })
    // The new account does the task again, so that the refusal below comes from the gift already
    // being had and not from an unfinished task.
    await client.post(`${folder}/checkin/taskProgress`, { taskType: 'view_score' })
    expect(await claim()).toEqual([400, 400])
  }

  // Three days on, the ban of two days is over and another day has begun, so both gifts can be
  // claimed again.
  vi.setSystemTime(noon + 3 * 24 * 3600_000)
  await client.post(`${folder}/checkin/taskProgress`, { taskType: 'view_score' })
  expect([(await read()).isForbid, ...(await claim())]).toEqual([false, 200, 200])
})

test('who leaves counts no more among those who follow a world book or like a voice', async () => {
  const worldbookId = 'harbour-people'
  const read = async () => {
    const book = await client.get(`${folder}/worldbook/detail?worldbookId=${worldbookId}`)
    const page = 'pageNum=1&pageSize=20&gender=&sortBy=popular'
    const [voice] = (await client.get(`${folder}/voice/square?${page}`)).data.voices
    return { voiceId: voice.voiceId, counts: [book.data.followCount, voice.likeCount] }
  }
  // Counted before anybody signs in, as the book and the voice may already have followers and
  // likes of their own.
  const { voiceId, counts } = await read()
  await client.signIn('ann@example.com')
  await client.post(`${folder}/worldbook/follow`, { worldbookId })
  await client.post(`${folder}/voice/like`, { voiceId })
  // Both must rise by one first, say from 4 and 7 to 5 and 8. Otherwise the unchanged counts at
  // the end would prove nothing.
  expect((await read()).counts).toEqual(counts.map((count) => count + 1))
  await leave()
  // The client becomes a guest again, since the account it acted for no longer exists.
  client.use()
  expect((await read()).counts).toEqual(counts)
})
