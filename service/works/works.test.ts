/*
 * Puts works straight into the store for an author who has just signed in, then reads them back
 * through the endpoints. Most records are copies of a role, world or story that the test client's
 * store already has, with a new id and owner. The tests cover records with missing fields, the
 * sort orders, the cutting of pages and the order of stories.
 */
import { expect, test } from 'vitest'
import { roles, type Role } from '../roles/role'
import { premises } from '../stories/premise'
import { worlds } from '../studio/worlds/world'
import { testClient } from '../testing/testClient'

/**
 * More than one page of 20 and less than two, so the second page is partly filled and the third is
 * empty.
 */
const many = 30
const folder = '/ai/character'

/**
 * The accountId comes along so that tests can store works that belong to this caller.
 */
async function author() {
  const client = testClient()
  const { accountId } = await client.signIn('ann@example.com')
  return { ...client, accountId }
}

test('authors see roles that are older than today’s fields', async () => {
  const { get, store, accountId } = await author()
  // Holds three fields and no more; the cast below hides from the compiler that the others are
  // missing.
  const older = { characterRoleId: 'older', accountId, roleVisibility: 'private' }
  store.put(roles, older as Role)
  const { data } = await get(`${folder}/role/list?pageNum=1&pageSize=10`)
  // Missing texts have to arrive as empty ones, and missing tags as the string '[]'.
  expect(data.roleList).toMatchObject([{ characterRoleId: 'older', roleName: '', roleTag: '[]' }])
})

// The roles 1, 2 and 3 are Bo, Al and Cy. They were edited on days 9, 2 and 3, which gives 1, 3, 2
// by updatedAt; their talks of 1, 9 and 5 give 2, 3, 1. followedAt goes by the day of creation,
// newest first.
test.each([
  ['followedAt', ['3', '2', '1', 'older']],
  ['updatedAt', ['1', '3', '2', 'older']],
  ['talkNumReal', ['2', '3', '1', 'older']],
  ['roleName', ['older', '2', '1', '3']],
])('by %s, the roles of an author are %j', async (sort, expected) => {
  const { get, store, accountId } = await author()
  const known = store.get(roles, 'mr-hale')!
  // The zero is part of the text, so day must have a single digit.
  const time = (day: number) => `2026-01-0${day}T00:00:00Z`
  for (const [index, [roleName, edited, talkNum]] of (
    [
      ['Bo', 9, 1],
      ['Al', 2, 9],
      ['Cy', 3, 5],
    ] as const
  ).entries()) {
    const characterRoleId = `${index + 1}`
    const dates = { createTime: time(index + 1), contentLastEditedAt: time(edited) }
    store.put(roles, { ...known, ...dates, characterRoleId, accountId, roleName, talkNum })
  }
  // Without dates or talks this role comes last in three of the orders. By name it comes first, as
  // its name counts as empty.
  store.put(roles, { characterRoleId: 'older', accountId, roleVisibility: 'private' } as Role)
  const { data } = await get(`${folder}/role/list?pageNum=1&pageSize=10&sort=${sort}`)
  expect(data.roleList.map((role: Role) => role.characterRoleId)).toEqual(expected)
})

test('worlds and stories come in short pages, and none is left out', async () => {
  const { get, store, accountId } = await author()
  const [world] = store.list(worlds)
  const [premise] = store.list(premises)
  for (let nth = 0; nth < many; nth++) {
    store.put(worlds, { ...world!, worldId: `world ${nth}`, accountId })
    store.put(premises, { ...premise!, premiseId: `story ${nth}`, accountId })
  }
  const idsOf = async (path: string) => {
    // Asks for far more rows than a short page may have, to show that the size is cut to 20 and
    // not refused.
    const pages = [1, 2, 3].map((page) => get(`${path}?pageNum=${page}&pageSize=2000`))
    // Worlds arrive at the top of the answer, stories one level deeper under data.
    const lists = (await Promise.all(pages)).map(({ data }) => data.worldList ?? data.data.list)
    expect(lists.map(({ length }) => length)).toEqual([20, 10, 0])
    // A set drops repeated ids, so a size of 30 shows that no work came twice and none was missed.
    return new Set(lists.flat().map(({ worldId, premiseId }) => worldId ?? premiseId))
  }
  expect((await idsOf(`${folder}/world/list`)).size).toBe(many)
  expect((await idsOf('/story/premise/my')).size).toBe(many)
  expect((await get(`${folder}/createStats`)).data.data.totalWorlds).toBe(many)
})

test('the story that was just made comes before those that are played', async () => {
  const { get, store, accountId } = await author()
  const [premise] = store.list(premises)
  // entries() gives the position first: day 1 gets 9 plays and day 3 gets 7. Sorting by plays
  // would thus turn the expected order around.
  for (const [playCount, day] of [1, 2, 3].entries())
    store.put(premises, {
      ...premise!,
      premiseId: `${day}`,
      accountId,
      playCount: 9 - playCount,
      createTime: `2026-01-0${day}T00:00:00Z`,
    })
  const { data } = await get('/story/premise/my?pageNum=1&pageSize=2')
  expect(data.data.list).toMatchObject([{ premiseId: '3' }, { premiseId: '2' }])
})
