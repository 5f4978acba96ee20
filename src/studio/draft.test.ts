import { beforeEach, expect, test, vi } from 'vitest'
import { storage } from '@/platform/storage'
import { draftManager } from '@/ui/drafts/draftManager'
import { changeDraft, editRole, roleDraft, startDraft } from './draft'

vi.mock('@/platform/storage', async (original) => {
  const real = await original<typeof import('@/platform/storage')>()
  return { ...real, storage: real.memoryStorage(), onStoredElsewhere() {} }
})
beforeEach(() => storage.keys().forEach(storage.remove))

test('an answer that was asked for another draft changes nothing', () => {
  startDraft({ roleName: 'Iris' })
  const { draftId } = roleDraft()
  startDraft({ roleName: 'Basil' })
  changeDraft({ characterRoleId: 'iris' }, draftId)
  expect(roleDraft()).toEqual({ roleName: 'Basil', draftId: expect.any(String) })
  expect(storage.get('roleData')).toEqual(roleDraft())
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

test('what is typed outlives the draft until the service has the role, and follows later steps', () => {
  startDraft()
  draftManager.saveDraft('role_draft', { roleName: 'Iris', roleVisibility: '' })
  changeDraft({ roleVisibility: 'public', roleSpeech: 'preset-iris' })
  startDraft()
  expect(storage.get('role_draft')).toMatchObject({ roleName: 'Iris', roleVisibility: 'public' })
  changeDraft({ characterRoleId: 'iris' })
  expect(storage.get('role_draft')).toBeUndefined()
  expect(storage.get('role_draft:iris')).toMatchObject({ roleName: 'Iris' })
})
