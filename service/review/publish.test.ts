/*
 * Drives the publishing of roles through the HTTP endpoints and compares the answers with what the
 * store then holds. Each test gets a client from author(), signed in as the author, with submit to
 * create or edit and own to read that account's roles. Bracketed signs such as [reject] in a
 * description bring about a particular verdict. The client has one session at a time, so helpers
 * that act as an administrator sign the author in again before they return, and later submits
 * depend on that.
 */
import { expect, test } from 'vitest'
import { roles } from '../roles/role'
import { datePublished } from '../seeds/updates/datePublished'
import { testClient } from '../testing/testClient'

/**
 * Enough for a new role that passes. It has no characterRoleId and so creates one; edits name the
 * id and send only what changes.
 */
const written = {
  roleName: 'Odette',
  roleWelcome: 'You found me.',
  roleDesc: 'Keeps a lighthouse without a sea.',
  roleVisibility: 'public',
}

type Client = ReturnType<typeof testClient>

async function author() {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  // The key defaults to the body, so equal submits look like repeats of one request and different
  // ones never do. Tests about repeats name the key themselves, and path leads to other role
  // endpoints such as promote-r18.
  const submit = (fields: object, key = JSON.stringify(fields), path = 'create') =>
    client.post(`/ai/character/role/${path}`, fields, { 'X-Idempotency-Key': key })
  // Reads the store anew on each call and is bound to the author's account, so it also works while
  // somebody else is signed in.
  const own = () => client.store.list(roles, { owner: accountId })
  return { client, submit, own }
}

test.each([
  ['', { moderation: 'published' }, { roleVisibility: 'public' }],
  ['[review]', { moderation: 'to_human_review' }, { roleVisibility: 'waitReview' }],
  ['[reject]', { moderation: 'rejected' }, { reviewStatus: 'rejected', roleVisibility: 'private' }],
  ['[adult]', { canPublishAsNSFW: true }, { roleVisibility: 'private' }],
  ['[limited]', { requiresDistributionAcknowledgement: true }, { roleVisibility: 'private' }],
])('a description with "%s" gets its verdict', async (sign, verdict, kept) => {
  const { submit, own } = await author()
  const { data } = await submit({ ...written, roleDesc: sign })
  // The answer names the stored role even when it is rejected: the words are kept, and only their
  // visibility is held back.
  expect(data).toMatchObject({ ...verdict, roleId: own()[0]!.characterRoleId })
  expect(own()).toMatchObject([kept])
})

test('a rejected role is reviewed again, unless its author wants it private', async () => {
  const { submit, own } = await author()
  const { roleId } = (await submit({ ...written, roleDesc: '[reject]' })).data
  const corrected = { characterRoleId: roleId, roleDesc: 'Keeps a lighthouse.' }
  // Wanting it private needs no verdict, so the earlier rejection is wiped. Asking for public with
  // the same words then starts a review of its own.
  await submit({ ...corrected, roleVisibility: 'private' })
  expect(own()).toMatchObject([{ roleVisibility: 'private', reviewReason: '' }])
  expect(own()[0]!.reviewStatus).toBeUndefined()
  const { data } = await submit({ ...corrected, roleVisibility: 'public' })
  expect(data.moderation).toBe('published')
})

test.each(['[adult]', '[reject]', '[limited]'])(
  'a public role that was held back for "%s" is public once it passes, unless its author says otherwise',
  async (sign) => {
    const { submit, own } = await author()
    const { roleId: characterRoleId } = (await submit(written)).data
    const edit = (fields: object) => submit({ characterRoleId, ...fields })
    // This edit names no visibility, so it is the verdict and not the author that makes the role
    // private. The role must remember the difference: the next edit that passes makes it public
    // again, while after the author's own 'private' a passing edit leaves it hidden.
    await edit({ roleDesc: sign })
    expect(own()).toMatchObject([{ roleVisibility: 'private' }])
    // Unlike the other two, a role held for limited distribution also needs its author's consent
    // to get through.
    const mended = sign === '[limited]' ? { acknowledgeLimitedDistribution: true } : {}
    expect((await edit({ roleDesc: 'Keeps two.', ...mended })).data.moderation).toBe('published')
    await edit({ roleVisibility: 'private' })
    await edit({ roleDesc: 'Keeps three.' })
    expect(own()).toMatchObject([{ roleVisibility: 'private' }])
  },
)

test.each([
  ['private for long', {}, ['author_new_role']],
  ['published long ago', { publishedAt: '2020-01-01T00:00:00Z' }, []],
  ['public in an older store', { roleVisibility: 'public' as const }, []],
])('a role that was %s is published: its author’s followers hear %j', async (_, state, news) => {
  const { client, submit, own } = await author()
  const { roleId: characterRoleId } = (await submit({ ...written, roleVisibility: 'private' })).data
  const [role] = own()
  // Makes the role look old, with the state of each case laid over it. The third case is public
  // but brings no publishedAt, so datePublished has to run before the submit for the role not to
  // count as new.
  client.store.put(roles, { ...role!, createTime: '2020-01-01T00:00:00Z', ...state })
  datePublished(client.store)
  await submit({ characterRoleId, roleVisibility: 'public' })

  // The reader follows only after the role has gone public and still gets the news, so the list
  // can't depend on who was following at that moment.
  await client.signIn('ben@example.com')
  await client.post('/ai/character/user/follow', { authorId: role!.accountId })
  const { items } = (await client.get('/ai/character/follow/updates?limit=10')).data
  expect(items.map(({ type }: { type: string }) => type)).toEqual(news)
  const { cards } = (await client.get('/ai/character/ranking/v2/fresh?limit=1')).data
  // With limit=1 only the first card is seen. It is this role just when it counts as newly
  // published, which is the case where news has an entry.
  expect(cards[0].characterRoleId === characterRoleId).toBe(news.length > 0)
})

/** What an administrator says of a role. Its author calls again afterwards. */
async function decide(
  client: Client,
  characterRoleId: string,
  roleVisibility: string,
  textContentRating = 'PG',
) {
  await client.signIn('admin@example.com')
  const ratings = { textContentRating, imageContentRating: 'PG' }
  const reason = { reviewReasonCodes: ['other'], reviewReasonText: 'Copied' }
  const decision = { characterRoleId, roleVisibility, ...ratings, ...reason }
  // The status is returned and not checked here, because some callers expect 200 and others 409.
  const { status } = await client.post('/ai/character/role/changeVisible', decision)
  await client.signIn('ann@example.com')
  return status
}

test('only an administrator ends what an administrator has decided of a role', async () => {
  const { client, submit } = await author()
  const { roleId: characterRoleId } = (await submit(written)).data
  const publish = async (roleVisibility = 'public') =>
    (await submit({ characterRoleId, roleVisibility })).data.moderation
  expect(await decide(client, characterRoleId, 'private')).toBe(200)
  // The calls run one after another. Going private in between is skipped by the review but doesn't
  // clear the administrator's decision, so the third call is held like the first.
  expect([await publish(), await publish('private'), await publish()]).toEqual([
    'to_human_review',
    'skipped',
    'to_human_review',
  ])
  // One tap was a mistake, and the answer to another was lost.
  for (const decision of ['private', 'public', 'public'])
    expect(await decide(client, characterRoleId, decision)).toBe(200)
  // The body, and so the key, is the same as in the held calls above, yet the answer differs: a
  // finished request is judged again and not replayed. The repeated 'public' decision did no harm
  // either.
  expect(await publish()).toBe('published')
})

test('only an administrator takes off a rating for adults that one has given', async () => {
  const { client, submit, own } = await author()
  const { roleId: characterRoleId } = (await submit({ ...written, isR18: true })).data
  const edit = async (fields: object) =>
    (await submit({ characterRoleId, ...fields })).data.moderation
  // The path decides how the administrator changes the rating: changeIsR18 is the endpoint for it,
  // while create saves the role just as its author would.
  const byAdministrator = async (path: string, isR18: boolean) => {
    await client.signIn('admin@example.com')
    await client.post(`/ai/character/role/${path}`, { characterRoleId, isR18 })
    await client.signIn('ann@example.com')
  }
  // It was the author's own.
  expect(await edit({ isR18: false })).toBe('published')
  // Two ways to impose the rating, kept as functions so that each runs at the start of its own
  // round.
  const restrictions = [
    () => decide(client, characterRoleId, 'public', 'R18'),
    () => byAdministrator('changeIsR18', true),
  ]
  for (const restrict of restrictions) {
    await restrict()
    // An edit that leaves the rating alone passes, and the role stays R18.
    expect(await edit({ roleDesc: 'Keeps two.' })).toBe('published')
    expect(own()).toMatchObject([{ contentRating: 'R18' }])
    // Taking the rating off needs a person. The next two lines show that a detour through private
    // doesn't shake this off, and only accepting R18 again publishes at once.
    expect(await edit({ isR18: false })).toBe('to_human_review')
    expect(await edit({ roleVisibility: 'private' })).toBe('skipped')
    expect(await edit({ roleVisibility: 'public' })).toBe('to_human_review')
    expect(await edit({ isR18: true })).toBe('published')
    // Here decide falls back to its default rating PG, which lifts the restriction. The edit after
    // it proves that, and the second round starts free of the first.
    await decide(client, characterRoleId, 'public')
    expect(await edit({ roleDesc: 'Keeps one.' })).toBe('published')
  }
  // Either way of lifting the rating must leave the author free to edit, even when the
  // administrator merely saves the role through create.
  for (const path of ['changeIsR18', 'create']) {
    await byAdministrator('changeIsR18', true)
    await byAdministrator(path, false)
    expect(own()).toMatchObject([{ contentRating: 'PG15', roleVisibility: 'public' }])
    expect(await edit({ roleDesc: 'Keeps three.' })).toBe('published')
  }
})

test.each(['private', 'unlisted'])(
  'a decision comes too late for a role that its author has made %s',
  async (roleVisibility) => {
    const { client, submit, own } = await author()
    const { roleId } = (await submit({ ...written, roleDesc: '[review]' })).data
    // The author takes the role out of the waiting line with new words, so both decisions below
    // meet a role that no longer waits and must change nothing in it.
    await submit({ characterRoleId: roleId, roleDesc: 'My sister', roleVisibility })
    const kept = own()
    expect(await decide(client, roleId, 'public')).toBe(409)
    expect(await decide(client, roleId, 'private')).toBe(409)
    expect(own()).toEqual(kept)
  },
)

test('a role whose answer was lost is sent again and stays one', async () => {
  const { submit, own } = await author()
  const first = await submit(written, 'same')
  // The first request has already ended, so this is no shared task: the repeat has to find the
  // role that the first one made.
  const again = await submit(written, 'same')
  expect(again.data.roleId).toBe(first.data.roleId)
  expect(own()).toHaveLength(1)
})

test('a role that an administrator has removed stays so, and its author can make another', async () => {
  const { client, submit, own } = await author()
  const { roleId } = (await submit(written)).data
  await client.signIn('admin@example.com')
  await client.post('/ai/character/role/rootDelete', { roleId })
  await client.signIn('ann@example.com')
  // Body and key are those of the removed role, and still a new one is made. Sending them once
  // more leads to the new role, not to a third.
  const again = (await submit(written)).data
  expect(again.moderation).toBe('published')
  expect(again.roleId).not.toBe(roleId)
  expect((await submit(written)).data.roleId).toBe(again.roleId)
  expect(own()).toHaveLength(1)
})

test('a second role that begins as the first one did leaves what the first has become', async () => {
  const { submit, own } = await author()
  const { roleId: characterRoleId } = (await submit(written, 'template')).data
  await submit({ characterRoleId, roleDesc: 'Keeps two.' }, 'edit')
  // Same key and same body as the first, but that role has been edited since. Finding it by key
  // alone would give back or overwrite the edited one, so a second role is expected beside it.
  // Their order isn't fixed, hence arrayContaining.
  await submit(written, 'template')
  expect(own().map(({ roleDesc }) => roleDesc)).toEqual(
    expect.arrayContaining(['Keeps two.', written.roleDesc]),
  )
})

test('its author accepts fewer readers, or the rating for adults', async () => {
  const { client, submit, own } = await author()
  const { roleId } = (await submit({ ...written, roleDesc: '[limited]' })).data
  const consent = { characterRoleId: roleId, acknowledgeLimitedDistribution: true }
  expect((await submit({ ...consent, roleVisibility: 'public' })).data.moderation).toBe('published')
  // Searches the whole answer for the id, so the same check fits ranking and search, whatever
  // shape their lists have.
  const shows = async (path: string) =>
    JSON.stringify((await client.get(`/ai/character/${path}`)).data).includes(roleId)
  // Limited distribution keeps the role out of the fresh ranking but not out of search.
  expect(await shows('ranking/v2/fresh?limit=200')).toBe(false)
  expect(await shows('community/search?pageNum=1&pageSize=10&label=odette')).toBe(true)
  // Words that pass without the sign bring it back into the ranking, so the earlier consent
  // doesn't limit it for good.
  await submit({ characterRoleId: roleId, roleDesc: 'Keeps two.', roleVisibility: 'public' })
  expect(await shows('ranking/v2/fresh?limit=200')).toBe(true)
  await submit({ characterRoleId: roleId, roleDesc: '[adult]', roleVisibility: 'public' })
  expect((await submit({}, 'k', `${roleId}/promote-r18`)).data.moderation).toBe('published')
  expect(own()).toMatchObject([{ contentRating: 'R18', roleVisibility: 'public' }])
})

test('a role is not published for adults once its words have changed', async () => {
  const { submit, own } = await author()
  const { roleId } = (await submit({ ...written, roleDesc: '[adult]' })).data
  const promote = async () => (await submit({}, 'k', `${roleId}/promote-r18`)).status
  const rewritten = { characterRoleId: roleId, roleDesc: 'New' }
  // Without a pending suggestion promote accepts only a role that is already both public and R18.
  // This one is R18 but private; the next edit makes it public but not R18. Each lacks one half
  // and gets 409.
  await submit({ ...rewritten, roleVisibility: 'private', isR18: true })
  expect(await promote()).toBe(409)
  await submit({ ...rewritten, roleVisibility: 'public', isR18: false })
  expect(await promote()).toBe(409)
  expect(own()).toMatchObject([{ roleDesc: 'New', contentRating: 'PG15' }])
})

test('what an edit leaves out, or sends back as it was read, stays as it is', async () => {
  const { client, submit } = await author()
  const [role] = client.store.list(roles)
  const { accountId } = await client.signIn('bob@example.com')
  // Hands an existing role to the account that is signed in, so that it may be edited with all the
  // fields it came with.
  client.store.put(roles, { ...role!, accountId })
  const { characterRoleId } = role!
  const address = `/ai/character/role/detail?roleId=${characterRoleId}`
  const read = (await client.get(address)).data
  const { roleName, roleWelcome, roleDetailDesc, talkExample, roleAvatar, roleVisibility } = read
  const unchanged = { roleName, roleWelcome, roleDetailDesc, talkExample, roleAvatar }
  // The detail endpoint gives the tags as JSON text while an edit takes them as a list, so they
  // are parsed before being sent back.
  const roleTag = JSON.parse(read.roleTag)
  const edited = { characterRoleId, ...unchanged, roleTag, roleVisibility, roleDesc: 'New' }
  await submit(edited, 'edit')
  const changed = { accountId, roleDesc: 'New', contentLastEditedAt: expect.any(String) }
  // All other fields must equal the role as it was before, whether the edit repeated them or left
  // them out.
  expect(client.store.get(roles, characterRoleId)).toMatchObject({ ...role!, ...changed })
})

test('a role is large enough for everything, and a larger one of before can be saved', async () => {
  const { client, submit, own } = await author()
  const said = (letters: number) => [{ roleType: 'ai', content: 'a'.repeat(letters) }]
  const words = { ...written, roleVisibility: 'private' }
  const talkExample = [...said(30_000), ...said(30_000)]
  // Two turns of 30,000 letters are refused although one of 40,000 passes below, with 200 tags
  // besides, so it is the sum that counts.
  expect((await submit({ ...words, talkExample })).status).toBe(400)
  const roleTag = Array.from({ length: 200 }, (_, nth) => ({ text: `tag ${nth}` }))
  expect((await submit({ ...words, roleTag, talkExample: said(40_000) })).status).toBe(200)

  const tags = ['a'.repeat(300_000)]
  // Put straight into the store, past the checks of the endpoint, to stand for a role that is
  // already over the limit.
  const larger = client.store.put(roles, { ...own()[0]!, tags, talkExample: undefined })
  const save = async (changes: object) =>
    (await submit({ characterRoleId: larger.characterRoleId, ...changes })).status
  // Sending the oversized tag back unchanged is allowed. Adding 1,000 letters of talk to it is
  // not, but the same talk passes once the 300,000 letters of the tag are gone.
  expect(await save({ userName: 'Ann', roleTag: [{ text: tags[0] }] })).toBe(200)
  expect(await save({ talkExample: said(1000) })).toBe(400)
  expect(await save({ roleTag: [], talkExample: said(1000) })).toBe(200)
})

test("nobody writes another author's role", async () => {
  const { client, submit } = await author()
  // The store holds roles of other accounts from the start, and the first of them serves as the
  // foreign one.
  const { characterRoleId } = client.store.list(roles)[0]!
  expect((await submit({ ...written, characterRoleId })).status).toBe(403)
})

test('a role that an administrator saves keeps the private world book of its author', async () => {
  const { client, submit, own } = await author()
  const book = { name: 'Isles', description: '', tags: [], iconUrl: '', language: 'en' }
  const lore = '/ai/character/worldbook'
  const { worldbookId } = (await client.post(`${lore}/create`, { ...book, visibility: 'private' }))
    .data
  await submit({ ...written, worldbookIds: [worldbookId] })
  const { characterRoleId } = own()[0]!
  await client.signIn('admin@example.com')
  // The administrator sends along a private book that belongs to the author. The save must not
  // drop the binding because the one who saves isn't the book's owner.
  await submit({ characterRoleId, roleDesc: 'New', worldbookIds: [worldbookId] })
  const target = `targetType=character&targetId=${characterRoleId}`
  expect((await client.get(`${lore}/bindings?${target}`)).data.list).toMatchObject([
    { worldbookId },
  ])
})
