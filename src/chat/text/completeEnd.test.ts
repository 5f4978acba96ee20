/*
 * Pairs the beginning of a reply with what is shown of it: open emphasis gets its closing marks,
 * while code, 2*3 and finished emphasis stay as written.
 */
import { expect, test } from 'vitest'
import { completeEnd } from './completeEnd'

test.each([
  ['She *turns her', 'She *turns her*'],
  ['She *turns her ', 'She *turns her*'],
  ['a\n**Nobo', 'a\n**Nobo**'],
  ['*Rain.* "Well', '*Rain.* "Well'],
  ['It ends *', 'It ends '],
  ['Choose:\n-', 'Choose:\n'],
  ['Choose:\n- a', 'Choose:\n- a'],
  ['a `b *c', 'a `b *c'],
  ['Look:\n```js\na *b', 'Look:\n```js\na *b'],
  ['2*3', '2*3'],
  ['*我走近一步。*让我', '*我走近一步。*让我'],
  ['让我看看*走近', '让我看看*走近*'],
])('%j', (text, shown) => {
  expect(completeEnd(text)).toBe(shown)
})
