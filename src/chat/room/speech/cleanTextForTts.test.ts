import { expect, test } from 'vitest'
import { cleanTextForTts, isTextSuitableForTts } from './cleanTextForTts'

test.each([
  ['Hello (she smiles) there', 'Hello there'],
  ['她说（低声）你好。。。', '她说你好。'],
  ['# Night\n- *sighs* It rains\n2. Still &amp; quiet', 'Night It rains Still quiet'],
  ['> quoted\nsaid `code` ![a](b) [here](https://a.b)', 'said here'],
  ['```js\nlet a\n``` www.a.bc me@a.bc :smile: 🙂❤️ ok', 'ok'],
  ['Good ^_^ x.x fox.on the box-office', 'Good fox.on the box-office'],
  ['orz Orzo ★ → "well"!!', 'Orzo "well"!'],
  ['(waves)', ''],
  ['🙂 …', ''],
])('%s', (text, said) => {
  expect(cleanTextForTts(text)).toBe(said)
})

test('one letter is nothing to say', () => {
  expect(isTextSuitableForTts('A')).toBe(false)
  expect(isTextSuitableForTts('Oh')).toBe(true)
})
