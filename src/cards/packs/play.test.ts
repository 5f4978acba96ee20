import { expect, test } from 'vitest'
import { getDamageColor, readDamageAttrs } from './battle/damage'
import { getRarityLabelKey, getTypeIcon, getTypeLabelKey, readItemAttrs } from './inventory/items'
import { readTrpgCheckAttrs, readTrpgRollAttrs } from './trpg/outcome'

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
  expect(getDamageColor('constructor')).toBe('#FF2B2B')
  expect(readItemAttrs({}).rarity).toBe('common')
  expect(getRarityLabelKey('mythic')).toBeUndefined()
  expect(getTypeIcon('toString')).toBe('📦')
  expect(getTypeLabelKey('')).toBeUndefined()
})
