/*
 * Pins down how velmmod blocks are cut out of a reply: which become cards, which stay text, what
 * an unfinished block does, and that known cards are used again. Wherever blocks are extracted
 * only tide is enabled, so moon stands for a mod that isn't.
 */
import { expect, test } from 'vitest'
import { extractVelmmodBlocks, withoutModBlocks } from './velmmodBlocks'

/**
 * The same break follows the opener and precedes the closing fence. With '\r\n' the body ends in a
 * '\r', which JSON.parse skips as white space.
 */
const block = (id: string, body: string, line = '\n') =>
  `\`\`\`velmmod:${id}${line}${body}${line}\`\`\``

test.each([
  ['an object', `Hi ${block('tide', '{"a":1}')} there`, 'Hi  there', [{ a: 1 }]],
  ['a list, and lines of Windows', block('tide', '[1]', '\r\n'), '', [[1]]],
  ['two blocks', block('tide', '{"a":1}') + block('tide', '{"a":2}'), '', [{ a: 1 }, { a: 2 }]],
])('%s is a card', (_, text, cleanedContent, data) => {
  const cards = data.map((one) => ({ modId: 'tide', data: one }))
  expect(extractVelmmodBlocks(text, ['tide'])).toMatchObject({
    cleanedContent,
    cards,
    hasOpenBlock: false,
  })
})

// The number is valid JSON but no object. The blank breaks the opener, which wants the line break
// right after the id, so no block begins at all.
test.each([
  ['another mod', block('moon', '{"a":1}')],
  ['a number', block('tide', '7')],
  ['no JSON', block('tide', '{')],
  ['a blank after the id', '```velmmod:tide \n{}\n```'],
])('%s stays text', (_, text) => {
  const answer = { cleanedContent: text, cards: [], hasOpenBlock: false }
  expect(extractVelmmodBlocks(text, ['tide'])).toEqual(answer)
})

// The id is checked only once the closing fence is found, so an open block is hidden even for
// moon. In the second text the opener has already used up the line break that the closing fence
// needs before it.
test.each(['```velmmod:tide\n{"se', '```velmmod:moon\n```'])('%j is an open block', (text) => {
  const answer = { cleanedContent: 'Hi ', cards: [], hasOpenBlock: true }
  expect(extractVelmmodBlocks(`Hi ${text}`, ['tide'])).toEqual(answer)
})

test('a card stays the same while its reply grows', () => {
  const text = `Hi ${block('tide', '{"a":1}')} there`
  const { cards } = extractVelmmodBlocks(text, ['tide'])
  // Here toBe asks for the very same array, not an equal one, since a new array would look like a
  // change.
  expect(extractVelmmodBlocks(`${text}, and on`, ['tide'], cards).cards).toBe(cards)
  const other = text.replace('1', '2')
  expect(extractVelmmodBlocks(other, ['tide'], cards).cards).toMatchObject([{ data: { a: 2 } }])
})

test.each([
  ['whole', `She waits.\n\n${block('tide', '{"a":1}')}\n`],
  ['cut off', 'She waits.\n```velmmod:tide\n{"a'],
])('a preview shows no block that is %s', (_, text) =>
  expect(withoutModBlocks(text)).toBe('She waits.'),
)
