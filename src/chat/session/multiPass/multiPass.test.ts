import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { carryPrepTrailAcrossHistoryRebuild } from '../timeline/prepTrail'
import { rowsOf } from '../timeline/testRows'
import { attachPassBlock, getPassBlockPresentation } from './passBlock'
import { isMultiPassEffective } from './preference'
import { prepStepText, prepTrailFromServerSteps } from './prepStep'

beforeAll(() => loadTexts(['session']))

test.each([
  [{ data: { data: { multiPassEnabled: true, modelSupported: 1, runtimeEnabled: true } } }, true],
  [{ multiPassEnabled: 'true', modelSupported: true, runtimeEnabled: true }, false],
  [{ error: 'Not found' }, false],
])('the preference %j is in effect: %s', (answer, expected) => {
  expect(isMultiPassEffective(answer)).toBe(expected)
})

test.each([
  [
    { stage: 'looking_up', resource: 'past', query: 'the key' },
    'Searching what was said earlier for “the key”',
  ],
  [{ stage: 'found', count: 0 }, 'Nothing relevant found'],
  [{ stage: 'noting', resource: 'elsewhere' }, 'Writing down what matters'],
  [{ stage: 'done' }, ''],
])('%j reads "%s"', (step, text) => expect(prepStepText(step)).toBe(text))

test('a trail tells each step once', () => {
  const steps = ['drafting', 'drafting', 'done', 'deciding'].map((stage) => ({ stage }))
  expect(prepTrailFromServerSteps(steps)).toHaveLength(2)
})

test('a block stands under its reply, once', () => {
  const rows = rowsOf('a1 Hi', 'u2 Hello', 'a3 Well')
  const block = { outcome: 'ok', payload: 'Rain', usageRef: 'r1' }
  expect(attachPassBlock(rows, JSON.stringify(block), 'a1')).toBe(true)
  expect(attachPassBlock(rows, { ...block, payload: 'Sun' }, 'a1')).toBe(false)
  expect(attachPassBlock(rows, { outcome: 'failed' }, 'gone')).toBe(true)
  expect(rows.map((row) => row.passBlocks?.length)).toEqual([1, undefined, 1])
  expect(attachPassBlock(rows, { outcome: 'ok', payload: ' ' })).toBe(false)
  expect(getPassBlockPresentation({ outcome: 'skipped_moderation' }).kind).toBe('notice')
})

test('rows built anew from the history keep their trail and their blocks', () => {
  const [live] = rowsOf('17 Well')
  const previous = { ...live!, chatId: 'm9', prepTrail: ['Drafting'], prepTrailCollapsed: false }
  const [row] = carryPrepTrailAcrossHistoryRebuild(rowsOf('m9 Well'), [previous])
  expect(row).toMatchObject({ id: 'm9', prepTrail: ['Drafting'], prepTrailCollapsed: false })
})
