/*
 * Runs the form helper in a real browser against real storage, with visits to the same form
 * following one another. Each visit opens a form under one draft key, types, lets a record arrive
 * or sends, and leaves; the next visit shows through its form and its dialog what was kept.
 * Dialogs are answered from outside by `answerDialog`, and a `nextTick` after that lets the form
 * take the answer in.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, nextTick, reactive, ref } from 'vue'
import { t } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import { storage } from '@/platform/storage'
import { answerDialog, shownDialog } from '../dialogs/dialog'
import { useUnsavedForm } from './useUnsavedForm'

// Drafts outlive a test as they do a page: one left over would raise a question in the next.
beforeEach(() => {
  localStorage.clear()
  sessionStorage.clear()
})

const nobody = { name: '', bio: '' }

/**
 * Opens a form whose service has `record`, and hands back what a user or the service can do to it.
 */
async function openForm(record = nobody) {
  const form = reactive({ ...record })
  const saved = ref(record)
  let unsaved!: ReturnType<typeof useUnsavedForm>
  const Form = defineComponent(() => {
    unsaved = useUnsavedForm('profile_draft', form, () => saved.value)
    return () => null
  })
  const page = { query: {}, visible: true }
  const screen = await render(Form, { global: { provide: { [pageKey as symbol]: page } } })
  // The offer waits for a `nextTick` of its own, so a question can't be expected before this one.
  await nextTick()
  return {
    form,
    send: () => unsaved.send(),
    reset: () => unsaved.resetDraftForm(),
    async leave() {
      await screen.unmount()
      // Of two drafts the newer one comes first, and their times are in milliseconds.
      await new Promise((resolve) => setTimeout(resolve, 2))
    },
    async type(change: Partial<typeof nobody>) {
      Object.assign(form, change)
      await nextTick()
    },
    /** The service's record arrives and fills in what nobody has touched. */
    async arrive(record: typeof nobody) {
      for (const field of ['name', 'bio'] as const)
        if (form[field] === saved.value[field]) form[field] = record[field]
      // Only after the loop: a field counts as untouched while it equals the record before this
      // one.
      saved.value = record
      await nextTick()
    },
  }
}

test('only what was typed comes back, before the record or after it', async () => {
  const first = await openForm()
  await first.arrive({ name: 'Ann', bio: 'Old' })
  expect(storage.keys()).toEqual([])
  await first.type({ bio: 'I write' })
  await first.leave()

  const early = await openForm()
  answerDialog('confirmed')
  await nextTick()
  await early.arrive({ name: 'Anna', bio: 'Old' })
  expect(early.form).toEqual({ name: 'Anna', bio: 'I write' })
  await early.leave()

  const late = await openForm()
  await late.arrive({ name: 'Anna', bio: 'Old' })
  answerDialog('confirmed')
  await nextTick()
  expect(late.form).toEqual({ name: 'Anna', bio: 'I write' })
  late.send()()
  await late.leave()

  await openForm()
  expect(shownDialog()).toBeUndefined()
})

test.each([
  { answer: 'cancelled', later: [{ name: 'Ann', bio: '' }] },
  {
    answer: 'dismissed',
    later: [
      { name: 'Ann', bio: '' },
      { name: '', bio: 'I write' },
    ],
  },
] as const)('$answer, and something else was typed meanwhile', async ({ answer, later }) => {
  const first = await openForm()
  await first.type({ bio: 'I write' })
  await first.leave()

  const second = await openForm()
  await second.type({ name: 'Ann' })
  answerDialog(answer)
  await nextTick()
  await second.leave()
  for (const left of later) {
    const next = await openForm()
    answerDialog('confirmed')
    await nextTick()
    expect(next.form).toEqual(left)
    next.send()()
    await next.leave()
  }
  await openForm()
  expect(shownDialog()).toBeUndefined()
})

// The draft holds only `bio`, with "Old" as what the service had. So the changed name doesn't
// matter, and just "New" makes the draft an older one.
test.each([
  { published: 'Old', question: 'create.loadDraftConfirm' },
  { published: 'New', question: 'create.olderDraftConfirm' },
] as const)(
  'the question tells whether $published was published',
  async ({ published, question }) => {
    const first = await openForm({ name: 'Ann', bio: 'Old' })
    await first.type({ bio: 'I write' })
    await first.leave()
    const second = await openForm({ name: 'Anna', bio: published })
    expect(shownDialog()?.content).toBe(t(question))
    answerDialog('confirmed')
    await nextTick()
    expect(second.form).toEqual({ name: 'Anna', bio: 'I write' })
    await second.leave()
    // Whoever has chosen the older text knows of the newer one.
    await openForm({ name: 'Anna', bio: published })
    expect(shownDialog()?.content).toBe(t('create.loadDraftConfirm'))
  },
)

test('what is typed while the form is on its way stays, and nothing else', async () => {
  const first = await openForm()
  await first.type({ name: 'Ann', bio: 'I write' })
  const arrived = first.send()
  await first.type({ bio: 'I write novels' })
  arrived()
  await first.leave()
  const second = await openForm()
  answerDialog('confirmed')
  await nextTick()
  expect(second.form).toEqual({ name: '', bio: 'I write novels' })
  second.send()()
  await second.leave()
})

test('who resets the form finds it as the service has it, and nothing is kept', async () => {
  const { form, type, reset, leave } = await openForm()
  await type({ name: 'Ann' })
  // Not awaited yet, since it ends only once the dialog has its answer.
  const done = reset()
  answerDialog('confirmed')
  await done
  expect(form).toEqual(nobody)
  await leave()
  await openForm()
  expect(shownDialog()).toBeUndefined()
})

test('a burst of changes is written once, 800 ms after the last, and at once before a reload', async () => {
  // Only these two are faked: `nextTick` runs on promises and goes on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const { type, leave } = await openForm()
  const write = vi.spyOn(storage, 'set')
  for (const name of ['I', 'Ir', 'Iri', 'Iris']) {
    await type({ name })
    // One short of 800, so each change has to start the wait afresh: 4 times 799 ms pass without a
    // write.
    vi.advanceTimersByTime(799)
  }
  expect(write).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(write).toHaveBeenCalledTimes(1)
  await type({ name: 'Iris, a gardener' })
  window.dispatchEvent(new Event('pagehide'))
  expect(storage.get('profile_draft')).toMatchObject({ name: 'Iris, a gardener' })
  write.mockRestore()
  // Before `leave`, whose own timeout would never end on a faked clock.
  vi.useRealTimers()
  await leave()
})
