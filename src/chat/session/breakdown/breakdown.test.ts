/*
 * Pins down the prompt breakdown by its numbers: the token estimate, the rounding of percents, the
 * choice between the server's report and the device's own measuring, the checks on mod details,
 * and the names of mods.
 */
import { expect, test } from 'vitest'
import { buildPromptDonutSegments } from './donut'
import { buildPromptBreakdown, estimatePromptTokens } from './estimate'
import { promptBreakdownModDisplayName } from './names'

const itemOf = (serverReport: object, key: string) =>
  buildPromptBreakdown({ serverReport }).items.find((item) => item.key === key)!

// By the formula, "a" comes to 0.25 + 0.2, rounded up to 1. Ten Chinese characters come to 6.5, so
// 7, and "Hello world" to 2.5 + 0.4, so 3.
test.each([
  ['', 0],
  ['a', 1],
  ['十个汉字的文字一二三', 7],
  ['Hello world', 3],
])('"%s" has about %i tokens', (text, tokens) => expect(estimatePromptTokens(text)).toBe(tokens))

// Three equal parts would be 33 each; the point left over goes to the first.
test('percents are whole and add up to 100', () => {
  const items = ['system', 'history', 'memory'].map((key) => ({ key, estimatedTokens: 1 }))
  const report = buildPromptBreakdown({ serverReport: { items } })
  expect(report.items.filter((item) => item.percent).map((item) => item.percent)).toEqual([
    34, 33, 33,
  ])
  expect(report.total.estimatedTokens).toBe(3)
  // A lone segment takes the whole ring, and is active because no key was given. The two ones are
  // the flags of its outer arc: the long way round, and clockwise.
  const [segment] = buildPromptDonutSegments([{ ...report.items[0]!, percent: 100 }])
  expect(segment).toMatchObject({ isActive: true, path: expect.stringContaining(' 1 1 ') })
})

test('without a report the device measures what it holds', () => {
  const { items } = buildPromptBreakdown({
    serverReport: { error: 'Not ready' },
    formData: { userName: 'Mia', jailbreak: 'Be kind' },
    currentInput: 'Hello',
  })
  // Only parts with some text have a source count. The worldbook is unavailable, not empty,
  // because no entries were handed in at all.
  expect(items.filter((item) => item.sourceCount).map((item) => item.key)).toEqual([
    'system',
    'userProfile',
    'currentInput',
  ])
  expect(items.find((item) => item.key === 'worldbook')?.available).toBe(false)
})

test('mods are listed only when every sum is right', () => {
  // The sizes fit together: positions 4 + 0 + 1, support 2 and overhead 3 make 10, for the mod and
  // for its only detail.
  const size = (count: number) => ({ charCount: count, estimatedTokens: count })
  const parts = {
    positions: { mainPrompt: size(4), prefixRules: size(0), suffixRules: size(1) },
    runtimeSupport: size(2),
    sharedOverhead: size(3),
  }
  const detail = { modId: 'm', enabledVersion: '1', ...size(10), percent: 100, ...parts }
  const mod = {
    key: 'mod',
    ...size(10),
    ...parts,
    sourceCount: 1,
    totalDetailCount: 1,
    detailsAvailable: true,
    details: [detail],
  }
  const read = (change: object, schemaVersion = 2) =>
    itemOf({ schemaVersion, items: [{ ...mod, ...change }] }, 'mod')
  expect(read({}).details).toHaveLength(1)
  // Each change breaks one rule: the percents no longer reach 100, the parts add up to 11 instead
  // of 10, or a second detail is announced but not there.
  for (const change of [
    { details: [{ ...detail, percent: 99 }] },
    { details: [{ ...detail, runtimeSupport: size(3) }] },
    { totalDetailCount: 2 },
  ])
    expect(read(change)).toMatchObject({ detailsUnavailableReason: 'invalid_detail', details: [] })
  expect(read({}, 1).available).toBe(false)
})

// The language is matched without regard to case or region, and an empty name counts as none.
test('a mod without a name in the language shows its own', () => {
  const names = { modId: 'm', name: '骰子', nameEn: 'Dice', nameJa: '', nameKo: '' }
  expect(promptBreakdownModDisplayName(names, 'EN-gb')).toBe('Dice')
  expect(promptBreakdownModDisplayName(names, 'ja-JP')).toBe('骰子')
})
