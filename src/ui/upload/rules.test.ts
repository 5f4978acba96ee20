/*
 * Covers how picked files are sorted against the limits, and how the states of single pictures add
 * up to one for the grid.
 */
import { expect, test } from 'vitest'
import { overallStatus, sortPicked } from './rules'

const mega = 1024 * 1024
const files = (...names: string[]) => names.map((name) => ({ path: `blob:x#${name}` }))
const limits = { max: 5, suffix: [], size: 10 }

// With 3 held, 4 picked and a limit of 5, two fit. The third ends the loop, so 'maxImages' is told
// once and not again for the fourth.
test.each([
  ['a full grid', files('1.png', '2.png', '3.png', '4.png'), 3, {}, 2, ['maxImages']],
  ['no limit', files('1.png', '2.png'), 9, { max: -1 }, 2, []],
  ['another format', files('a.PNG', 'b.png'), 0, { suffix: ['png'] }, 1, ['formatError']],
  ['a heavy picture', [{ path: 'a.png', size: 12 * mega }], 0, {}, 0, ['sizeError']],
  ['a picture at the limit', [{ path: 'a.png', size: 10 * mega }], 0, {}, 1, []],
  ['a picture of unknown weight', files('a.png'), 0, {}, 1, []],
])('%s', (_, picked, held, changes, accepted, refusals) => {
  const sorted = sortPicked(picked, held, { ...limits, ...changes })
  expect(sorted.accepted).toHaveLength(accepted)
  expect(sorted.refusals).toEqual(refusals)
})

// The state with the most left to do wins; 'success' needs every picture.
test.each([
  [[], ''],
  [['success', 'success'], 'success'],
  [['success', 'error'], 'error'],
  [['error', 'uploading'], 'uploading'],
  [['uploading', 'preupload'], 'preupload'],
] as const)('%j together are "%s"', (all, together) => {
  expect(overallStatus(all)).toBe(together)
})
