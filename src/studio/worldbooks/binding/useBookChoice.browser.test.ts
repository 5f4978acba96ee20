/*
 * Runs `useBookChoice` in a bare component, with the client of the service mocked and the page
 * provided as a plain object. `open` returns the choice for a query, by default that of a role the
 * service knows. The tests cover the order of answer and choice, a half-failed save, an unknown
 * binding, and staged books that live in the draft.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import { bindWorldbook, loadBoundWorldbook, unbindWorldbook } from '@/worldbooks/client'
import type { Worldbook } from '@/worldbooks/worldbook'
import { roleDraft, startDraft } from '../../draft'
import { useBookChoice } from './useBookChoice'

vi.mock('@/worldbooks/client')
vi.mock('@/ui/page/leavePage', () => ({ leavePage: vi.fn() }))
const bound = (worldbookId: string) => ({ worldbookId }) as Worldbook
const done = { ok: true, statusCode: 200, data: {} } as const
const refused = { ok: false, statusCode: 500 } as const

beforeEach(() => {
  // Clears answers and call counts of the test before. Binding and unbinding then succeed unless a
  // test says otherwise, while `loadBoundWorldbook` gets its answer in each test that needs one.
  vi.resetAllMocks()
  vi.mocked(bindWorldbook).mockResolvedValue(done)
  vi.mocked(unbindWorldbook).mockResolvedValue(done)
})

async function open(query: object = { targetType: 'character', targetId: 'iris' }) {
  let choice!: ReturnType<typeof useBookChoice>
  const Page = defineComponent(() => {
    choice = useBookChoice(() => undefined)
    return () => null
  })
  const page = { query, visible: true }
  await render(Page, { global: { provide: { [pageKey as symbol]: page } } })
  return choice
}

test('an answer that comes after the choice leaves the choice alone', async () => {
  // Held back so that the test can choose first and let the service answer afterwards.
  let answer!: (book: Worldbook) => void
  vi.mocked(loadBoundWorldbook).mockReturnValue(new Promise((resolve) => (answer = resolve)))
  const choice = await open()
  choice.choose('new')
  answer(bound('old'))
  await vi.waitFor(() => choice.done())
  expect(choice.chosen.value).toBe('new')
  const target = { targetType: 'character', targetId: 'iris' }
  expect(bindWorldbook).toHaveBeenCalledExactlyOnceWith('new', target)
  // The late answer still counts as the original: without it, nobody would know that "old" has to
  // be unbound.
  expect(unbindWorldbook).toHaveBeenCalledExactlyOnceWith('old', target)
})

test('when one of two calls fails, the page shows what the service holds', async () => {
  vi.mocked(loadBoundWorldbook).mockResolvedValue(bound('old'))
  // Binding "new" fails while unbinding "old" succeeds, which leaves the role with no book at all.
  vi.mocked(bindWorldbook).mockResolvedValue(refused)
  const choice = await open()
  await vi.waitFor(() => expect(choice.chosen.value).toBe('old'))
  // The second load, made after the failure, reports that state; hence the empty choice below
  // rather than "old".
  vi.mocked(loadBoundWorldbook).mockResolvedValue(undefined)
  choice.choose('new')
  await choice.done()
  expect(choice.chosen.value).toBe('')
})

test('nothing is removed while nobody knows what is attached', async () => {
  vi.mocked(loadBoundWorldbook).mockRejectedValue(new Error('no answer'))
  const choice = await open()
  // An empty choice asks for removal, but with both loads failing the original stays undefined and
  // `done` stops before any call.
  choice.choose('')
  await choice.done()
  expect(unbindWorldbook).not.toHaveBeenCalled()
})

test('a role that has no id yet keeps its book in the draft alone', async () => {
  // Only the first id of the list is used.
  const choice = await open({ staged: '1', stagedIds: '["first","second"]' })
  expect(choice.chosen.value).toBe('first')
  await choice.done()
  expect(loadBoundWorldbook).not.toHaveBeenCalled()
  expect(bindWorldbook).not.toHaveBeenCalled()
})

test.each([
  { title: 'attached', left: [{ worldbookId: 'second', name: 'Lights' }] },
  { title: 'taken off', left: [] },
])('a book that was $title since the page got its address stays so', async ({ left }) => {
  // An empty `worldbookIds` is an answer too: it outranks the "first" in the address, where an
  // absent one would not.
  const bound = { worldbookIds: left.map((book) => book.worldbookId), boundWorldbooks: left }
  startDraft(bound)
  const choice = await open({ staged: '1', stagedIds: '["first"]' })
  // The page knows no book, since `open` passes a finder that returns undefined. The name "Lights"
  // survives only because `keepInDraft` falls back on the draft's own entry with that id.
  await choice.done()
  expect(roleDraft()).toMatchObject(bound)
})
