import { beforeEach, expect, test, vi } from 'vitest'
import { persistImportedWorldbookDraft } from './importedBook'

/** What was asked of the service, in order, and the step that it refuses. */
const asked: string[] = []
let refused = ''

vi.mock('@/worldbooks', () => {
  const step = (name: string, answer: (...given: string[]) => object = () => ({})) =>
    vi.fn(async (...given: string[]) => {
      asked.push([name, ...given.filter((one) => typeof one === 'string')].join(' '))
      return asked.at(-1) === refused ? { ok: false } : { ok: true, data: answer(...given) }
    })
  let entries = 0
  return {
    createWorldbook: step('book', () => ({ worldbookId: 'new' })),
    createEntry: step('entry', () => ({ entryId: `e${(entries++ % 2) + 1}` })),
    updateEntry: step('update'),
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
})

test('entries go into a new book, which then belongs to the mod', async () => {
  expect(await persistImportedWorldbookDraft({ ...lore, entries })).toBe('new')
  expect(asked).toEqual(['book', 'entry new', 'entry new', 'update e2', 'order new', 'bind new'])
})

test('a step that fails takes back what was made, and nothing else', async () => {
  refused = 'bind new'
  await expect(persistImportedWorldbookDraft({ ...lore, entries })).rejects.toThrow()
  expect(asked.slice(-3)).toEqual(['remove new e2', 'remove new e1', 'remove new'])
  asked.length = 0
  refused = 'order old'
  const old = { ...lore, worldbookId: 'old', entries }
  await expect(persistImportedWorldbookDraft(old)).rejects.toThrow()
  expect(asked.slice(-2)).toEqual(['remove old e2', 'remove old e1'])
})
