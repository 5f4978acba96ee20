/*
 * Mounts a form without any fields in a real browser and follows its draft through autosave,
 * leaving and the question on reopening. The device's real storage is used, so it is emptied
 * before each test, and the timers are moved by hand.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, ref } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import { storage } from '@/platform/storage'
import { answerDialog, shownDialog } from '../dialog'
import { useDraft } from './useDraft'

beforeEach(() => {
  // Just these two are faked, so that promises and rendering go on by themselves while the pauses
  // are skipped.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  localStorage.clear()
})
afterEach(() => void vi.useRealTimers())

async function openForm({ isEdit = false } = {}) {
  const formData = ref({ name: '', tags: [] as string[] })
  let draft!: ReturnType<typeof useDraft>
  const Form = defineComponent(() => {
    draft = useDraft({
      draftKey: () => 'role_draft',
      formData,
      isEdit: () => isEdit,
      getInitialFormData: () => ({ name: '', tags: [] }),
    })
    return () => null
  })
  const page = { query: {}, visible: true }
  const screen = await render(Form, { global: { provide: { [pageKey as symbol]: page } } })
  // Changes count only once the form has settled, 500 ms after loading. An earlier one would not
  // be saved.
  await vi.advanceTimersByTimeAsync(500)
  return { formData, draft, leave: () => screen.unmount() }
}

const stored = () => storage.get('role_draft') as { name: string } | undefined

test('a burst of changes is written once, 800 ms after the last', async () => {
  const { formData } = await openForm()
  const write = vi.spyOn(storage, 'set')
  for (const name of ['I', 'Ir', 'Iri', 'Iris']) {
    formData.value.name = name
    // One millisecond short of the pause, and the next change starts it anew. After four rounds
    // nothing is written yet.
    await vi.advanceTimersByTimeAsync(799)
  }
  expect(write).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(write).toHaveBeenCalledTimes(1)
  expect(stored()?.name).toBe('Iris')
  write.mockRestore()
})

test('a reload loses nothing that is still pending', async () => {
  const { formData } = await openForm()
  formData.value.name = 'Iris'
  await vi.advanceTimersByTimeAsync(10)
  window.dispatchEvent(new Event('pagehide'))
  // No timer was moved since the event, so the write has to happen within it. A page that goes
  // away gives no later chance.
  expect(stored()?.name).toBe('Iris')
})

test('leaving writes what is still pending, submitting takes it back', async () => {
  const first = await openForm()
  first.formData.value.name = 'Iris'
  await vi.advanceTimersByTimeAsync(10)
  await first.leave()
  expect(stored()?.name).toBe('Iris')
  // Otherwise the second form would open with a question about this draft.
  storage.remove('role_draft')

  const second = await openForm()
  second.formData.value.name = 'Basil'
  await vi.advanceTimersByTimeAsync(10)
  // Drops the waiting save before the page goes. Leaving would write it otherwise, as the first
  // half shows.
  second.draft.clearDraftOnSuccess()
  await second.leave()
  expect(stored()).toBeUndefined()
})

test.each([
  { answer: 'confirmed', name: 'Iris', kept: true },
  { answer: 'cancelled', name: '', kept: false },
  { answer: 'dismissed', name: '', kept: true },
] as const)('a draft that is offered and $answer', async ({ answer, name, kept }) => {
  const first = await openForm()
  first.formData.value.name = 'Iris'
  await vi.advanceTimersByTimeAsync(800)
  await first.leave()

  const second = await openForm()
  expect(shownDialog()).toBeDefined()
  answerDialog(answer)
  // The settling time starts after the answer, so the 500 ms in openForm didn't cover it.
  await vi.advanceTimersByTimeAsync(500)
  expect(second.formData.value.name).toBe(name)
  expect(stored() !== undefined).toBe(kept)
  await second.leave()
  // Leaving has a clean-up of its own, which must not take a draft that was merely dismissed.
  expect(stored() !== undefined).toBe(kept)
})

test('a form that edits something existing neither keeps nor touches a draft', async () => {
  storage.set('role_draft', { name: 'Iris', _draftMeta: { version: '1.0' } })
  const { formData, leave } = await openForm({ isEdit: true })
  expect(shownDialog()).toBeUndefined()
  formData.value.name = 'Basil'
  // Long enough for an autosave, had one been started.
  await vi.advanceTimersByTimeAsync(800)
  await leave()
  expect(stored()?.name).toBe('Iris')
})
