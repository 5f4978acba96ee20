import { expect, test } from 'vitest'
import { memoryStorage } from '@/platform/storage'
import { hasValidDraftContent } from './draftContent'
import { createDraftManager } from './draftManager'

test('each account finds its own draft, and none sees another one', () => {
  const storage = memoryStorage({ accountId: 'ann' })
  const drafts = createDraftManager(storage)
  drafts.saveDraft('role_draft', { name: 'Iris' })

  storage.set('accountId', 'bob')
  expect(drafts.loadDraft('role_draft')).toBeUndefined()
  drafts.saveDraft('role_draft', { name: 'Basil' })

  storage.set('accountId', '')
  expect(drafts.loadDraft('role_draft')).toBeUndefined()

  storage.set('accountId', 'ann')
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
  storage.set('accountId', 'bob')
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Basil' })
})

test('whoever is signed out while they write still owns the draft', () => {
  const storage = memoryStorage({ accountId: 'ann' })
  const drafts = createDraftManager(storage)
  drafts.saveDraft('role_draft', { name: 'I' })
  storage.set('accountId', '')
  drafts.saveDraft('role_draft', { name: 'Iris' })
  storage.set('accountId', 'bob')
  expect(drafts.loadDraft('role_draft')).toBeUndefined()
  storage.set('accountId', 'ann')
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
})

test("a guest's draft is offered after signing in", () => {
  const storage = memoryStorage()
  const drafts = createDraftManager(storage)
  drafts.saveDraft('role_draft', { name: 'Iris' })
  storage.set('accountId', 'ann')
  expect(drafts.loadDraft('role_draft')).toMatchObject({ name: 'Iris' })
})

test('a draft of another format is removed', () => {
  const storage = memoryStorage({ role_draft: { name: 'x', _draftMeta: { version: '0.9' } } })
  expect(createDraftManager(storage).loadDraft('role_draft')).toBeUndefined()
  expect(storage.keys()).toEqual([])
})

test('a full storage is reported', () => {
  const full = {
    ...memoryStorage(),
    set: () => {
      throw new Error('full')
    },
  }
  expect(createDraftManager(full).saveDraft('role_draft', {})).toEqual({
    success: false,
    error: 'full',
  })
})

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
  expect(hasValidDraftContent(draft, initial)).toBe(holds)
})
