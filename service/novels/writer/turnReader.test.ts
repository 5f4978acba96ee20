/*
 * Feeds answers in many shapes to turnReader and compares what comes out with one expected turn.
 * The answers are cut into pieces of 1 letter, of 7 and of their whole length, so a result that
 * depends on where the stream is cut shows up.
 */
import { expect, test } from 'vitest'
import { summerPlatform } from '../../content/novels/summerPlatform'
import type { NovelTask } from './novelWriter'
import { turnReader } from './turnReader'

const task: NovelTask = {
  novel: summerPlatform,
  language: 'en',
  told: [],
  choice: 'Wait',
  message: '',
}

/** What reaches the stage of an answer that comes in pieces of this length. */
function read(answer: string, length: number) {
  // One flat list in the order of the calls, so it also proves that the turn opens before a line
  // is written.
  const shown: (string | undefined)[] = []
  const reader = turnReader(task, {
    open: ({ locationId, gameState }) =>
      void shown.push(locationId, `${gameState.characterAffection.hina}`),
    write: ([line]) => void shown.push(line!.characterName, line!.text),
  })
  for (let at = 0; at < answer.length; at += length) reader.take(answer.slice(at, at + length))
  return [...shown, ...reader.choices.map(({ text }) => text)]
}

/**
 * The braces inside the text are there on purpose: a reader that counts braces without minding
 * quotes would end the record too early.
 */
const turn = (place: string, who: string) => [
  { place, affection: { [who]: 1 } },
  { who, emotion: 'smile', text: 'You {came} back.' },
  { choices: ['Sit down'] },
]
const records = turn('kazehama-shore', 'hina')
const lines = records.map((record) => JSON.stringify(record))

// All of these must give the same five values. The record that never closes is dropped, so its
// "Rain" is not among them.
test.each([
  ['one record a line', lines.join('\n')],
  ['records over several lines', records.map((one) => JSON.stringify(one, null, 2)).join('\n')],
  ['one list', JSON.stringify(records)],
  [
    'one list over several lines, in a fence',
    `\`\`\`json\n${JSON.stringify(records, null, 2)}\n\`\`\``,
  ],
  ['words around it', `Sure, {here} it is:\n${lines.join('\n')}\nEnjoy {it!`],
  ['names in place of ids', JSON.stringify(turn('Kazehama Shore', 'Hina'))],
  ['a record that never closes', [lines[0], '{"text": "Rain"', ...lines.slice(1)].join('\n')],
  ['a plus sign', lines.join('\n').replace(':1}', ':+1}')],
  ['a number as text', lines.join('\n').replace(':1}', ':"+1"}')],
  ['commas too many', lines.map((line) => line.replace(/\}$/, ',}')).join(',\n')],
])('a model writes %s', (_, answer) => {
  for (const length of [1, 7, answer.length])
    expect(read(answer, length)).toEqual([
      'kazehama-shore',
      '1',
      'Hina',
      'You {came} back.',
      'Sit down',
    ])
})

test('a line with a quote too many is shown all the same', () => {
  expect(read('{"text": "Rain"s"}', 1)).toContain('Rain"s')
})
