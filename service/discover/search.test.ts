/*
 * Checks the search and the theme lists over HTTP-like requests to a test client. Most tests store
 * copies of a known role with their own tags, texts or ids, search for a label, and compare which
 * results come and in what order. The others cover themes, worlds, paging while roles disappear,
 * and who may find characters for adults.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { roles, type Role } from '../roles/role'
import { testClient } from '../testing/testClient'

// The word order, an accent, punctuation and the Chinese script may each differ from the stored
// name. The last row has a reader of Simplified Chinese typing the Traditional form.
test.each([
  ['en', 'lantern mei'],
  ['en', 'Méi!'],
  ['zh-Hans', '守灯人'],
  ['zh-Hant', '守燈人'],
  ['zh-Hans', '守燈人'],
])('a role is found in %s by the name %s', async (language, name) => {
  const path = `/ai/character/community/search?pageNum=1&pageSize=10&label=${encodeURIComponent(name)}`
  const { data } = await testClient().get(path, { language })
  expect(data.results[0]).toMatchObject({ type: 'role', characterRoleId: 'mei-lantern' })
})

const tagged = { tags: ['Slow Burn', '慢热', 'crime_dark'] }
test.each([
  ['en', 'slow burn', tagged],
  ['zh-Hant', '慢熱', tagged],
  ['ja', 'ミステリー', tagged],
  ['ko', '학원물', { tags: [], roleType: 'campus' }],
])('a role is found in %s by its tag or category %s', async (language, tag, own) => {
  const { store, get } = testClient()
  // A copy under its own id, so that a find can only come from the tags or category given to it.
  const role = { ...store.get(roles, 'mei-lantern')!, characterRoleId: 'tagged', talkNum: 1e9 }
  store.put(roles, { ...role, ...own })
  const path = `/ai/character/community/search?pageNum=1&pageSize=10&label=${encodeURIComponent(tag)}`
  const { results } = (await get(path, { language })).data
  const found = results.filter(({ type }: { type: string }) => type === 'role')
  expect(found[0]).toMatchObject({ characterRoleId: 'tagged', searchRelevanceTier: 'high' })
})

/**
 * The order of these entries matters: earlier ones get a higher `talkNum` below. `herself` stands
 * before `elf` so that finding `elf` first proves that a whole word counts more than a part of
 * another.
 */
const texts = {
  herself: 'She herself, at a delicate dinner.',
  elf: 'An elf with a cat.',
  host: 'A cat that keeps the inn!',
  inn: 'The inn cat.',
  梯子: '西奥来借梯子。',
  tourist: 'A tourist from Zurich',
  sergej: 'Сергей из Zürich',
  gas: 'ガス',
  dragon: 'Dragon',
  doctor: 'Dr. Lind',
  coder: 'Knows C++',
  counting: 'One two three four five six seven eight nine ten',
}
// `inn cat` puts `inn` before the more popular `host`, as its words stand together. `Zurich` and
// `Zürich` find the same two roles, the exact spelling first. The last row finds `counting`
// although its text has no “zero”.
test.each([
  ['elf', ['elf', 'herself']],
  ['inn cat', ['inn', 'host']],
  ['Dragon dragon', ['dragon']],
  ['梯子 梯子', ['梯子']],
  ['“Cat”, keeps?', ['host']],
  ['!', ['host']],
  ['梯子 西奧', ['梯子']],
  ['“Elf”!', ['elf', 'herself']],
  ['Dr.', ['doctor', 'dragon']],
  ['C++', ['coder']],
  ['Zurich', ['tourist', 'sergej']],
  ['Zürich', ['sergej', 'tourist']],
  ['Сергей', ['sergej']],
  ['ｶﾞｽ', ['gas']],
  ['カス', []],
  [`${'cat '.repeat(20)}elf`, ['elf']],
  ['Ten nine eight seven six five four three two one zero', ['counting']],
])('by the words “%s” are found, in this order: %j', async (words, ids) => {
  const { store, get } = testClient()
  const known = store.get(roles, 'mei-lantern')!
  for (const [index, [characterRoleId, roleDesc]] of Object.entries(texts).entries())
    store.put(roles, { ...known, characterRoleId, roleDesc, roleName: '', talkNum: 1e9 - index })
  const path = `/ai/character/community/search?pageNum=1&pageSize=10&label=${encodeURIComponent(words)}`
  const found = (await get(path)).data.results.map((role: Role) => role.characterRoleId)
  // Roles that the store already held may match too, and are left out of the comparison.
  expect(found.filter((id: string) => id in texts)).toEqual(ids)
})

// Hash signs and full-width letters must not keep a label from its theme, which comes before any
// role.
test.each([
  ['en', '#City Life', 'City Life'],
  ['zh-Hans', '#恋爱#', '恋爱'],
  ['ja', 'ＳＦ', 'SF'],
])('a theme is found in %s by %s', async (language, label, tag) => {
  const path = `/ai/character/community/search?pageNum=1&pageSize=10&label=${encodeURIComponent(label)}`
  const { data } = await testClient().get(path, { language })
  expect(data.results[0]).toMatchObject({ type: 'tagList', tag })
})

test('a theme is read to its end while roles leave it', async () => {
  const { store, get } = testClient()
  const role = { ...store.get(roles, 'mei-lantern')!, tags: ['romance'] }
  const ids = Array.from({ length: 30 }, (_, nth) => `romance-${nth}`)
  for (const characterRoleId of ids) store.put(roles, { ...role, characterRoleId })
  const path = '/ai/character/community/getRoleListByTag?label=romance&pageNum=1&pageSize=10'
  const found = new Set<string>()
  let page = { results: [] as Role[], hasNextPage: true }
  // Each request names the last role already read, and `pageNum` stays 1. With numbered pages,
  // deleting five roles that were read would move the next five out of sight.
  while (page.hasNextPage) {
    page = (await get(`${path}&after=${page.results.at(-1)?.characterRoleId ?? ''}`)).data
    for (const { characterRoleId } of page.results) found.add(characterRoleId)
    // Some at first, and then the last one of a page, too.
    const gone = [...found].slice(0, found.size === 10 ? 5 : undefined)
    // After the first ten, five are deleted and the last one read stays. Later all that were read
    // go, so `after` names a role that no longer exists.
    for (const id of gone) store.delete(roles, id)
  }
  // Only the thirty roles stored here are checked.
  expect(ids.filter((id) => !found.has(id))).toEqual([])
})

test('a theme also has numbered pages', async () => {
  const { get } = testClient()
  const read = async (pageNum: number, pageSize: number) => {
    const asked = `label=romance&pageNum=${pageNum}&pageSize=${pageSize}`
    return (await get(`/ai/character/community/getRoleListByTag?${asked}`)).data.results
  }
  // Two pages of five must equal one of ten, with no gap or repeat where they meet.
  expect([...(await read(1, 5)), ...(await read(2, 5))]).toEqual(await read(1, 10))
})

test('a world is found with the roles that live there', async () => {
  const path = '/ai/character/community/search?pageNum=1&pageSize=10&label=relay'
  const { data } = await testClient().get(path)
  const [world] = data.results
  expect(world).toMatchObject({ type: 'world', worldName: 'Relay Nine', totalRole: 5 })
  // The count and the list are checked apart, since either could be short.
  expect(world.roleList).toHaveLength(5)
})

test.each([
  ['member@example.com', '', ['silas-gambler']],
  ['ann@example.com', '', []],
  ['ann@example.com', '1', ['silas-gambler']],
  ['', '1', []],
])('%s finds characters for adults, with the setting “%s”: %j', async (email, setting, found) => {
  // Set before the client is made, so that the service starts with it. The member finds the role
  // without the setting, `ann` only with it, and a reader who is not signed in not even then.
  vi.stubEnv('ADULT_CONTENT', setting)
  // Runs after a failure too, so the setting cannot reach another test.
  onTestFinished(() => void vi.unstubAllEnvs())
  const client = testClient()
  if (email) await client.signIn(email)
  const { data } = await client.get(
    '/ai/character/community/search?pageNum=1&pageSize=10&label=silas',
  )
  const ids = data.results.map((one: { characterRoleId: string }) => one.characterRoleId)
  expect(ids).toEqual(found)
})
