/*
 * Checks in a browser what Enter does in a message field: it sends where a listener for sending is
 * given, breaks the line where none is, and sends nothing when it ends a word of an input method.
 * Each test opens its own field, whose model is kept in step by rendering again.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import MessageField from './MessageField.vue'

async function open(onSend?: () => void) {
  const props = { modelValue: 'Hi', placeholder: 'Say something', onSend }
  const screen = await render(MessageField, {
    props: {
      ...props,
      'onUpdate:modelValue': (text: string) => screen.rerender({ modelValue: text }),
    },
  })
  const field = screen.getByRole('textbox', { name: 'Say something' })
  await field.click()
  return field
}

test('Enter sends, and with Shift it breaks the line', async () => {
  const onSend = vi.fn()
  const field = await open(onSend)
  await userEvent.keyboard('{Shift>}{Enter}{/Shift}there')
  await expect.element(field).toHaveValue('Hi\nthere')
  expect(onSend).not.toHaveBeenCalled()
  await userEvent.keyboard('{Enter}')
  expect(onSend).toHaveBeenCalledOnce()
  // Nobody clears the model on sending, so the same text shows that Enter added no second line
  // break.
  await expect.element(field).toHaveValue('Hi\nthere')
})

test('where nothing is sent by Enter it breaks the line', async () => {
  const field = await open()
  await userEvent.keyboard('{Enter}there')
  await expect.element(field).toHaveValue('Hi\nthere')
})

test.each([
  ['while the word is open', { isComposing: true }],
  ['in Safari, where the word has just closed', { keyCode: 229 }],
])('Enter that ends a word of an input method sends nothing: %s', async (_, told) => {
  const onSend = vi.fn()
  const field = await open(onSend)
  const enter = new KeyboardEvent('keydown', { key: 'Enter', cancelable: true, ...told })
  // `dispatchEvent` returns false once a cancelable event is prevented, so true means that the key
  // was left to the input method.
  expect(field.element().dispatchEvent(enter)).toBe(true)
  expect(onSend).not.toHaveBeenCalled()
})
