/*
 * Pins when extra passes count as in effect, which wording a preparation step gets, and how a
 * trail drops blanks and repeats.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { isMultiPassEffective } from './preference'
import { prepStepText, prepTrailFromServerSteps } from './prepStep'

beforeAll(() => loadTexts(['session']))

// In the first case the flags sit two `data` levels deep; the second fails because the text 'true'
// isn't the boolean.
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
  // The second drafting line repeats the first and done has no text, so one drafting line and
  // deciding remain.
  const steps = ['drafting', 'drafting', 'done', 'deciding'].map((stage) => ({ stage }))
  expect(prepTrailFromServerSteps(steps)).toHaveLength(2)
})
