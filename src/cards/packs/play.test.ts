/*
 * Checks how the packs read attributes that a model wrote, without rendering a card. The cases
 * centre on missing, misspelt and out-of-range values, which must end in a default or in
 * undefined.
 */
import { expect, test } from 'vitest'
import { pickContrastTextColor, readBarAttrs } from './minigame/attrs'
import { readCGAttrs } from './vn/cgAttrs'
import { getDamageColor, readDamageAttrs } from './battle/damage'
import {
  computeItemCount,
  getRarityLabelKey,
  getTypeIcon,
  getTypeLabelKey,
  hasBelongings,
  readItemAttrs,
} from './inventory/items'
import { readTrpgCheckAttrs, readTrpgRollAttrs } from './trpg/outcome'

// Only the exact lower-case words count; undefined keeps an unreadable outcome apart from a
// failure.
test.each([
  ['true', true],
  ['false', false],
  ['True', undefined],
  ['1', undefined],
])('success "%s" is %s', (success, outcome) => {
  expect(readTrpgRollAttrs({ success }).success).toBe(outcome)
  expect(readTrpgCheckAttrs({ success })).toMatchObject({ type: 'passive', success: outcome })
})

test('words that a model made up get the plain look', () => {
  expect(readDamageAttrs({})).toEqual({ target: '', amount: '0', type: 'physical' })
  // "constructor" and "toString" exist on every plain object, so a lookup without the own-key
  // check would find them.
  expect(getDamageColor('constructor')).toBe('#FF2B2B')
  expect(readItemAttrs({}).rarity).toBe('common')
  expect(getRarityLabelKey('mythic')).toBeUndefined()
  expect(getTypeIcon('toString')).toBe('📦')
  expect(getTypeLabelKey('')).toBeUndefined()
})

// 150 of an unreadable max is measured against 100, and the ratio of 1.5 is cut to 1. A max of 0
// also becomes 100, which avoids a division by zero.
test.each([
  [
    { value: '30', max: '120' },
    { value: 30, max: 120, ratio: 0.25 },
  ],
  [
    { value: '150', max: 'many' },
    { value: 150, max: 100, ratio: 1 },
  ],
  [
    { value: 'x', max: '0' },
    { value: 0, max: 100, ratio: 0 },
  ],
])('a bar of %j', (attrs, bar) => expect(readBarAttrs(attrs)).toMatchObject(bar))

// #999 lies right on the border: 1000 * 153 equals 600 * 255, and only a greater sum gives black.
test.each([
  ['#F5C542', '#000000'],
  ['#222', '#FFFFFF'],
  ['#999', '#FFFFFF'],
  ['rgb(1, 2, 3)', '#000000'],
])('text on %s is %s', (background, text) => expect(pickContrastTextColor(background)).toBe(text))

test('a picture is named by its prompt, and sized by its style', () => {
  // A width without a height is ignored, so the style decides the size.
  const cg = readCGAttrs({ prompt: 'A lighthouse', style: 'Square', width: '300' })
  expect(cg).toMatchObject({ seq: expect.stringMatching(/^cg-\w+$/), width: 512, height: 512 })
  expect(readCGAttrs({ prompt: 'A lighthouse' }).seq).toBe(cg.seq)
  expect(readCGAttrs({ width: '300.6', height: '199.4' })).toMatchObject({
    width: 301,
    height: 199,
  })
})

test('a bag is counted piece by piece, and shown as soon as anything is known of it', () => {
  // 2, plus one each for the missing and the unreadable count, makes 4.
  expect(computeItemCount([{ count: 2 }, {}, { count: 'x' as never }])).toBe(4)
  expect(hasBelongings({ items: [], equipped: {}, capacity: { used: 0 } })).toBe(false)
  expect(hasBelongings({ gold: 0 })).toBe(true)
})
