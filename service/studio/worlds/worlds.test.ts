/*
 * Follows worlds from saving through review to what different readers see of them. The tests share
 * one client and its store, so accounts, roles and worlds of earlier tests are still there in
 * later ones, and each test signs in anew. The save helper acts for the session it is given,
 * whoever the client is signed in as; client.get and client.post act for the current account.
 */
import { expect, test } from 'vitest'
import { accounts, unixSeconds } from '../../frame/account'
import { roles } from '../../roles/role'
import { appHeaders, testClient } from '../../testing/testClient'
import { worlds } from './world'

const client = testClient()
const base = '/ai/character/world'

const png = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
)

/**
 * Creates a public world unless the fields say otherwise. worldRelativeRole has no default, so
 * callers that expect success have to name roles.
 */
async function save(session: object, fields: object) {
  const body = new FormData()
  body.append('image', new File([png], 'icon.png', { type: 'image/png' }))
  const world = { worldId: '', worldName: 'Pier', worldDesc: 'Wet.', worldVisible: 'public' }
  for (const [name, value] of Object.entries({ ...world, ...fields })) body.append(name, value)
  const headers = { ...appHeaders(), ...session }
  return client.app.request(`${base}/update`, { method: 'POST', headers, body })
}

test('a world is public once an administrator allows it, and no longer than its author wants', async () => {
  const author = await client.signIn('member@example.com')
  const session = { accountId: author.accountId, accountToken: author.accountToken }
  // The middle role is not the author's to edit, so it is dropped without an error and the other
  // two keep their order.
  const worldRelativeRole = 'own-butler,juno-medic,own-medic'
  expect((await save({}, { worldRelativeRole })).status).toBe(401)
  expect((await save(session, { worldRelativeRole })).status).toBe(200)
  const { data } = await client.get(`${base}/list?pageNum=1&pageSize=10`)
  const world = data.worldList.find(({ worldName }: { worldName: string }) => worldName === 'Pier')
  expect(world.worldDefinitionVisibility).toBe('waitReview')
  const ids = world.roleList.map((role: { characterRoleId: string }) => role.characterRoleId)
  expect(ids).toEqual(['own-butler', 'own-medic'])

  const { worldId } = world
  const decision = { worldId, worldVisibility: 'public' }
  const statusOf = async (call: Promise<{ status: number }>) => (await call).status
  // The client is still signed in as the author, who may not decide on their own world.
  expect(await statusOf(client.post(`${base}/changeVisible`, decision))).toBe(403)
  await client.signIn('reader@example.com')
  expect(await statusOf(client.get(`${base}/detail?worldId=${worldId}`))).toBe(404)
  expect(await statusOf(client.post(`${base}/delete`, { worldId }))).toBe(403)
  await client.signIn('admin@example.com')
  expect(await statusOf(client.post(`${base}/changeVisible`, decision))).toBe(200)
  // Without arguments the client goes on with no account, as a visitor.
  client.use()
  expect(await statusOf(client.get(`${base}/detail?worldId=${worldId}`))).toBe(200)

  // Also an author who was suspended.
  const ban = { from: 0, until: unixSeconds() + 3600, reason: '' }
  // The ban is written into the store and runs for another hour, so it is in force during the
  // three saves below.
  client.store.put(accounts, { ...client.store.get(accounts, author.accountId)!, ban })
  const secret = { worldId, worldRelativeRole, worldDesc: 'My street', worldVisible: 'private' }
  // Offering the world again is refused, and so is creating another, even a private one. Hiding
  // the existing world goes through.
  expect((await save(session, { ...secret, worldVisible: 'public' })).status).toBe(403)
  expect((await save(session, { ...secret, worldId: '' })).status).toBe(403)
  expect((await save(session, secret)).status).toBe(200)
  await client.signIn('admin@example.com')
  // The administrator's decision comes too late: the author has made the world private meanwhile,
  // and it must not become public again.
  expect(await statusOf(client.post(`${base}/changeVisible`, decision))).toBe(409)
  client.use()
  expect(await statusOf(client.get(`${base}/detail?worldId=${worldId}`))).toBe(404)
})

test('a world has room for two hundred roles, and one that was larger can be saved', async () => {
  const session = await client.signIn('ann@example.com')
  const { accountId } = session
  const headers = { accountId, accountToken: session.accountToken }
  const role = client.store.get(roles, 'own-medic')!
  const ids = Array.from({ length: 300 }, (_, nth) => `anns-${nth}`)
  for (const characterRoleId of ids)
    client.store.put(roles, { ...role, characterRoleId, accountId })
  const own = () => client.store.list(worlds, { owner: accountId })
  const saved = async (count: number, fields = {}) => {
    const worldRelativeRole = ids.slice(0, count).join()
    return (await save(headers, { worldRelativeRole, ...fields })).status
  }
  // The refused save of 201 must leave nothing behind, since the next line takes the one world of
  // 200 as the first of Ann's.
  expect([await saved(201), await saved(200)]).toEqual([400, 200])
  const [world] = own()
  // Saving can't bring a world of 200 up to 250, so the larger one is put into the store directly.
  client.store.put(worlds, { ...world!, roleIds: ids.slice(0, 250) })
  const { worldId } = world!
  // The limit is now the larger of 200 and 250: one role more is refused, while the same 250 are
  // saved again.
  expect([await saved(251, { worldId }), await saved(250, { worldId })]).toEqual([400, 200])
  expect(own()).toMatchObject([{ roleIds: ids.slice(0, 250) }])
})

test('others see of a world whom they find elsewhere, too, or have talked with', async () => {
  const { accountId } = await client.signIn('ben@example.com')
  const role = { ...client.store.get(roles, 'mei-lantern')!, accountId }
  const byLink = { roleVisibility: 'unlisted' as const }
  const forAdults = { contentRating: 'R18' as const }
  // The keys serve as role ids. The last two roles are equally unlisted; they differ once the
  // reader talks with one of them.
  const kinds = { open: {}, adult: forAdults, unlisted: byLink, known: byLink }
  const roleIds = Object.keys(kinds)
  for (const [characterRoleId, fields] of Object.entries(kinds))
    client.store.put(roles, { ...role, characterRoleId, ...fields })
  const world = { worldName: 'Pier', worldDescription: 'Wet.', worldIcon: '', roleIds }
  // No visibility is given, which counts as public, so everybody below can open the world and just
  // the list of roles varies.
  client.store.put(worlds, { worldId: 'pier', accountId, ...world })
  const shown = async () => {
    const { roleList } = (await client.get(`${base}/detail?worldId=pier`)).data
    return roleList.map(({ characterRoleId }: { characterRoleId: string }) => characterRoleId)
  }
  // The editor saves what it was given.
  expect(await shown()).toEqual(roleIds)
  await client.signIn('admin@example.com')
  expect(await shown()).toEqual(roleIds)
  await client.signIn('reader@example.com')
  // Neither the role for adults nor those reached by link are among the roles that this reader
  // finds elsewhere.
  expect(await shown()).toEqual(['open'])
  await client.post('/ai/character/conversation/start', { roleId: 'known' })
  expect(await shown()).toEqual(['open', 'known'])
  // The conversation belongs to the reader's account, so a visitor loses sight of the role again.
  client.use()
  expect(await shown()).toEqual(['open'])
})
