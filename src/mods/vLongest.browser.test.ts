/*
 * Checks in a real browser that a field with the directive cuts surplus text at the caret, and
 * that the bound value and the field agree afterwards. A real browser is needed because the edit
 * has to raise genuine input events.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, nextTick, ref, withDirectives } from 'vue'
import { vLongest } from './vLongest'

async function openField(text: string, longest: number) {
  const value = ref(text)
  const Field = defineComponent(() => () => {
    const onInput = (event: Event) => (value.value = (event.target as HTMLInputElement).value)
    return withDirectives(h('input', { value: value.value, onInput }), [[vLongest, longest]])
  })
  const screen = await render(Field)
  const field = screen.container.querySelector('input')!
  field.focus()
  return { value, field }
}

// In the third row 'abxc' is one sign over, so the x before the caret goes and the c after it
// stays.
test.each([
  ['as many emoji as letters', '', 0, '🙂🙂🙂🙂', '🙂🙂🙂'],
  ['nothing more in the middle of a full text', 'abc', 1, 'x', 'abc'],
  ['the beginning of what is too long', 'ac', 1, 'bx', 'abc'],
  ['no more of a text from before the limit, which stays', 'abcdef', 6, 'x', 'abcdef'],
])('a field of three takes %s', async (_, text, caret, typed, expected) => {
  const { value, field } = await openField(text, 3)
  field.setSelectionRange(caret, caret)
  // As a keyboard with emoji does, or a paste.
  document.execCommand('insertText', false, typed)
  // Vue renders the new value only on the next tick.
  await nextTick()
  expect(value.value).toBe(expected)
  expect(field.value).toBe(expected)
})
