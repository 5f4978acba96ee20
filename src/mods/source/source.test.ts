/*
 * Pins down the limits of mod sources at their exact edges: which parameter definitions hold, how
 * rules are counted and budgeted, and what survives normalizing. Imports are checked both with an
 * error and without. Everything runs on plain values, with no service or page.
 */
import { expect, test } from 'vitest'
import {
  buildCanonicalSource,
  countCharacters,
  longestRules,
  validateIndustryFields,
} from './document'
import { normalizeImportResult } from './importResult'
import { isValidModParam } from './params'

/**
 * Spread before each row's own members, so a row can replace the name, as the last one does with a
 * blank id.
 */
const named = { id: 'a', label: 'A' }
test.each([
  ['a choice', { type: 'enum', options: [' ', 'b'], default: ' ' }, true],
  ['the same choice twice', { type: 'enum', options: ['b', 'b'], default: 'b' }, false],
  ['a default that is no choice', { type: 'enum', options: ['a', 'b'], default: 'c' }, false],
  ['a number', { type: 'number', min: 0, max: 100, default: 30 }, true],
  ['a range of one', { type: 'number', min: 5, max: 5, default: 5 }, false],
  ['a limit in words', { type: 'number', min: '0', max: 9, default: 3 }, false],
  ['emoji', { type: 'text-short', maxLen: 20, default: '🦊'.repeat(20) }, true],
  ['a text without room', { type: 'text-short', maxLen: 0, default: '' }, false],
  ['no name', { type: 'text-short', maxLen: 9, default: '', id: ' ' }, false],
])('a parameter with %s: %s', (_, param, isValid) =>
  expect(isValidModParam({ ...named, ...param })).toBe(isValid),
)

test('rules are counted as people count, prefix and suffix together', () => {
  // Zero and null count as no text, while 123 is counted by its three digits.
  expect([0, null, 123].map(countCharacters)).toEqual([0, 0, 3])
  // Exactly at the limit: 12,000 signs, though `length` would say 24,000. The rules below come to
  // 2500 + 1500 = 4000, also just allowed.
  const mainPrompt = '🦊'.repeat(12_000)
  const rules = { mainPrompt, prefixRules: 'a'.repeat(2500), suffixRules: 'a'.repeat(1500) }
  expect(validateIndustryFields(rules)).toEqual({})
  expect(longestRules('prefixRules', rules)).toBe(2500)
  // 4000 − 4001 would be −1; the room left never falls below 0.
  expect(longestRules('suffixRules', { ...rules, prefixRules: 'a'.repeat(4001) })).toBe(0)
  // One sign too many in each budget. The missing suffix counts as empty.
  const longer = { mainPrompt: `${mainPrompt}!`, prefixRules: 'a'.repeat(4001) }
  expect(validateIndustryFields(longer)).toEqual({
    mainPrompt: 'over_budget',
    directives: 'over_budget',
  })
})

test('what this app doesn’t know of a source is kept', () => {
  // The base is spread first, so version 3 gives way to 7 while `future` passes through.
  const source = buildCanonicalSource({ schemaVersion: 3, future: { a: 1 } }, { mainPrompt: 'Go' })
  expect(source).toEqual({
    schemaVersion: 7,
    future: { a: 1 },
    industryFields: { mainPrompt: 'Go', prefixRules: '', suffixRules: '' },
  })
})

test('an import with an error changes nothing', () => {
  const draft = { sourceJson: { industryFields: { mainPrompt: 'Go' } }, worldBookEntries: [{}] }
  // The errors stand beside the draft here, without a `report` around them. Of the two, null is
  // dropped, and the other gets the path '$' and loses its empty target.
  const read = normalizeImportResult({ draft, errors: [null, { reason: 'bad', target: '' }] })
  expect(read).toMatchObject({ canApply: false, industryFields: null, worldBookEntries: [] })
  expect(read.report.errors).toEqual([{ path: '$', reason: 'bad' }])
  expect(normalizeImportResult({ draft })).toMatchObject({
    canApply: true,
    industryFields: { mainPrompt: 'Go' },
    worldBookEntries: [{ isEnabled: true, isConstant: false, triggerRegion: 'both' }],
  })
})
