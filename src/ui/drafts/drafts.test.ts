/*
 * Checks the draft manager with in-memory storages: one stands for the device and is shared by the
 * tabs of a test, while a tab's own storage holds its copies and its id. Who is signed in is just
 * the accountId on the device, so a test can change accounts under an open tab. What a manager has
 * read or written so far decides where it saves and what it may remove, so the order of loads,
 * saves and clears matters. The table at the end calls the comparison of fields directly.
 */
import { expect, test, vi } from 'vitest'
import { memoryStorage, type KeyValueStorage } from '@/platform/storage'
import { fieldsOf } from './draft'
import { isFieldValueChanged } from './draftContent'
import { createDraftManager } from './draftManager'

/** The drafts as a newly opened tab finds them. */
function device(accountId = '') {
  // The manager reads the current account from this accountId. An empty one stands for a guest.
  const storage = memoryStorage({ accountId })
  // The same name gives the same storage but a new manager: as after a reload, the tab's id and
  // copies are there while the map of opened keys is empty. Without a name, a tab gets a new
  // storage.
  const tabs: Record<string, KeyValueStorage> = {}
  return {
    storage,
    /** One that was named before is loaded anew. */
    openTab: (tab?: string) =>
      createDraftManager(storage, tab ? (tabs[tab] ??= memoryStorage()) : undefined),
    // Changes the account and no more. A guest's drafts are handed over by giveGuestDraftsTo,
    // which a test calls itself.
    signIn: (id: string) => storage.set('accountId', id),
    signOut: () => storage.set('accountId', ''),
  }
}

test('each account finds its own draft, and none sees another one', () => {
  const { openTab, signIn, signOut } = device('ann')
  const drafts = openTab()
  drafts.saveDraft('role_draft', { name: 'Iris' })

  signIn('bob')
  expect(drafts.loadDraft('role_draft')).toBeUndefined()
  // The load above found nothing for Bob, so the state at role_draft is unknown to this tab. His
  // draft goes to role_draft# with a random ending, and Ann's stays.
  drafts.saveDraft('role_draft', { name: 'Basil' })

  signOut()
  expect(drafts.loadDraft('role_draft')).toBeUndefined()

  signIn('ann')
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
  drafts.clearDraft('role_draft')
  signIn('bob')
  // Found by its prefix role_draft#, though the place without an ending is empty by now.
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Basil' })
})

test('whose session ends while they write still owns what they write, also when another has come', () => {
  const { openTab, signIn, signOut } = device('ann')
  const drafts = openTab()
  // Needed although it finds nothing: it notes Ann as the owner of the form. The saves below take
  // that account before the current one, which is empty first and then Bob.
  expect(drafts.loadDraft('role_draft')).toBeUndefined()
  signOut()
  drafts.saveDraft('role_draft', { name: 'Iris' })
  signIn('bob')
  drafts.saveDraft('role_draft', { name: 'Iris, a gardener' })
  expect(openTab().loadDraft('role_draft')).toBeUndefined()
  signIn('ann')
  expect(openTab().loadDraft('role_draft')).toMatchObject({ name: 'Iris, a gardener' })
})

test("a guest's draft goes to whoever signs in next, and to nobody after them", () => {
  const { openTab, signIn } = device()
  const drafts = openTab()
  drafts.saveDraft('role_draft', { name: 'Iris' })
  signIn('ann')
  drafts.giveGuestDraftsTo('ann')
  // The tab opened this key as a guest. An empty account gives way to the current one, so this
  // save is Ann's.
  drafts.saveDraft('role_draft', { name: 'Iris, a gardener' })
  signIn('bob')
  expect(openTab().loadDraft('role_draft')).toBeUndefined()
  signIn('ann')
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Iris, a gardener' })
  drafts.clearDraft('role_draft')
  expect(drafts.loadDraft('role_draft')).toBeUndefined()
})

test('two tabs keep what each of them has typed, until each has sent it', () => {
  const { openTab } = device('ann')
  const [full, empty] = [openTab(), openTab()]
  for (const tab of [full, empty]) tab.loadDraft('role_draft')
  full.saveDraft('role_draft', { name: 'Iris', bio: 'Grows roses' })
  // This tab loaded the key before anything stood there and knows no state of it, so clearing
  // removes nothing of the other tab's.
  empty.clearDraft('role_draft')
  // For the same reason this draft gets a place of its own. The next save of the full tab still
  // goes to role_draft, whose state that tab wrote itself.
  empty.saveDraft('role_draft', { name: 'B' })
  full.saveDraft('role_draft', { name: 'Iris', bio: 'Grows tall roses' })
  empty.saveDraft('role_draft', { name: 'Basil' })
  empty.clearDraft('role_draft')
  const later = openTab()
  expect(later.loadDraft('role_draft')).toMatchObject({ bio: 'Grows tall roses' })
  later.clearDraft('role_draft')
  expect(later.loadDraft('role_draft')).toBeUndefined()
})

test('a reload finds what was typed in the same tab, and a new tab the newest', () => {
  const { openTab } = device('ann')
  const tabs = ['first', 'second']
  const drafts = tabs.map((tab) => openTab(tab))
  for (const tab of drafts) tab.loadDraft('mod_draft')
  for (const [index, tab] of drafts.entries()) tab.saveDraft('mod_draft', { name: tabs[index] })
  expect(tabs.map((tab) => openTab(tab).loadDraft<{ name: string }>('mod_draft')?.name)).toEqual(
    tabs,
  )
  // This manager hasn't opened the key yet, so clearDraft loads it first, to learn the place and
  // the states it may remove.
  openTab('first').clearDraft('mod_draft')
  expect(openTab().loadDraft('mod_draft')).toMatchObject({ name: 'second' })
})

test('what another tab refuses is offered again where it was written, and where it was taken up', () => {
  const { openTab } = device('ann')
  openTab('writer').saveDraft('role_draft', { name: 'Iris' })
  const reader = openTab('reader')
  // The fields equal what the device has, so its draft isn't written anew under this tab's id. The
  // reader only puts a copy of it into its own storage, which is what it finds below.
  reader.saveDraft('role_draft', fieldsOf(reader.loadDraft('role_draft')))
  const other = openTab()
  other.loadDraft('role_draft')
  // Reaches the device and this tab's own storage, but not the copies of writer and reader.
  other.clearDraft('role_draft')
  expect(openTab().loadDraft('role_draft')).toBeUndefined()
  for (const tab of ['writer', 'reader']) {
    expect(openTab(tab).loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
    openTab(tab).clearDraft('role_draft')
    expect(openTab(tab).loadDraft('role_draft')).toBeUndefined()
  }
})

test('a tab that slept while people came and went gives a guest’s draft to the first of them', () => {
  const { openTab, signIn } = device()
  openTab('sleeping').saveDraft('role_draft', { name: 'Iris' })
  // Without fake timers this sets Date alone. A sign-in counts as the next one only if its time is
  // later than savedAt, so two equal timestamps would leave the draft without an owner.
  vi.setSystemTime(Date.now() + 1000)
  const other = openTab()
  for (const id of ['ann', 'bob']) {
    signIn(id)
    other.giveGuestDraftsTo(id)
    other.clearDraft('role_draft')
    vi.setSystemTime(Date.now() + 1000)
  }
  // The copy in this tab still has no account. Its owner is looked up in the sign-ins kept on the
  // device: the first after savedAt was Ann's, so Bob gets nothing.
  expect(openTab('sleeping').loadDraft('role_draft')).toBeUndefined()
  signIn('ann')
  expect(openTab('sleeping').loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
  vi.useRealTimers()
})

test('a draft that was put aside is there after the next one', () => {
  const { openTab } = device('ann')
  openTab().saveDraft('role_draft', { name: 'Iris' })
  const drafts = openTab()
  drafts.loadDraft('role_draft')
  // Forgets the state that the load has noted. Otherwise the place would count as free to write,
  // and Basil would replace Iris.
  drafts.putAside('role_draft')
  drafts.saveDraft('role_draft', { name: 'Basil' })
  drafts.clearDraft('role_draft')
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
})

test('what an earlier version of the app put away for an absent account is found', () => {
  const _draftMeta = { version: '1.0', savedAt: '2026-01-01', accountId: 'ann' }
  // The load looks for the key followed by an underscore and the account as well, here
  // role_draft_ann.
  const stored = { accountId: 'ann', role_draft_ann: { name: 'Iris', _draftMeta } }
  const drafts = createDraftManager(memoryStorage(stored))
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
})

test('a draft of another format is removed', () => {
  const storage = memoryStorage({ role_draft: { name: 'x', _draftMeta: { version: '0.9' } } })
  expect(createDraftManager(storage).loadDraft('role_draft')).toBeUndefined()
  // The tab's id is no exception here: it is written to the tab's storage and not to the device.
  expect(storage.keys()).toEqual([])
})

test('a full device is reported, and the draft lasts as long as its tab', () => {
  const { storage, openTab } = device('ann')
  openTab('a').saveDraft('role_draft', { name: 'I' })
  // From here on each write to the device fails, while reading, removing and the tab's own storage
  // still work.
  storage.set = () => {
    throw new Error('full')
  }
  const failed = { success: false, error: 'full' }
  const drafts = openTab('a')
  drafts.loadDraft('role_draft')
  expect(drafts.saveDraft('role_draft', { name: 'Iris' })).toEqual(failed)
  expect(openTab().loadDraft('role_draft')).toMatchObject({ name: 'I' })
  expect(openTab('a').loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
  // The two copies differ, 'Iris' in the tab and 'I' on the device. Both go, as the older one
  // bears this tab's id. Otherwise the next tab would be offered 'I' again.
  openTab('a').clearDraft('role_draft')
  expect(openTab().loadDraft('role_draft')).toBeUndefined()
})

/**
 * Texts are compared without the spaces around them, other values by type too: '18' differs from
 * 18. An emptied list holds nothing, so it doesn't count, though the initial one had a tag.
 */
const initial = { name: '', tags: ['a'], age: 18, look: {}, nsfw: false }
test.each([
  [{ name: '  ', tags: ['a'], age: 18, look: {}, nsfw: false }, false],
  [{ name: 'Iris' }, true],
  [{ tags: [] }, false],
  [{ tags: ['b'] }, true],
  [{ age: '18' }, true],
  [{ look: { hair: 'red' } }, true],
  [{ nsfw: true }, true],
  [{ unknown: {} }, false],
])('%j holds something: %s', (draft, holds) => {
  // The wider type allows names that the initial form lacks. Such a field is compared with
  // undefined, and an empty object then counts as unchanged.
  const before: Record<string, unknown> = initial
  const fields = Object.entries(draft)
  expect(fields.some(([name, value]) => isFieldValueChanged(value, before[name]))).toBe(holds)
})
