/*
 * Checks how an announcement shrinks to one line: inline tags vanish without a gap, list items and
 * heading ends become ' · ', and the lone star of '2 * 3' stays.
 */
import { expect, test } from 'vitest'
import { previewOf } from './preview'

test.each([
  ['About <b>speed</b>.\n\n- Chats\n- Replies', 'About speed. · Chats · Replies'],
  ['今週は<b>速さ</b>です。', '今週は速さです。'],
  ['<h2>Small things</h2><p>Long names</p>', 'Small things · Long names'],
  ['<p>Hello&nbsp;there</p>\n', 'Hello there'],
  [
    '## When\n**Friday** at 8, *at ours*. 2 * 3 `chairs`',
    'When Friday at 8, at ours. 2 * 3 chairs',
  ],
  ['今週は**速さ**です。[見る](/pages/x)', '今週は速さです。見る'],
])('%j reads %j on one line', (content, words) => {
  expect(previewOf(content)).toBe(words)
})
