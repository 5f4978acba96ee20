/*
 * Checks how a reply is parted into text and cards: which blocks become cards, which stay in the
 * text untouched, and when a block counts as open.
 */
import { expect, test } from 'vitest'
import { extractVelmmodBlocks } from './velmmodBlocks'

const block = (id: string, body: string, line = '\n') =>
  `\`\`\`velmmod:${id}${line}${body}${line}\`\`\``

test.each([
  ['an object', `Hi ${block('tide', '{"a":1}')} there`, 'Hi  there', [{ a: 1 }]],
  ['a list, and lines of Windows', block('tide', '[1]', '\r\n'), '', [[1]]],
  ['two blocks', block('tide', '{"a":1}') + block('tide', '{"a":2}'), '', [{ a: 1 }, { a: 2 }]],
])('%s is a card', (_, text, cleanedContent, data) => {
  const cards = data.map((one) => ({ modId: 'tide', data: one }))
  expect(extractVelmmodBlocks(text, ['tide'])).toEqual({
    cleanedContent,
    cards,
    hasOpenBlock: false,
  })
})

// The first three are found as blocks and put back. The last never matches, since the line has to
// end right after the id.
test.each([
  ['another mod', block('moon', '{"a":1}')],
  ['a number', block('tide', '7')],
  ['no JSON', block('tide', '{')],
  ['a blank after the id', '```velmmod:tide \n{}\n```'],
])('%s stays text', (_, text) => {
  const answer = { cleanedContent: text, cards: [], hasOpenBlock: false }
  expect(extractVelmmodBlocks(text, ['tide'])).toEqual(answer)
})

// In the second text the opening line has used up the only line break, and the closing fence needs
// one of its own.
test.each(['```velmmod:tide\n{"se', '```velmmod:moon\n```'])('%j is an open block', (text) => {
  const answer = { cleanedContent: 'Hi ', cards: [], hasOpenBlock: true }
  expect(extractVelmmodBlocks(`Hi ${text}`, ['tide'])).toEqual(answer)
})
