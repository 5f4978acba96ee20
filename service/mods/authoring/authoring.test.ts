/*
 * Follows mods through their author's hands: saved, submitted, published, priced, copied, imported
 * and carried to another account as a package. Most tests start with save or publish, which send a
 * small valid mod with whatever the test changes in it, and then read the outcome through the
 * endpoints or the store. The client acts for one account at a time, so a test that signs in as
 * somebody else has to come back before it goes on as the author. Versions matter throughout: a
 * save names the version it builds on, and a submission the one it publishes.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { AuthorMod } from '@/mods/client/authorMods'
import { storedContent, writeContent } from '@/mods/editor/contentCopy'
import { pricesSince, readSettings } from '@/mods/editor/market/settings'
import { accounts } from '../../frame/account'
import { openSession } from '../../frame/sessions'
import { appHeaders, testClient } from '../../testing/testClient'
import { mods } from '../mod'
import { modRights } from '../right'
import { resumeReleases } from './release'

const packages = '/ai/mod/author/package'

let client: ReturnType<typeof testClient>
// Every test begins as this member, who is the author of whatever it saves.
beforeEach(async () => {
  client = testClient()
  await client.signIn('member@example.com')
})

const read = async (modId: string) => (await client.get(`/ai/mod/detail?modId=${modId}`)).data.data
const derive = (parentModId: string) =>
  client.post('/ai/mod/derive', { parentModId, name: ' My own sky ' })

test('a copy of an open mod is a draft with its rules, and stays open', async () => {
  // The spaces around the name that derive sends are gone in the copy below.
  const { data } = (await derive('weather-glass')).data
  expect(data.attribution).toMatchObject({ parentName: 'Weather Glass' })
  const copy = await read(data.modId)
  expect(copy).toMatchObject({ name: 'My own sky', status: 0, version: '1.0.0' })
  expect(copy).toMatchObject({ hasOpenAncestor: true, implementationPublic: true })
  expect(JSON.parse(copy.sourceJson).card).toMatchObject({ title: 'The sky' })
  await client.signIn('other@example.com')
  // That the parent is open to everybody doesn't show the copy, which is still a draft, to others.
  expect((await client.get(`/ai/mod/detail?modId=${data.modId}`)).status).toBe(404)
})

test('the rules of a closed mod are its author’s', async () => {
  expect((await derive('grand-bestiary')).status).toBe(403)
  // The page of a closed mod can be read as usual, only without its rules.
  const closed = await read('grand-bestiary')
  expect(closed.name).toBeTruthy()
  expect(closed.sourceJson).toBeUndefined()
})

/**
 * All six plans carry the price, but only the one for a day is on sale.
 */
const plans = (price = 100) =>
  ['day', 'week', 'month', 'quarter', 'year', 'lifetime'].map((plan) => ({
    plan,
    enabled: plan === 'day',
    basePointPrice: price,
    discountPercent: 0,
  }))

/**
 * Has no id, as when an author has just added it: the service gives it one at the first save.
 */
const pace = { label: 'Pace', desc: '', type: 'number', min: 0, max: 9, default: 3 }

interface Sent {
  modId?: string
  expectedVersion?: string
  key?: string
  core?: object
  source?: object
  collaborationMode?: string
  commerceMode?: string
  price?: number
}

/**
 * Without a modId it creates a mod, otherwise it updates that one. A mod is closed and free unless
 * the test says otherwise, so a test that changes an open or a priced mod has to repeat its mode,
 * or the save asks to change that as well.
 */
async function save({ modId, expectedVersion, key = '', ...sent }: Sent = {}) {
  const { collaborationMode = 'closed', commerceMode = 'free', price } = sent
  // What a test gives as source comes last and replaces whole fields: its params take the place of
  // the usual one instead of joining it.
  const sourceJson = JSON.stringify({
    params: [pace],
    fromTomorrow: { kept: true },
    ...sent.source,
  })
  const body = {
    writeContractVersion: 'mod.author.save.v1',
    operation: modId ? 'update' : 'create',
    modId,
    expectedVersion,
    core: { name: 'Tide', description: 'Ebb', category: 'gameplay', sourceJson, ...sent.core },
    releaseSettings: { collaborationMode, tags: ['dice', 'no such tag'] },
    commerceSettings: { commerceMode, plans: plans(price) },
  }
  const header = { 'x-mod-attempt-key': key }
  const { status, data } = await client.post('/ai/mod/author/save', body, header)
  return { status, code: data.errorCode, ...data.data }
}

const submit = async (modId: string, expectedVersion: string) => {
  const writeContractVersion = 'mod.author.submit.v1'
  const body = { modId, expectedVersion, writeContractVersion }
  const { status, data } = await client.post('/ai/mod/submit', body)
  return { status, code: data.errorCode }
}

/** Saves a mod and has it published. */
async function publish(sent: Sent = {}) {
  // Only setTimeout is faked, so dates go on as usual. Whatever the service puts off stays put off
  // until a test advances the timers, which lets it look at a mod between a save and its release.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const { modId, candidateVersion } = await save(sent)
  await submit(modId, candidateVersion)
  return modId as string
}
// Tests that publish leave the timers faked, while others, such as the one that polls for a
// resumed release, need real ones.
afterEach(() => void vi.useRealTimers())

test('a mod is saved, repeated, changed and published', async () => {
  const first = await save({ key: 'save-1' })
  expect(first).toMatchObject({ status: 200, candidateVersion: '1.0.0', lastPublishedVersion: '' })
  // The same attempt key gets the first answer again, with the same modId, instead of a second
  // mod.
  expect(await save({ key: 'save-1' })).toEqual(first)
  const { modId } = first
  const second = await save({ modId, expectedVersion: '1.0.0', core: { name: 'Spring tide' } })
  expect(second).toMatchObject({ candidateVersion: '1.0.1', releaseChanged: true })
  // The mod is at 1.0.1 by now, so a save that still builds on 1.0.0 would overwrite a change that
  // its sender hasn't seen.
  const stale = await save({ modId, expectedVersion: '1.0.0' })
  expect(stale).toMatchObject({ status: 409, code: 'mod_author_save_version_conflict' })

  expect(await submit(modId, '1.0.1')).toMatchObject({ status: 200 })
  expect(await read(modId)).toMatchObject({ status: 2, lastPublishedVersion: '1.0.1' })
  // A version that is out can't be submitted again; a further release needs another save first.
  expect(await submit(modId, '1.0.1')).toMatchObject({ code: 'mod_release_immutable' })
})

test('what an older version left in review is published', async () => {
  const { modId } = await save()
  const left = { status: 'review', submittedAt: '2026-01-01T00:00:00Z' } as const
  // Written straight into the store, as no submission in this test leads to this state.
  // resumeReleases then has to find the mod by itself.
  client.store.put(mods, { ...client.store.get(mods, modId)!, ...left })
  resumeReleases(client.store)
  await expect.poll(() => read(modId)).toMatchObject({ status: 2 })
})

test('what is saved of a published mod waits for its release', async () => {
  const modId = await publish({ collaborationMode: 'open' })
  // Names the open mode again, because save would otherwise ask to close a published open mod and
  // be refused.
  const open = { modId, expectedVersion: '1.0.0', collaborationMode: 'open' }
  await save({ ...open, core: { name: 'Spring tide' } })
  expect(await read(modId)).toMatchObject({ name: 'Spring tide', version: '1.0.1', status: 2 })
  await client.signIn('other@example.com')
  // Until the release, others get the name and the version that were published last, while the
  // author already reads the new ones.
  expect(await read(modId)).toMatchObject({ name: 'Tide', version: '1.0.0' })
  await client.signIn('member@example.com')
  // Nobody submits this time: the release of a mod that is already published comes by itself once
  // the time is up.
  vi.advanceTimersByTime(16_000)
  expect(await read(modId)).toMatchObject({ lastPublishedVersion: '1.0.1' })
})

test('of a mod with long rules the last versions stay, and whoever had another one has the newest', async () => {
  // Rules of this length are what makes old versions drop out after a few releases.
  const card = { template: { html: 'a'.repeat(190_000) } }
  const modId = await publish({ source: { card } })
  const use = { roleId: 'matteo-chef', modId, enabledVersion: '1.0.0' }
  await client.post('/ai/role/mod/toggle', { ...use, enabled: true })
  // The later versions send this id along, so that the parameter stays the same one and only its
  // range changes.
  const [{ id }] = JSON.parse((await read(modId)).sourceJson).params
  await client.post('/ai/role/mod/params', { ...use, paramsValue: { [id]: 9 } })
  const hasUpdate = async () =>
    (await client.get(`/ai/mod/assets/detail?modId=${modId}`)).data.data.hasUpdate
  for (const nth of [0, 1, 2, 3]) {
    const source = { card: { ...card, title: `${nth}` }, params: [{ ...pace, id, max: 5 }] }
    await save({ modId, expectedVersion: `1.0.${nth}`, source })
    await submit(modId, `1.0.${nth + 1}`)
    // The role uses 1.0.0, which is still kept after 1.0.1 and 1.0.2. The release of 1.0.3 pushes
    // it out, the role gets the newest version instead, and no update is left to offer.
    expect(await hasUpdate()).toBe(nth < 2)
  }
  const { versions } = client.store.get(mods, modId)!
  expect(versions.map(({ version }) => version)).toEqual(['1.0.4', '1.0.3', '1.0.2'])
  const { items } = (await client.get(`/ai/role/mod/list?roleId=${use.roleId}`)).data.data
  const used = items.find((item: { modId: string }) => item.modId === modId)
  // The value 9 was allowed while the maximum was 9. The newest version allows 5 at most, so the
  // value is dropped.
  expect(used.paramsValue).toEqual({})
})

/** The editor as it opens: what it would send, and how it sends it. */
async function openEditor(modId: string) {
  const settings = async () =>
    (await client.get(`/ai/mod/author/marketplace?modId=${modId}`)).data.data
  const mod: AuthorMod = await read(modId)
  const content = storedContent(mod, readSettings(await settings(), !!mod.implementationPublic))
  return {
    content,
    settings,
    // Sends the version that was read when the editor opened, however late it saves. Of the
    // prices, pricesSince compares what the editor found at first with what it holds now, so that
    // an old editor doesn't bring back old prices.
    async save() {
      const { commerceSettings, ...sent } = writeContent(content)
      const target = { operation: 'update', modId, expectedVersion: mod.version }
      const { status, data } = await client.post('/ai/mod/author/save', {
        writeContractVersion: 'mod.author.save.v1',
        ...target,
        ...sent,
        commerceSettings: pricesSince(JSON.parse(content.saved).commerceSettings, commerceSettings),
      })
      return { status, ...data.data }
    },
  }
}

test('a mod that is saved as it was found stays the same version', async () => {
  for (const modId of ['members-lighthouse', 'members-gossip', 'stopping-train']) {
    const { save } = await openEditor(modId)
    // Reading a mod into the editor and writing it out again must lose and add nothing: any
    // difference would count as a change and bring a new version.
    expect(await save()).toMatchObject({ releaseChanged: false, commerceChanged: false })
  }
  const renamed = await openEditor('stopping-train')
  renamed.content.form.name = 'Night train'
  expect(await renamed.save()).toMatchObject({ candidateVersion: '1.0.2' })
})

test('an older tab leaves the prices alone that its author did not change there', async () => {
  const modId = await publish({ commerceMode: 'points' })
  // Both are opened before either saves, so each starts from the same prices.
  const [older, newer] = [await openEditor(modId), await openEditor(modId)]
  newer.content.settings.plans[0]!.basePointPrice = 150
  newer.content.settings.plans[1]!.enabled = true
  // New prices alone make no new version. The mod stays at 1.0.0, which is why the older editor
  // can still save after this.
  expect(await newer.save()).toMatchObject({ candidateVersion: '1.0.0', commerceChanged: true })

  older.content.form.name = 'Spring tide'
  // Far above what this author may ask, but the plan is switched off, and the save goes through.
  older.content.settings.plans[2]!.basePointPrice = 900
  expect(await older.save()).toMatchObject({ candidateVersion: '1.0.1' })
  const { commerceMode, plans: asked } = await older.settings()
  expect(commerceMode).toBe('points')
  // The first two plans are as the newer editor left them, though the older one still held 100 for
  // the first and had the second switched off. Only the third comes from the older one.
  expect(asked.slice(0, 3)).toMatchObject([
    { enabled: true, basePointPrice: 150 },
    { enabled: true, basePointPrice: 100 },
    { enabled: false, basePointPrice: 900 },
  ])
})

test('a parameter keeps its id, whatever is unknown stays, and faulty rules are refused', async () => {
  const { modId } = await save()
  const before = JSON.parse((await read(modId)).sourceJson)
  expect(before.fromTomorrow).toEqual({ kept: true })
  // Neither of them has an id or the old label. The first still gets the id of the parameter that
  // was there, so the values that users have set stay with it, and the second gets a new one.
  const params = [
    { ...pace, label: 'Speed' },
    { ...pace, label: 'Other' },
  ]
  await save({ modId, expectedVersion: '1.0.0', source: { params } })
  const after = JSON.parse((await read(modId)).sourceJson)
  expect(after.params[0]).toMatchObject({ id: before.params[0].id, label: 'Speed' })
  expect(after.params[1].id).not.toBe(before.params[0].id)
  // One letter more than the service takes for this field.
  const tooLong = { industryFields: { mainPrompt: 'x'.repeat(12_001) } }
  expect(await save({ source: tooLong })).toMatchObject({ status: 400 })
})

// The ceiling of this new author is 200 points: 201 is refused, and 200 itself is still allowed.
test.each<[string, Sent, object]>([
  ['a price above the author’s ceiling', { commerceMode: 'points', price: 201 }, { status: 400 }],
  ['a fair price', { commerceMode: 'points', price: 200 }, { status: 200 }],
  ['a picture of somebody else', { core: { avatarImageId: 77 } }, { status: 400 }],
])('%s', async (_, sent, answer) => {
  expect(await save(sent)).toMatchObject(answer)
})

test('an open mod that was published can’t be closed, and a copy of one neither', async () => {
  const modId = await publish({ collaborationMode: 'open' })
  const code = 'mod_author_save_open_collaboration_irreversible'
  // save asks for the closed mode by default, so this is an attempt to close the mod.
  expect(await save({ modId, expectedVersion: '1.0.0' })).toMatchObject({ code })
  const copy = (await derive('weather-glass')).data.data.modId
  // The copy is a draft that was never published. What keeps it open is the mod that it was made
  // from.
  expect(await save({ modId: copy, expectedVersion: '1.0.0' })).toMatchObject({ code })
})

test.each(['on', 'off'])('renters keep a mod that becomes free %s the market', async (place) => {
  const modId = await publish({ commerceMode: 'points' })
  if (place === 'off') await client.post('/ai/mod/unpublish', { modId })
  // About eleven and a half days ahead, so that these rights are in force all through the test.
  const expiresAt = new Date(Date.now() + 1e9).toISOString()
  const acquiredAt = new Date().toISOString()
  // With 21 renters there are too many rights for a save to make them permanent on the way, so it
  // asks for a job of its own.
  for (let index = 0; index < 21; index++)
    client.store.put(modRights, {
      accountId: `buyer-${index}`,
      modId,
      kind: 'points_timed',
      acquiredAt,
      expiresAt,
    })
  // Sent without a mode, which means free: this is the change that turns what was rented into
  // something to keep.
  const change = { modId, expectedVersion: '1.0.0' }
  expect(await save(change)).toMatchObject({ code: 'mod_permanentize_scope_too_large' })
  await client.post('/ai/mod/author/permanentize-job', change)
  // While the job is at work the same save is refused for another reason, and it goes through only
  // when the job is done.
  expect(await save(change)).toMatchObject({ code: 'mod_permanentize_transition_pending' })
  vi.advanceTimersByTime(7000)
  await vi.waitFor(async () =>
    expect(await save(change)).toMatchObject({ status: 200, commerceChanged: true }),
  )
  // A right without an end is a permanent one.
  expect(client.store.get(modRights, `buyer-7 ${modId}`)?.expiresAt).toBeUndefined()
})

async function importPreset(file: string) {
  const { accountId, accountToken } = await client.signIn('other@example.com')
  const { modId } = await save()
  const path = `/ai/character/mod/industryImport?modId=${modId}`
  const headers = { ...appHeaders(), accountId, accountToken }
  // The text goes out as it is, not as a value turned into JSON, so that a broken file can be sent
  // too.
  const answer = await client.app.request(path, { method: 'POST', headers, body: file })
  return (await answer.json()).data
}

test('rules of another tool are read, and what can’t be kept is named', async () => {
  const rain = { name: 'a'.repeat(100), content: 'By the litre.', keywords: ['b'.repeat(200)] }
  // One letter too long in the name and in the keyword: 101 and 201 letters, which the import cuts
  // to the 100 and 200 of the entry above.
  const longer = { ...rain, name: `${rain.name}a`, keywords: [`${rain.keywords}b`] }
  const file = { mainPrompt: 'Sell rain.', worldbook: [longer, { name: 'Empty' }], colour: 'blue' }
  const read = await importPreset(JSON.stringify(file))
  expect(read.draft.sourceJson.industryFields.mainPrompt).toBe('Sell rain.')
  expect(read.draft.worldBookEntries).toMatchObject([rain])
  // The entry at index 1 has a name but no content, so it is left out, and the warning tells where
  // it stood.
  expect(read.warnings).toMatchObject([{ path: '$.worldbook[1]' }])
  expect(read.unsupported).toMatchObject([{ path: '$.colour' }])
  // A file that can't be parsed gives an error with its reason and no draft at all, not half of
  // one.
  const broken = await importPreset('{"mainPrompt": ')
  expect(broken).toMatchObject({ errors: [{ reason: 'invalid_format_b_json' }] })
  expect(broken.draft).toBeUndefined()
})

test('a package takes a mod with its world book to another account', async () => {
  const modId = 'members-lighthouse'
  const target = { targetType: 'mod', targetId: modId }
  // Bound before the export, as the package takes the world book along as a snapshot.
  await client.post('/ai/character/worldbook/bind', { ...target, worldbookId: 'harbour-rules' })
  const exported = await client.get(`/ai/mod/author/package/export?modId=${modId}`)
  const { package: carried } = exported.data.data
  await client.signIn('other@example.com')
  const { fingerprint, review } = (await client.post(`${packages}/preview`, carried)).data.data
  expect(review).toMatchObject({ canApply: true, errorCount: 0 })
  // The fingerprint comes from the preview, so a package has to be previewed before it can be
  // applied.
  const applied = await client.post(`${packages}/apply`, { package: carried, fingerprint })
  const copy = await read(applied.data.data.modId)
  expect(copy).toMatchObject({ name: 'Lighthouse Watch', status: 0, version: '1.0.0' })
  expect(JSON.parse(copy.sourceJson).card).toEqual(carried.module.sourceJson.card)
  const lore = await client.get(
    `/ai/character/worldbook/entry/list?worldbookId=${applied.data.data.worldbookId}`,
  )
  expect(lore.data.list).toHaveLength(carried.module.worldbookSnapshot.entries.length)
  const changed = { ...carried, packageVersion: 3 }
  const refused = await client.post(`${packages}/preview`, changed)
  expect(refused.data.errorCode).toBe('mod_package_v2_unsupported_version')
})

test('a package of a mod whose first author has left can still be used, and stays open', async () => {
  const parentModId = await publish({ collaborationMode: 'open' })
  // Remembered here because the client is about to act for others, and the account has to be found
  // again to be deleted.
  const author = client.store.get(mods, parentModId)!.accountId!
  await client.signIn('other@example.com')
  const { modId } = (await derive(parentModId)).data.data
  const sent = (await client.get(`${packages}/export?modId=${modId}`)).data.data
  // Back to the first author with a new session, only to delete the account once the package has
  // been exported.
  client.use(author, openSession(client.store, author))
  await client.post('/ai/character/deleteAccount', {})
  await client.signIn('third@example.com')
  const { fingerprint } = (await client.post(`${packages}/preview`, sent.package)).data.data
  const applied = await client.post(`${packages}/apply`, { ...sent, fingerprint })
  // The copy is still bound to be open, although the author at the beginning of the line is gone.
  expect(await read(applied.data.data.modId)).toMatchObject({ hasOpenAncestor: true })
})

test('a package from before brings no longer texts than the editors take', async () => {
  const { data } = await client.get(`${packages}/export?modId=members-lighthouse`)
  // The package is changed after its export, and the preview below makes the fingerprint from the
  // changed one.
  const { module } = data.data.package
  const [long, longer] = ['a'.repeat(5000), 'b'.repeat(12_000)]
  const options = [long, longer]
  const param = { id: 'a', label: long, type: 'enum', options, default: longer }
  const field = { label: long, type: 'text', rule: longer }
  module.sourceJson.card = { enabled: true, title: long, fields: [field] }
  module.sourceJson.params = [param]
  const entry = { name: long, content: long, keywords: Array(2000).fill(longer.slice(0, 201)) }
  module.worldbookSnapshot = { name: long, entries: [entry] }
  const { fingerprint } = (await client.post(`${packages}/preview`, data.data.package)).data.data
  const sent = { package: data.data.package, fingerprint }
  const { modId, worldbookId } = (await client.post(`${packages}/apply`, sent)).data.data
  const { card, params } = JSON.parse((await read(modId)).sourceJson)
  const [short, other] = ['a'.repeat(32), 'b'.repeat(32)]
  expect(card.fields).toEqual([{ label: short, type: 'text', rule: 'b'.repeat(200) }])
  // The options are cut to 32 letters, and the default in the same way. Otherwise it would no
  // longer match its own option.
  expect(params).toEqual([{ ...param, label: short, options: [short, other], default: other }])
  const lore = await client.get(`/ai/character/worldbook/entry/list?worldbookId=${worldbookId}`)
  const [{ name, content, keywords }] = lore.data.list
  const lengths = [name, content, keywords, keywords[0]].map(({ length }) => length)
  // The name is cut to 100 letters and the content to 2000. Of 2000 keywords 1000 are left, and
  // each loses the last of its 201 letters.
  expect(lengths).toEqual([100, 2000, 1000, 200])
})

test('settings saved alone leave the rules as they are, and keep to what a save may do', async () => {
  const modId = await publish({ collaborationMode: 'open' })
  const before = await read(modId)
  const path = '/ai/mod/author/marketplace'
  const settings = { modId, collaborationMode: 'open', commerceMode: 'free', plans: plans() }
  const saved = await client.call('PUT', path, { ...settings, tags: ['horror'] })
  expect(saved.data.data).toMatchObject({ collaborationMode: 'open', tags: ['horror'] })
  // Compared as text, so that not even the order of the fields may change.
  expect((await read(modId)).sourceJson).toBe(before.sourceJson)
  const closed = { ...settings, collaborationMode: 'closed', tags: [] }
  // The way round by the settings is shut as well: a published open mod can't be closed here
  // either.
  expect((await client.call('PUT', path, closed)).status).toBe(422)
})

test('a price that stands may stay when the ceiling of its author falls', async () => {
  const modId = await publish({ commerceMode: 'points' })
  const path = '/ai/mod/author/marketplace'
  const mod = client.store.get(mods, modId)!
  // Put into the store past all checks, since no save would take a price so far above the ceiling.
  const dear = mod.plans!.map((plan) => ({ ...plan, enabled: true, basePointPrice: 9000 }))
  client.store.put(mods, { ...mod, plans: dear })
  const settings = { modId, collaborationMode: 'closed', commerceMode: 'points', tags: [] }
  const ask = async (price: number) => {
    const asked = dear.map((plan) => ({ ...plan, basePointPrice: price }))
    return (await client.call('PUT', path, { ...settings, plans: asked })).status
  }
  // The order of the calls matters. 9001 is more than what stands and is refused, 9000 is what
  // stands and may stay, and 8000 is less and is taken. After that 8000 is what stands, so that
  // 9000 is now a rise and is refused.
  expect([await ask(9001), await ask(9000), await ask(8000), await ask(9000)]).toEqual([
    400, 200, 200, 400,
  ])
})

test('each purchase brings an author closer to higher prices, and each buyer once', async () => {
  const modId = await publish({ commerceMode: 'points' })
  await client.signIn('reader@example.com')
  // Two different keys, so that the second order is a purchase of its own and not a repeat of the
  // first.
  for (const key of ['first', 'second']) {
    const quote = (await client.get(`/ai/mod/market/quote?modId=${modId}&plan=day`)).data.data
    const order = { ...quote, expectedFinalPointPrice: quote.finalPointPrice }
    await client.post('/ai/mod/market/purchase', order, { 'idempotency-key': key })
  }
  const { accountId } = await client.signIn('member@example.com')
  const author = client.store.get(accounts, accountId)!
  client.store.put(accounts, { ...author, createTime: '2026-01-01T00:00:00.000Z' })
  // Both purchases count as sales, but they come from one buyer.
  const { conditions } = (await client.get('/ai/mod/author/tier')).data.data
  expect(conditions.slice(0, 2)).toMatchObject([
    { key: 'paid_sales', current: 2 },
    { key: 'distinct_paid_buyers', current: 1 },
  ])
})

test('others get a mod that its author gives away', async () => {
  // Free by default, even though the plan for a day is sent as enabled.
  const modId = await publish()
  await client.signIn('other@example.com')
  expect((await client.post('/ai/mod/market/claim-free', { modId })).status).toBe(200)
})
