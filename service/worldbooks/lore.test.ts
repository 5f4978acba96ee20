/*
 * Tests which entries loreFor picks for a talk, and in what order. Each test plants one book in a
 * store of its own that lives in memory, so none sees the entries of another. Besides the matching
 * of words, they hold the search to a time limit and to the number of keywords a turn may read.
 */
import { expect, test } from 'vitest'
import { plantWorldbook } from '../seeds/worldbooks'
import { Store } from '../store/store'
import { loreFor } from './lore'
import type { Entry } from './worldbook'

/**
 * Oldest first, so the user's line is the last message, with age 0, and the AI's has age 1.
 */
const said = [
  { by: 'ai' as const, text: 'We concatenate. 港の鐘が鳴る。港的鐘響了。' },
  { by: 'user' as const, text: 'Two cats on the pier.' },
]

// Each row overrides fields of a plain entry that has no keywords, so only what the row sets can
// bring it up.
test.each<[what: string, entry: Partial<Entry>, isTold: boolean]>([
  ['a word that was said', { keywords: ['CAT'] }, true],
  ['the middle of another word', { keywords: ['enate'] }, false],
  ['a word of a script without blanks', { keywords: ['鐘'] }, true],
  ['a translation', { keywords: [{ en: 'bell', 'zh-Hans': '钟', ja: '鐘', ko: '종' }] }, true],
  ['a word in the other Chinese script', { keywords: ['港的钟'] }, true],
  ['a word of the other side', { keywords: ['pier'], triggerRegion: 'ai_only' }, false],
  ['a word of the right side', { keywords: ['pier'], triggerRegion: 'user_only' }, true],
  ['nothing, for an entry that is always told', { isConstant: true }, true],
  ['a word of an entry that is off', { keywords: ['pier'], isEnabled: false }, false],
])('%s', (_, entry, isTold) => {
  const store = new Store(':memory:')
  const book = { worldbookId: 'book', accountId: '1', name: 'Book' }
  plantWorldbook(store, book, [
    { name: 'Entry', category: '', content: 'Lore', keywords: [], ...entry },
  ])
  expect(loreFor(store, ['book'], said)).toHaveLength(isTold ? 1 : 0)
})

test('a book that is made to take long is searched in a moment', () => {
  const store = new Store(':memory:')
  const entry = { category: '', content: 'Lore' }
  const lore = Array.from({ length: 10 }, (_, nth) => ({
    ...entry,
    name: `Entry ${nth}`,
    keywords: Array.from({ length: 1000 }, (_, word) =>
      `${nth} ${word} ${Math.sin(word)} `.repeat(9).slice(0, 200),
    ),
  }))
  // Each of them begins at every letter of the talk.
  const alike = Array.from({ length: 200 }, (_, length) => '哈'.repeat(length) + '鐘')
  // These all end in a sign the talk never contains, so this entry must not turn up however often
  // its keywords begin to match.
  lore.push({ ...entry, name: 'Laughter', keywords: alike })
  plantWorldbook(store, { worldbookId: 'book', accountId: '1', name: 'Book' }, lore)
  const talk = Array(10).fill({ by: 'user', text: '哈'.repeat(40_000) })
  const named = { by: 'user' as const, text: lore[9]!.keywords[999]! }
  // Processor time is measured instead of the clock, so waiting for other processes doesn't count.
  // It comes in microseconds, hence the division by 1e6.
  const before = process.cpuUsage()
  const found = loreFor(store, ['book'], [...talk, named])
  expect(process.cpuUsage(before).user / 1e6).toBeLessThan(1)
  expect(found.map(({ name }) => name)).toEqual(['Entry 9'])
})

test('of books with more keywords than anybody needs, the first are looked for', () => {
  const store = new Store(':memory:')
  const lore = Array.from({ length: 60 }, (_, nth) => ({
    name: `Entry ${nth}`,
    category: '',
    content: 'Lore',
    keywords: ['pier', ...Array.from({ length: 9 }, () => 'bell\n'.repeat(100))],
  }))
  plantWorldbook(store, { worldbookId: 'book', accountId: '1', name: 'Book' }, lore)
  const found = loreFor(store, ['book'], said).map(({ name }) => name)
  // A keyword of 100 lines ending in a line break splits into 101 words, so an entry has 1 + 9 ×
  // 101 = 910. Of the 50,000 allowed, 54 entries use 49,140, and the 55th would go beyond.
  expect(found).toEqual(lore.slice(0, 54).map(({ name }) => name))
})

test('what was named last comes first, then what is always told', () => {
  const store = new Store(':memory:')
  const entry = { category: '', content: 'Lore' }
  plantWorldbook(store, { worldbookId: 'book', accountId: '1', name: 'Book' }, [
    { ...entry, name: 'Bell', keywords: ['鐘'] },
    { ...entry, name: 'Rule', keywords: [], isConstant: true },
    { ...entry, name: 'Cat', keywords: ['cat'] },
  ])
  // Cat was named in the last message (age 0), Rule is constant (0.5), and Bell was named one
  // message earlier (1).
  expect(loreFor(store, ['book'], said).map(({ name }) => name)).toEqual(['Cat', 'Rule', 'Bell'])
})
