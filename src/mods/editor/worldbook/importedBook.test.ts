import { beforeEach, expect, test, vi } from 'vitest'
import { persistImportedWorldbookDraft } from './importedBook'

/** What was asked of the service, in order, and the step that it refuses. */
const asked: string[] = []
let refused = ''
/** What the book has already. */
let known: object[] = []

// Vitest lifts this above the imports. The lists declared above are read when a step runs, not
// while the factory does.
vi.mock('@/worldbooks', () => {
  const step = (name: string, answer: (...given: string[]) => object = () => ({})) =>
    vi.fn(async (...given: string[]) => {
      // Written down before the answer, so a refused step is in the list too. Objects are left
      // out: an update shows just its entry id.
      asked.push([name, ...given.filter((one) => typeof one === 'string')].join(' '))
      const refusal = { ok: false, statusCode: 400, data: { error: 'This world book is full.' } }
      return asked.at(-1) === refused ? refusal : { ok: true, data: answer(...given) }
    })
  // Ids alternate between e1 and e2. Each run here creates two entries, so the next one starts at
  // e1 again.
  let entries = 0
  return {
    createWorldbook: step('book', () => ({ worldbookId: 'new' })),
    createEntry: step('entry', () => ({ entryId: `e${(entries++ % 2) + 1}` })),
    updateEntry: step('update'),
    // Not a step: it leaves no line and can't be refused.
    loadEntries: async () => known,
    reorderEntries: step('order'),
    bindWorldbook: step('bind'),
    deleteEntry: step('remove'),
    deleteWorldbook: step('remove'),
  }
})

const entry = (name: string, isEnabled = true) => ({
  name,
  content: 'It sells by the litre.',
  keywords: ['rain'],
  isEnabled,
  isConstant: false,
  triggerRegion: 'both' as const,
})
const lore = { modId: 'm', name: 'Rain', description: '', language: 'en', worldbookId: '' }
const entries = [entry('Rain'), entry('Hail', false)]
beforeEach(() => {
  asked.length = 0
  refused = ''
  known = []
})

test('entries go into a new book, which then belongs to the mod', async () => {
  expect(await persistImportedWorldbookDraft({ ...lore, entries })).toBe('new')
  // Hail is the disabled one, hence the single update, for e2.
  expect(asked).toEqual(['book', 'entry new', 'entry new', 'update e2', 'order new', 'bind new'])
})

test('a step that fails takes back what was made, and nothing else', async () => {
  refused = 'bind new'
  await expect(persistImportedWorldbookDraft({ ...lore, entries })).rejects.toThrow('is full')
  // Undone from the last to the first, with the new book at the end. The old book further down
  // stays.
  expect(asked.slice(-3)).toEqual(['remove new e2', 'remove new e1', 'remove new'])
  asked.length = 0
  refused = 'order old'
  const old = { ...lore, worldbookId: 'old', entries }
  await expect(persistImportedWorldbookDraft(old)).rejects.toThrow()
  expect(asked.slice(-2)).toEqual(['remove old e2', 'remove old e1'])
})

test('what a lost answer has left isn’t added again, stands where it was, and is nobody’s to take back', async () => {
  const { reorderEntries } = await import('@/worldbooks')
  known = [
    { ...entry('Frost'), entryId: 'own' },
    { ...entry('Hail'), keywords: ['rain'], entryId: 'left' },
  ]
  // The single letter x doesn't count, so this Hail matches the entry left in the book.
  const three = [entry('Rain'), { ...entry('Hail'), keywords: ['rain', 'x'] }, entry('Snow')]
  const old = { ...lore, worldbookId: 'old', entries: three }
  await persistImportedWorldbookDraft(old)
  expect(asked).toEqual(['entry old', 'entry old', 'order old'])
  // Rain goes in right before left and Snow right after it; own keeps its place.
  expect(reorderEntries).toHaveBeenLastCalledWith('old', ['own', 'e1', 'left', 'e2'])
  refused = 'order old'
  await expect(persistImportedWorldbookDraft(old)).rejects.toThrow()
  expect(asked.slice(-2)).toEqual(['remove old e2', 'remove old e1'])
})
