/*
 * Drives `useAiTexts` with a mocked `http.get` and fake timers. `ask` starts one generation in an
 * effect scope that stands for the page and hands back the means to answer or end it. The tests
 * then follow the loading overlay and the form through a slow answer, a hidden page and a stopped
 * scope.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { effectScope, nextTick, reactive, ref } from 'vue'
import { http, type CallOptions } from '@/api/http'
import { loadingManager, shownLoading } from '@/ui/dialogs/loading'
import { shownToast } from '@/ui/dialogs/toast'
import { formOf } from './roleForm'
import { useAiTexts } from './useAiTexts'

vi.mock('@/api/http', () => ({ http: { get: vi.fn() } }))
const entry = reactive({ visible: true })
// The factory reads `entry` only when `usePage` is called, so it may be hoisted above the line
// that creates it.
vi.mock('@/platform/pages', () => ({ usePage: () => entry }))
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/** A page whose question is answered by the test, or ended by the page. */
function ask() {
  let answer!: (roleInfo: object) => void
  let options!: CallOptions
  vi.mocked(http.get).mockImplementation((_, given) => {
    options = given!
    return new Promise((settle, fail) => {
      answer = (roleInfo) => settle({ statusCode: 200, data: { roleInfo }, header: {} } as never)
      // An abort rejects the pending promise, so stopping the scope is enough to let `asked`
      // finish.
      options.signal!.addEventListener('abort', fail)
    })
  })
  const form = ref(formOf({ roleName: 'Mei' }))
  const page = effectScope()
  const asked = page.run(() => useAiTexts(form).generate())!
  return { form, page, asked, answer, options }
}

test('nobody types into a form that a slow model is about to fill', async () => {
  const { form, asked, answer, options } = ask()
  expect(options.timeout).toBe(300_000)
  await vi.advanceTimersByTimeAsync(90_000)
  expect(shownLoading()).toBeDefined()
  answer({ roleName: 'Odile' })
  await asked
  expect(shownLoading()).toBeUndefined()
  expect(form.value.roleName).toBe('Odile')
  // A timer left over from the wait would bring the overlay back within this minute.
  await vi.advanceTimersByTimeAsync(60_000)
  expect(shownLoading()).toBeUndefined()
})

test('the wait covers no other page that the browser goes forward to', async () => {
  const { asked, answer } = ask()
  // As the app does with each change of page.
  loadingManager.forceHide()
  // The overlay has to stay away while the page is hidden and return once it shows, since the
  // question is still open.
  entry.visible = false
  await vi.advanceTimersByTimeAsync(60_000)
  expect(shownLoading()).toBeUndefined()
  entry.visible = true
  await nextTick()
  expect(shownLoading()).toBeDefined()
  answer({})
  await asked
  expect(shownLoading()).toBeUndefined()
})

test('whoever leaves the page ends its question, and hears no more of it', async () => {
  const { form, page, asked } = ask()
  page.stop()
  await asked
  expect(shownLoading()).toBeUndefined()
  expect(shownToast()).toBeUndefined()
  expect(form.value.roleName).toBe('Mei')
})
