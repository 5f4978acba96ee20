/*
 * Checks how the state that a model writes becomes texts, bar widths and item slots, by calling
 * the helpers directly on small literal states.
 */
import { expect, test } from 'vitest'
import { looseItemsOf, slotsOf } from './equipment'
import { computePercent, formatStatusValue, normalizeStats } from './figures'

test.each([
  [{ current: 30, max: 40 }, '30 / 40', 75],
  [{ value: 1, max: 3 }, '1 / 3', 33.3],
  [{ current: 150, max: 100 }, '150 / 100', 100],
  [{ value: 'poisoned' }, 'poisoned', 0],
  [{ current: 7 }, '7', 0],
])('%j reads "%s" and fills %d percent', (entry, text, percent) => {
  // As in currentOf, current goes before value. The word "poisoned" turns into NaN and fills 0,
  // and 1 of 3 is cut to one decimal, 33.3.
  const { current, value, max } = entry as Record<string, number | undefined>
  expect(formatStatusValue(entry)).toBe(text)
  expect(computePercent(current ?? value, max)).toBe(percent)
})

test('stats are an amount and a name', () => {
  // "Cursed" has no amount, so all of it becomes the value. The empty record yields neither label
  // nor value and is dropped.
  const stats = ['+5 ATK', ' -2.5% fire damage ', 'Cursed', { name: 'DEF', amount: 3 }, {}]
  expect(normalizeStats(stats)).toEqual([
    { value: '+5', label: 'ATK' },
    { value: '-2.5%', label: 'fire damage' },
    { value: 'Cursed', label: '' },
    { value: '3', label: 'DEF' },
  ])
})

test('what is worn is not shown among the things in the bag', () => {
  const sword = { id: 'sword', name: 'Sword' }
  const rope = { name: 'Rope' }
  // The sword is worn by id and the hat as a record. The null ring keeps its slot with an empty
  // id, and the rope, having no id, can't match anything worn.
  const inventory = {
    items: [sword, rope, { id: 'hat', name: 'Hat' }],
    equipped: { weapon: 'sword', helmet: { id: 'hat', name: 'Hat' }, ring: null as never },
  }
  expect(slotsOf(inventory)).toEqual([
    { name: 'weapon', id: 'sword', item: sword },
    { name: 'helmet', id: 'hat', item: { id: 'hat', name: 'Hat' } },
    { name: 'ring', id: '', item: undefined },
  ])
  expect(looseItemsOf(inventory)).toEqual([rope])
})
