import { beforeEach, expect, test, vi } from 'vitest'
import { storage, tabStorage } from '@/platform/storage'
import {
  changeDraft,
  editRole,
  keepTyped,
  learnOfRole,
  refreshRole,
  roleDraft,
  startDraft,
  type RoleDraft,
} from './draft'
import { findLeftRole, isLeftOvertaken, openUnsent, settleUnsent } from './unsent'
import { requestOf } from './wizard/publish/request'

vi.mock('@/platform/storage', async (original) => {
  const real = await original<typeof import('@/platform/storage')>()
  const storage = real.memoryStorage()
  const storedText = (key: string) => real.storedText(key, storage)
  return { ...real, storage, storedText, tabStorage: real.memoryStorage() }
})
const held: { name: string }[] = []
const iris = { roleId: 'iris', roleName: 'Iris', roleDesc: 'Grows glass.', roleWelcome: 'Hello.' }
vi.stubGlobal('navigator', { locks: { query: () => Promise.resolve({ held }) } })

beforeEach(() => {
  for (const area of [storage, tabStorage]) area.keys().forEach(area.remove)
  held.length = 0
})

/** The same tab after a reload. */
async function reload() {
  vi.resetModules()
  return { ...(await import('./draft')), ...(await import('./unsent')) }
}

/** Another tab of the same browser. */
function openTab() {
  tabStorage.keys().forEach(tabStorage.remove)
  return reload()
}

test('an answer that was asked for another draft changes nothing', () => {
  startDraft({ roleName: 'Iris' })
  const { draftId } = roleDraft()
  startDraft({ roleName: 'Basil' })
  changeDraft({ characterRoleId: 'iris' }, draftId)
  expect(roleDraft()).toMatchObject({ roleName: 'Basil' })
  expect(roleDraft().characterRoleId).toBeUndefined()
})

test('a role of the service is read whatever form its lists have', () => {
  const talk = [{ roleType: 'ai', content: 'Hm.' }] as const
  editRole({ roleId: 7, roleTag: '[{"text":"Calm"}]', talkExample: [...talk], isR18: 1 })
  expect(roleDraft()).toMatchObject({
    characterRoleId: '7',
    roleTag: [{ text: 'Calm' }],
    talkExample: talk,
    isR18: true,
  })
})

test('two tabs make two roles, and each is found again with all that belongs to it', async () => {
  const first = await openTab()
  first.startDraft({ roleSex: 'women' })
  first.changeDraft({ worldbookIds: ['lights'], boundWorldbooks: [{ name: 'Lights' }] })
  first.keepTyped({ roleName: 'Iris' })
  const { draftId } = first.roleDraft()

  const second = await openTab()
  held.push({ name: `velmora open ${first.holdName(first.roleDraft())}` })
  second.startDraft()
  expect(await second.findLeftRole()).toBeUndefined()
  second.keepTyped({ roleName: 'Basil' })
  expect(first.roleDraft()).toMatchObject({ draftId, typed: { roleName: 'Iris' } })

  held.length = 0
  second.releaseLeftRole((await second.findLeftRole())!)
  const left = { draftId, roleSex: 'women', roleName: 'Iris', worldbookIds: ['lights'] }
  expect((await (await openTab()).findLeftRole())?.role).toMatchObject(left)
})

test('nobody is offered the role of another account, nor one that was only begun', async () => {
  storage.set('accountId', 'ann')
  startDraft({ roleSex: 'man', roleType: 'fantasy' })
  keepTyped({ roleVisibility: 'public' })
  expect(await findLeftRole()).toBeUndefined()
  keepTyped({ roleName: 'Iris' })
  storage.set('accountId', 'bob')
  expect(await findLeftRole()).toBeUndefined()
  storage.set('accountId', 'ann')
  expect((await findLeftRole())?.role).toMatchObject({ roleName: 'Iris' })
})

test('whose session ends while they type has it offered again, and whoever comes next has not', async () => {
  storage.set('accountId', 'ann')
  const tab = await openTab()
  tab.roleDraft()
  for (const accountId of ['', 'bob']) {
    storage.set('accountId', accountId)
    tab.keepTyped({ roleName: `Iris ${accountId}` })
  }
  expect(await (await openTab()).findLeftRole()).toBeUndefined()
  storage.set('accountId', 'ann')
  expect((await (await openTab()).findLeftRole())?.role).toMatchObject({ roleName: 'Iris bob' })

  storage.set('accountId', 'bob')
  expect(tab.ownDraft().typed).toBeUndefined()
})

test('two tabs that write the same text of a role keep both', async () => {
  const tabs = [await openTab(), await openTab()]
  for (const tab of tabs) {
    tab.editRole(iris)
    tab.openUnsent(tab.roleDraft())
  }
  for (const [index, tab] of tabs.entries()) tab.keepTyped({ roleDesc: `Version ${index}` })
  const texts = storage.keys().map((key) => (storage.get(key) as RoleDraft).roleDesc)
  expect(texts).toEqual(['Version 0', 'Version 1'])
})

test('what older versions kept is read: the role of all tabs, and the form of a new one', async () => {
  storage.set('roleData', { roleName: 'Iris', draftId: 'old' })
  storage.set('role_draft', { roleName: 'Basil', _draftMeta: { version: '1.0', savedAt: '2026' } })
  const tab = await openTab()
  expect(tab.roleDraft()).toMatchObject({ roleName: 'Iris', draftId: 'old' })
  expect((await tab.findLeftRole())?.role).toEqual({ roleName: 'Basil' })
})

test('an edit sends what its author changed, and what a world book page has stored isn’t that', () => {
  editRole({ ...iris, roleVisibility: 'public' })
  learnOfRole({ worldbookIds: ['lights'] })
  expect(requestOf(roleDraft())).toEqual({ characterRoleId: 'iris' })
  changeDraft({ roleDesc: 'Grows glass flowers.', roleName: 'Iris' })
  expect(requestOf(roleDraft())).toEqual({
    characterRoleId: 'iris',
    roleDesc: 'Grows glass flowers.',
  })
})

test('what nobody has decided about stays, though the same field is written again', async () => {
  editRole(iris)
  keepTyped({ roleName: 'Iris II' })
  const tab = await openTab()
  tab.editRole(iris)
  for (const roleName of ['Iris I', 'Iris III']) tab.keepTyped({ roleName })
  const texts = storage.keys().map((key) => (storage.get(key) as RoleDraft).roleName)
  expect(texts).toEqual(['Iris II', 'Iris III'])
})

test.each([
  ['a new role', () => startDraft({ roleName: 'Iris' })],
  ['a published one', () => editRole(iris)],
])('%s stays one draft, whatever is chosen after a reload', async (_, begin) => {
  begin()
  changeDraft({ roleBackground: 'first' })
  keepTyped({ roleSpeech: 'wren' })
  const { changeDraft: change, keepChosen, roleDraft, settleUnsent } = await reload()
  change({ roleBackground: 'second' })
  keepChosen({ roleSpeech: 'lark' })
  const kept = storage.keys().map((key) => storage.get(key))
  expect(kept).toMatchObject([{ roleBackground: 'second', roleSpeech: 'lark' }])
  settleUnsent({ ...roleDraft(), ...roleDraft().typed, characterRoleId: 'iris' })
  expect(storage.keys()).toEqual([])
})

test('an edit that was left is still there when the role is opened again', () => {
  editRole(iris)
  keepTyped({ roleDesc: 'Grows glass flowers.' })
  refreshRole(iris)
  editRole(iris)
  refreshRole({ ...iris, roleName: 'Iris II' })
  expect(roleDraft()).toMatchObject({ roleName: 'Iris II', roleDesc: 'Grows glass.' })
  expect(openUnsent(roleDraft())).toEqual({ roleDesc: 'Grows glass flowers.' })
})

test('a chosen voice keeps its name, be it left in the form or confirmed', () => {
  const wren = { ...iris, roleSpeech: 'wren', roleSpeechDesc: 'Wren' }
  const lark = { roleSpeech: 'lark', roleSpeechDesc: 'Lark' }
  editRole(wren)
  keepTyped(lark)
  expect(openUnsent(roleDraft())).toEqual(lark)
  changeDraft(lark)
  refreshRole(wren)
  expect(roleDraft()).toMatchObject(lark)
})

test('a text that was published elsewhere since isn’t replaced unasked', () => {
  editRole(iris)
  changeDraft({ roleDesc: 'Grows glass flowers.', roleName: 'Iris II' })
  refreshRole({ ...iris, roleDesc: 'Grows light.' })
  expect(roleDraft()).toMatchObject({ roleDesc: 'Grows light.', roleName: 'Iris II' })
  expect(openUnsent(roleDraft())).toMatchObject({ roleDesc: 'Grows glass flowers.' })
  expect(isLeftOvertaken(roleDraft())).toBe(true)
  refreshRole(iris)
  expect(isLeftOvertaken(roleDraft())).toBe(false)
})

test.each([
  ['rejected', 'private', 'public'],
  ['suggest_r18', 'private', 'public'],
  ['', 'private', undefined],
  ['passed', 'unlisted', undefined],
] as const)('a role that was %j and is %s goes out as %s', (reviewStatus, kept, sent) => {
  editRole({ ...iris, reviewStatus, roleVisibility: kept })
  expect(requestOf(roleDraft()).roleVisibility).toBe(sent)
})

test('who keeps to themselves what was rejected says so', () => {
  editRole({ ...iris, reviewStatus: 'rejected', roleVisibility: 'private' })
  changeDraft({ roleVisibility: 'private' })
  expect(requestOf(roleDraft()).roleVisibility).toBe('private')
})

test.each([
  ['was refused, and kept private elsewhere since,', 'rejected', '', undefined],
  ['was refused elsewhere', '', 'rejected', 'public'],
])('a role that %s goes out as its author wants it', (_, before, reviewStatus, sent) => {
  const roleVisibility = before ? 'private' : 'public'
  editRole({ ...iris, reviewStatus: before, roleVisibility })
  refreshRole({ ...iris, reviewStatus, roleVisibility: 'private' })
  expect(requestOf(roleDraft()).roleVisibility).toBe(sent)
})

test('a publication takes away what it held, and nothing that was typed since or in another tab', async () => {
  const tab = await openTab()
  tab.editRole(iris)
  tab.keepTyped({ roleWelcome: 'Come in.' })
  editRole(iris)
  changeDraft({ roleDesc: 'Sent.' })
  const sent = roleDraft()
  keepTyped({ roleName: 'Iris II' })
  expect(openUnsent(sent)).toEqual({
    roleWelcome: 'Come in.',
    roleDesc: 'Sent.',
    roleName: 'Iris II',
  })
  settleUnsent(sent)
  expect(openUnsent(sent)).toEqual({ roleWelcome: 'Come in.', roleName: 'Iris II' })
})
