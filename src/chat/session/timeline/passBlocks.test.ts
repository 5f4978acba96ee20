/*
 * Checks that pass blocks find their reply without doubling, and that a rebuilt row takes over its
 * trail.
 */
import { expect, test } from 'vitest'
import { getPassBlockPresentation } from '../multiPass/passBlock'
import { attachPassBlock } from './passBlocks'
import { carryPrepTrailAcrossHistoryRebuild } from './prepTrail'
import { rowsOf } from './testRows'

test('a block stands under its reply, once', () => {
  const rows = rowsOf('a1 Hi', 'u2 Hello', 'a3 Well')
  const block = { outcome: 'ok', payload: 'Rain', usageRef: 'r1' }
  expect(attachPassBlock(rows, JSON.stringify(block), 'a1')).toBe(true)
  // Both blocks share the usageRef r1, which alone decides identity, so the other payload doesn't
  // make this one new.
  expect(attachPassBlock(rows, { ...block, payload: 'Sun' }, 'a1')).toBe(false)
  // No row has this id, so the block falls to the last reply, a3.
  expect(attachPassBlock(rows, { outcome: 'failed' }, 'gone')).toBe(true)
  expect(rows.map((row) => row.passBlocks?.length)).toEqual([1, undefined, 1])
  expect(attachPassBlock(rows, { outcome: 'ok', payload: ' ' })).toBe(false)
  expect(getPassBlockPresentation({ outcome: 'skipped_moderation' }).kind).toBe('notice')
})

// The ids 17 and m9 differ; the rows match through the chatId of the live one.
test('rows built anew from the history keep their trail and their blocks', () => {
  const [live] = rowsOf('17 Well')
  const previous = { ...live!, chatId: 'm9', prepTrail: ['Drafting'], prepTrailCollapsed: false }
  const [row] = carryPrepTrailAcrossHistoryRebuild(rowsOf('m9 Well'), [previous])
  expect(row).toMatchObject({ id: 'm9', prepTrail: ['Drafting'], prepTrailCollapsed: false })
})
