/*
 * Cuts texts of several kinds to 60 tokens and checks which beginning and end are left around the
 * gap.
 */
import { expect, test } from 'vitest'
import { endsOf } from './endsOf'
import { tokensIn } from './tokens'

const many = (text: string) => Array.from({ length: 40 }, (_, count) => text + count)

// The "-" before the lanterns shifts these pairs of code units by one, so a cut may halve one; the
// u flag would reveal it.
test.each([
  ['sentences', `${many('The wind turns ').join('. ')}.`, /^The wind.* \d+\.\n\[…\]\nThe .*39\.$/s],
  [
    'sentences without blanks',
    `${many('風が変わる').join('。')}。`,
    /^風.*\d。\n\[…\]\n風.*39。$/s,
  ],
  ['lines', many('Ink, the parrot. Age: ').join('\n'), /^Ink.*: \d+\n\[…\]\nInk.*39$/s],
  ['letters alone', many('-letters').join(''), /^-l.*\n\[…\]\n.*39$/s],
  ['pictures', '-' + '🏮'.repeat(200), /^-🏮+\n\[…\]\n🏮+$/u],
])('too many %s are told by the first and the last ones', (what, text, told) => {
  const ends = endsOf(text, 60, what === 'lines' ? 'line' : 'sentence')
  expect(ends).toMatch(told)
  expect(tokensIn(ends)).toBeLessThanOrEqual(60)
  expect(tokensIn(ends)).toBeGreaterThan(25)
  expect(endsOf(text, 1000)).toBe(text)
})
