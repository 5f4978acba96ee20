/*
 * Checks how soon text is passed on while the model's habits are unknown: markup goes out with its
 * first tag, other words only once the answer ends.
 */
import { expect, test } from 'vitest'
import { finalText } from './finalText'

test.each([
  ['a card is told from its first tag on', ['<sce', 'ne>'], '<sce'],
  ['a page in a fence likewise', ['```html\n', '<section>', 'Rain.'], '```html\n<section>'],
  ['other words may be thoughts', ['The user ', 'wants <b>tea</b>.'], 'The user wants <b>tea</b>.'],
])('of a model that has not answered yet, %s', async (_, answer, first) => {
  async function* pieces() {
    yield* answer.map((text) => ({ text }))
    yield { finishReason: 'stop' as const }
  }
  // Only the first piece matters here, since it shows how much was held back.
  const { value } = await finalText({ url: '', name: 'new' }, pieces()).next()
  expect(value).toEqual({ text: first })
})
