import { createPinia } from 'pinia'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import ReplyText from './ReplyText.vue'

test('a card that was stopped ends before the tag that is not whole', async () => {
  const text = '<scene><n>Rain.</n></scene><panel title="Bag"><item name="half a map, the'
  const { container } = await render(ReplyText, {
    props: { text, isV3: true, isLive: false, isCut: true },
    global: { plugins: [createPinia()] },
  })
  await expect.poll(() => container.textContent).toContain('Rain.')
  expect(container.textContent).not.toContain('half a map')
})
