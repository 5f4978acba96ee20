/*
 * Fixes how the text helpers turn message HTML, Markdown signs and service-written share texts
 * into plain words. Tables of input and expected output cover the stripping of tags and blocks,
 * and single tests cover bracketed actions, length limits and splitting at emphasis tags.
 */
import { expect, test } from 'vitest'
import {
  cleanShareText,
  formatMessageText,
  htmlToPlainText,
  parseHtmlToSegments,
  plainWordsOf,
  splitAction,
} from './words'

test.each([
  ['<p class="a">One</p><P>Two<br/>three</p>', 'One\nTwo\nthree'],
  ['a&nbsp;&lt;b&gt; &amp; &quot;c&quot; &#39;d&#39;', 'a <b> & "c" \'d\''],
  ['One\n \n\nTwo  \t three', 'One\nTwo three'],
  ['<style>b { color: red }</style><b>Bold</b>', 'Bold'],
  ['', ''],
])('the words of %j', (html, text) => expect(htmlToPlainText(html)).toBe(text))

test.each([
  ['Rain.<state>{"hp": 3}</state>', 'Rain.'],
  ['Rain.\n```velmmod:tide\n{"high": true}\n```\nAgain.', 'Rain.\nAgain.'],
  ['Rain.\n```velmmod:tide\n{"hi', 'Rain.'],
  ['<speaker>Kai</speaker><d>Come in.</d>', 'Kai: Come in.'],
  [
    '*She nods.* **Well**, a snake_case_name and 2 * 3',
    'She nods. Well, a snake_case_name and 2 * 3',
  ],
])('%j reads as %j', (content, text) => expect(plainWordsOf(content)).toBe(text))

test('the first words in brackets are what somebody does', () => {
  // Only the first pair of brackets is cut out, so the space on either side of it stays and
  // "(twice)" is kept.
  expect(splitAction('I nod (smiling) and wave (twice)')).toEqual({
    text: 'I nod  and wave (twice)',
    action: 'smiling',
  })
  // The pattern wants at least one character between the brackets, so nothing matches and nothing
  // is removed.
  expect(splitAction('Nothing ()')).toEqual({ text: 'Nothing ()', action: '' })
})

test('a share text goes without pictographs, and not on for ever', () => {
  expect(cleanShareText('✨ Come #now ⭐️')).toBe('Come now')
  expect(cleanShareText('🔥✨')).toBe('')
  expect(cleanShareText('a'.repeat(250))).toBe(`${'a'.repeat(200)}...`)
})

test('a message as one line, and in pieces', () => {
  // The line is trimmed and joined to "One two" before it is cut at 5 characters.
  expect(formatMessageText(' One\n two ', 5)).toBe('One t...')
  expect(parseHtmlToSegments('I <b class="x">really</b> <br>mean <i>it</i>')).toEqual([
    'I',
    'really',
    'mean',
    'it',
  ])
  expect(parseHtmlToSegments('<b></b>')).toEqual([''])
})
