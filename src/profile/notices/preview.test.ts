import { expect, test } from 'vitest'
import { previewOf } from './preview'

test.each([
  ['About <b>speed</b>.\n\n- Chats\n- Replies', 'About speed. · Chats · Replies'],
  ['今週は<b>速さ</b>です。', '今週は速さです。'],
  ['<h2>Small things</h2><p>Long names</p>', 'Small things · Long names'],
])('%j reads %j on one line', (content, words) => {
  expect(previewOf(content)).toBe(words)
})
