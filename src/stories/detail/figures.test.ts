/*
 * Pins down the edges of the small calculations behind a story's page: estimated minutes, the hot
 * mark, character colours, the large first sign and chapter names.
 */
import { expect, test } from 'vitest'
import { chapterNumber } from './chapters'
import { durationOf, firstSign, isHot, memberColor } from './figures'

const story = { premiseId: 'one' }

// Chapters without minutes count six each, so three make 18. Half a minute in all is too little to
// be believed and falls back to 6 as well.
test.each([
  [{}, 0],
  [{ chapters: [{}, {}, {}] }, 18],
  [{ chapters: [{ estimatedMinutes: 0.5 }] }, 6],
  [{ chapters: [{ estimatedMinutes: 12 }, { estimatedMinutes: 8 }] }, 20],
  [{ chapterCount: 4 }, 24],
])('a story with %j takes %i minutes', (known, minutes) => {
  expect(durationOf({ ...story, ...known })).toBe(minutes)
})

test('a new story that many play is hot for two weeks', () => {
  const now = Date.parse('2026-02-15')
  const createdAt = Date.parse('2026-02-01')
  expect(isHot({ ...story, playCount: 5001, createdAt }, now)).toBe(true)
  expect(isHot({ ...story, playCount: 5000, createdAt }, now)).toBe(false)
  // The dates lie exactly 14 days apart, which still counts; one millisecond more does not.
  expect(isHot({ ...story, playCount: 5001, createdAt }, now + 1)).toBe(false)
  expect(isHot({ ...story, playCount: 5001 }, now)).toBe(false)
})

test('a character keeps its colour by its name, one without has that of its place', () => {
  expect(memberColor({ color: '', name: 'Vesna' }, 0)).toBe(
    memberColor({ color: '', name: 'Vesna' }, 3),
  )
  // Place 6 wraps around the five colours to index 1.
  expect(memberColor({ color: '', name: '' }, 6)).toBe('#B08AFF')
  expect(memberColor({ color: '#123456', name: 'Vesna' }, 0)).toBe('#123456')
})

// The third sign takes two UTF-16 units and must come out whole.
test.each([
  ['Once', 'O'],
  ['潮水', '潮'],
  ['𝒜 sea', '𝒜'],
  ['“Once', ''],
  ['🌊 sea', ''],
  ['', ''],
])('%s opens with "%s"', (text, sign) => expect(firstSign(text)).toBe(sign))

test.each([
  [{ n: 4 }, 'IV'],
  [{ n: 21 }, '21'],
  [{ n: 0 }, '0'],
  [{ n: 'Prologue' }, 'Prologue'],
  [{}, 'III'],
])('the chapter %j in third place is called %s', (chapter, name) =>
  expect(chapterNumber(chapter, 2)).toBe(name),
)
