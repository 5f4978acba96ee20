import { expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { answerDialog } from '@/ui/dialogs/dialog'
import { unbindWorldbook } from '@/worldbooks'
import { editRole, refreshRole } from '../../draft'
import { useRoleWorldbook } from './useRoleWorldbook'

vi.mock('@/platform/storage', async (original) => {
  const real = await original<typeof import('@/platform/storage')>()
  return { ...real, storage: real.memoryStorage(), tabStorage: real.memoryStorage() }
})
vi.mock('@/worldbooks', () => ({
  loadBoundWorldbook: () => Promise.reject(new Error('offline')),
  unbindWorldbook: vi.fn(() => ({ ok: true })),
}))

test('only the world book that was asked about is removed, and none that was chosen elsewhere since', async () => {
  const withBook = (worldbookId: string) => ({
    characterRoleId: 'iris',
    worldbookIds: [worldbookId],
    boundWorldbooks: [{ worldbookId }],
  })
  editRole(withBook('harbour'))
  const { remove } = effectScope().run(useRoleWorldbook)!
  const removed = remove()
  refreshRole(withBook('mountains'))
  answerDialog('confirmed')
  await removed
  expect(unbindWorldbook).toHaveBeenCalledExactlyOnceWith('harbour', expect.anything())
})
