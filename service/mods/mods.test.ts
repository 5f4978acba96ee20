/*
 * Calls the mod endpoints through a test client and compares what they answer after each step.
 * Every test starts with a new client, signed in as the same member, and relies on the seeded
 * state being back: one test moves the weather-glass of mei-lantern to 1.2.0, and the next still
 * counts it as waiting for that update. The helpers list and toggle work on one role by default.
 * Some tests also write to the store, the environment or the learned model sizes to set up their
 * case.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { buildPromptBreakdown } from '@/chat/session'
import type { RoleMod } from '@/mods'
import { deleteRole } from '../leaving/deleteRole'
import { configuredModels } from '../model/languageModel'
import { learnedOf } from '../model/learned'
import { putRole, roles } from '../roles/role'
import { testClient } from '../testing/testClient'

const roleId = 'matteo-chef'
const role = '/ai/role/mod'

let client: ReturnType<typeof testClient>
beforeEach(async () => {
  client = testClient()
  await client.signIn('member@example.com')
})

const list = async (of = roleId) => (await client.get(`${role}/list?roleId=${of}`)).data.data
const toggle = (modId: string, enabled = true, headers = {}) =>
  client.post(`${role}/toggle`, { roleId, modId, enabled }, headers)

// The assets are compared in full and in order, so another mod for newcomers breaks this test.
// stage-play isn’t among them, hence the 403.
test('a newcomer owns two mods, and a guest has none', async () => {
  await client.signIn('new@example.com')
  const { items, nextCursor } = (await client.get('/ai/mod/assets?limit=50')).data.data
  expect(items.map(({ modId }: { modId: string }) => modId)).toEqual([
    'lantern-hours',
    'crooked-coin',
  ])
  expect(nextCursor).toBe('')
  expect((await toggle('stage-play')).status).toBe(403)
  client.use()
  expect((await list()).items).toEqual([])
})

test('one mod of a form makes room for another, and a repeated call is answered alike', async () => {
  await toggle('letters-home')
  const key = { 'x-mod-attempt-key': 'role_add-1' }
  const first = await toggle('stage-play', true, key)
  expect(first.data.data).toMatchObject({ enabled: true, autoDisabledModIds: ['letters-home'] })
  // By now letters-home is off, so a second run would have nothing to switch off. The same body,
  // still naming letters-home, shows that the key brought back the first answer.
  expect((await toggle('stage-play', true, key)).data).toEqual(first.data)
  const on = (await list()).items.filter(({ enabled }: { enabled: boolean }) => enabled)
  // Arrays match only at equal length, so this also proves that nothing else is on.
  expect(on).toMatchObject([{ modId: 'stage-play' }])
})

test('a large mod warns before the context is full', async () => {
  expect((await toggle('grand-bestiary')).data.data.hints).toEqual([
    'mod_large_cost',
    'card_total_quality',
  ])
  expect((await list()).contextFootprint).toMatchObject({ overWaterline: true })
})

// Sizes are in the order of the models, and that order counts: with 8192 before 32,768 even
// context 5 isn’t the largest, with 32,768 first even 1 is.
test.each([
  { holds: [], context: 3, isLargest: false },
  { holds: [], context: 5, isLargest: true },
  { holds: [8192], context: 1, isLargest: true },
  { holds: [8192, 32_768], context: 5, isLargest: false },
  { holds: [32_768, 8192], context: 1, isLargest: true },
])('with models of $holds tokens, context $context is the largest: $isLargest', async (choice) => {
  const { holds, context, isLargest } = choice
  if (holds.length) vi.stubEnv('MODEL_URL', 'http://localhost:1')
  vi.stubEnv('MODEL_NAME', holds.map((size) => `holds-${size}`).join())
  onTestFinished(() => void vi.unstubAllEnvs())
  // Sizes go to models by position, so this needs MODEL_NAME stubbed first and the models in the
  // order of its names.
  configuredModels().forEach((model, index) => (learnedOf(model).listed = holds[index]))
  await client.post('/ai/character/role/setUserDefine', { roleId, context })
  expect((await list()).contextFootprint).toMatchObject({ isLargest })
})

// A choice is found in any of its languages and stored in English, so 山里 becomes Mountains. Rows
// with 400 leave out the last column, which then stands for nothing stored.
test.each([
  ['a choice in another language', { climate: '山里' }, 200, { climate: 'Mountains' }],
  ['nothing', {}, 200, {}],
  ['a choice that there is not', { climate: 'Desert' }, 400],
  ['a number too high', { storms: 9 }, 400],
  ['another parameter', { other: 1 }, 400],
])('%s as the setting of a mod', async (_, paramsValue, status, stored = {}) => {
  await toggle('weather-glass')
  // The version has to be the one that toggle installed, or the answer is 409 before any value is
  // checked.
  const call = { roleId, modId: 'weather-glass', enabledVersion: '1.2.0', paramsValue }
  const answer = await client.post(`${role}/params`, call)
  expect(answer.status).toBe(status)
  if (status === 400) expect(answer.data.errors[0].code).toBe('invalid_param_value')
  expect((await list()).items[0].paramsValue).toEqual(stored)
})

test('an update is applied as it was shown, or not at all', async () => {
  const mod = { modId: 'weather-glass', roleId: 'mei-lantern', scope: 'role' }
  const old = { ...mod, enabledVersion: '1.1.0', paramsValue: { climate: 'Coast', thunder: 3 } }
  await client.post(`${role}/params`, old)
  const { data } = (await client.post(`${role}/update/preview`, mod)).data
  // The counts run over the parameters of 1.1.0: one is accepted by 1.2.0, the other is gone from
  // it. Parameters new in 1.2.0 aren’t counted.
  expect(data).toMatchObject({
    targetVersion: '1.2.0',
    affectedRoleCount: 1,
    parameters: { preserved: 1, reset: 0, removed: 1 },
  })
  const apply = () => client.post(`${role}/update/apply`, { ...mod, ...data, confirm: true })
  // Other settings change the hashed entries, so the token no longer fits. Setting the old ones
  // again gives the same hash, and the same token is then accepted.
  await client.post(`${role}/params`, { ...old, paramsValue: {} })
  expect((await apply()).data.errorCode).toBe('mod_update_preview_conflict')
  await client.post(`${role}/params`, old)
  expect((await apply()).data.data.roleResults).toMatchObject([{ completed: true }])
  const conflict = await client.post(`${role}/params`, old)
  expect(conflict.status).toBe(409)
  expect(conflict.data.data.enabledVersion).toBe('1.2.0')
})

test('a closed role counts as using a mod and waiting for its update, and a deleted one doesn’t', async () => {
  const modId = 'weather-glass'
  const figures = async () => {
    const asset = (await client.get(`/ai/mod/assets/detail?modId=${modId}`)).data.data
    const { items } = (await client.get(`/ai/mod/assets/roles?modId=${modId}`)).data.data
    const update = await client.post(`${role}/update/preview`, { modId, scope: 'all' })
    return [asset.installedRoleCount, items.length, update.data.data.affectedRoleCount]
  }
  await toggle(modId)
  const closed = { ...client.store.get(roles, 'mei-lantern')!, roleVisibility: 'private' as const }
  putRole(client.store, closed)
  // matteo-chef got 1.2.0 from toggle while mei-lantern has 1.1.0: two roles use the mod, one
  // waits. Without mei-lantern that leaves one and none.
  expect(await figures()).toEqual([2, 2, 1])
  await deleteRole(client.store, closed)
  expect(await figures()).toEqual([1, 1, 0])
})

test('the breakdown of a prompt tells what each mod took', async () => {
  const conversationId = 'seed-mei-lantern'
  const path = `/ai/character/conversation/promptDiagnostics?conversationId=${conversationId}`
  const report = buildPromptBreakdown({ serverReport: (await client.get(path)).data })
  const mods = report.items.find(({ key }) => key === 'mod')!
  expect(mods.details.map(({ modId }) => modId)).toEqual(['lantern-hours', 'weather-glass'])
  expect(mods.estimatedTokens).toBeGreaterThan(100)
})

test('what stands in the way of a mod is told', async () => {
  const { items } = await list('orrin-smith')
  // The switch is compared beside the state because a mod can be switched on and still be delisted
  // or suspended_by_admin.
  const told = (items as RoleMod[]).map((mod) => [
    mod.modId,
    mod.enabled,
    mod.persistState ?? mod.effectiveState,
  ])
  expect(told).toEqual([
    ['grand-bestiary', true, 'enabled'],
    ['endless-atlas', false, 'displaced'],
    ['last-almanac', true, 'delisted'],
    ['open-cipher', true, 'suspended_by_admin'],
  ])
})
