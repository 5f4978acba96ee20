/*
 * Checks how readCard brings the loose shapes of an answer into one form, and what it drops.
 */
import { expect, test } from 'vitest'
import { character } from '../../testing/models/answers'
import { readCard } from './writtenCard'

const lanterns = { icon: '🏮', label: 'Lanterns', current: 3, max: 3 }
const coins = { icon: undefined, label: 'Coins', current: 5, max: undefined }

// Each record in a list first becomes a line, its strings before its numbers: “🏮 Lanterns: 3/3”.
test.each([
  ['texts', ['🏮 Lanterns: 3/3', 'Coins：5']],
  ['a record', { '🏮 Lanterns': '3/3', Coins: 5 }],
  [
    'records',
    [
      { emoji: '🏮', name: 'Lanterns', now: 3, max: 3 },
      { name: 'Coins', now: 5 },
    ],
  ],
  ['one text', '- 🏮 Lanterns: 3 / 3\n- Coins: 5'],
])('what is counted may come as %s', (_, figures) =>
  expect(readCard({ ...character, figures }).figures).toEqual([lanterns, coins]),
)

test('what a small model makes of the rest is left out', () => {
  // A record without numbers gives its first string, “Stay”. The last choice has 149 letters once
  // trimmed, and 80 are allowed.
  const choices = [{ text: 'Stay', tone: 'clue' }, '', 'long '.repeat(30)]
  // Neither figure has a digit, so both are dropped.
  const strange = { choices, figures: ['Trust', 'high: low'], colours: 'red', letters: 'Serif' }
  const { look, ...card } = readCard({ card: { ...character, ...strange } })
  expect(card).toEqual({ ...character, choices: ['Stay'], figures: [], picture: '' })
  expect(look).toMatchObject({ letters: 'plain', ground: expect.stringMatching(/^#/) })
})
