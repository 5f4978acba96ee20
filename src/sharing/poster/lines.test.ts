/*
 * Checks where `linesOf` breaks and that styles survive, with lines of 10 characters in the table
 * so that each result can be counted by hand.
 */
import { expect, test } from 'vitest'
import { linesOf } from './lines'

/** Each character is as wide as the next. */
const measure = (text: string) => [...text].length

// In the first Japanese text `る` takes `。` along, so the line ends at nine characters: two more
// would make 11.
test.each([
  ['one two three', ['one two ', 'three']],
  ['one\n\ntwo', ['one', '', 'two']],
  ['abcdefghijklm no', ['abcdefghij', 'klm no']],
  ['今日は雨が降っている。傘を', ['今日は雨が降ってい', 'る。傘を']],
  ['雨の日にも帰ってきたっけ', ['雨の日にも帰ってき', 'たっけ']],
  ['他说：“雨停了再走。”', ['他说：“雨停了再', '走。”']],
  ['他轻轻地回答着我说“好”。', ['他轻轻地回答着我说', '“好”。']],
  ['안녕하세요 반갑습니다', ['안녕하세요 ', '반갑습니다']],
  ['', ['']],
])('%j breaks into %j', (text, lines) => {
  const broken = linesOf([{ text, isAside: false }], 10, measure)
  expect(broken.map((line) => line.map((piece) => piece.text).join(''))).toEqual(lines)
})

test('a line keeps the styles of its pieces', () => {
  const pieces = [
    { text: 'He says ', isAside: false },
    { text: 'slowly', isAside: true },
  ]
  expect(linesOf(pieces, 20, measure)).toEqual([pieces])
})
