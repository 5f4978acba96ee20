/*
 * Checks in a browser how `vLongest` keeps a field within its limit, counted in code points: typed
 * and pasted text is shortened before it goes in, while a word of an input method is cut only once
 * it has ended. Text comes through the DevTools protocol or the simulated keyboard, so the browser
 * itself raises the events that the directive listens to.
 */
import { expect, test, vi } from 'vitest'
import { cdp, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, nextTick, ref, withDirectives } from 'vue'
import GrowingField from './GrowingField.vue'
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

/** As a keyboard with emoji does, or a paste. */
const insert = (text: string) => cdp().send('Input.insertText', { text })

test.each([
  ['as many emoji as letters', '', 0, '🙂🙂🙂🙂', '🙂🙂🙂'],
  ['nothing more in the middle of a full text', 'abc', 1, 'x', 'abc'],
  ['the beginning of what is too long', 'ac', 1, 'bx', 'abc'],
  ['no more of a text from before the limit, which stays', 'abcdef', 6, 'x', 'abcdef'],
])('a field of three takes %s', async (_, text, caret, typed, expected) => {
  const { value, field } = await openField(text, 3)
  field.setSelectionRange(caret, caret)
  await insert(typed)
  await nextTick()
  expect(value.value).toBe(expected)
  expect(field.value).toBe(expected)
})

test('a full field keeps its caret, and what can be undone', async () => {
  // These are four UTF-16 units but three signs: there is room for 'b', and then 'x', 'y' and the
  // emoji are refused.
  const { value, field } = await openField('a🙂c', 4)
  field.setSelectionRange(1, 1)
  await userEvent.keyboard('bxy')
  await insert('🙂')
  expect(value.value).toBe('ab🙂c')
  expect(field.selectionStart).toBe(2)
  // One undo takes back 'b', so the refused signs left no step of their own.
  await userEvent.keyboard('{Control>}z{/Control}')
  expect(value.value).toBe('a🙂c')
})

test('whoever puts something into a long text that is full loses nothing of its end', async () => {
  const props = { label: 'Prompt', modelValue: 'a🙂c', maxLength: 3, inCodePoints: true }
  const field = (await render(GrowingField, { props })).container.querySelector('textarea')!
  field.focus()
  field.setSelectionRange(0, 0)
  await userEvent.keyboard('x')
  expect(field.value).toBe('a🙂c')
})

test('who writes Japanese sees a word whole until it is chosen, and then what there is room for', async () => {
  const { value, field } = await openField('a🙂', 4)
  field.setSelectionRange(1, 1)
  const text = 'かきく'
  await cdp().send('Input.imeSetComposition', { text, selectionStart: 3, selectionEnd: 3 })
  expect(field.value).toBe('aかきく🙂')
  // The chosen word makes five signs where four may stand, so its own last sign goes and not the
  // emoji behind it.
  await insert(text)
  expect(value.value).toBe('aかき🙂')
  expect(field.selectionStart).toBe(3)
})

test('a word that begins like the text behind it leaves that text whole', async () => {
  const { value, field } = await openField('きょうは', 6)
  field.setSelectionRange(0, 0)
  const text = 'きょう'
  await cdp().send('Input.imeSetComposition', { text, selectionStart: 3, selectionEnd: 3 })
  await insert(text)
  // Seven signs are one too many. The caret stood at 0, so the new word is the first three signs
  // and loses its third. Matching the beginnings without regard to the caret would cut the old
  // text and give 'きょうきょは'.
  expect(value.value).toBe('きょきょうは')
})

test.each([
  ['elsewhere', 6],
  ['elsewhere in the field', 1],
])('a word that ends with a tap %s, as on phones, is cut as well', async (_, caret) => {
  const { value, field } = await openField('abcd', 5)
  await cdp().send('Input.imeSetComposition', { text: 'ef', selectionStart: 2, selectionEnd: 2 })
  // Moving the caret and leaving the field end the word without another insertion, so only the cut
  // at `compositionend` can shorten it.
  field.setSelectionRange(caret, caret)
  field.blur()
  expect(value.value).toBe('abcde')
  expect(field.value).toBe('abcde')
})

test('a word that is changed in a full field keeps its end, wherever the next tap is', async () => {
  const { value, field } = await openField('a world', 7)
  const place = { selectionStart: 4, selectionEnd: 4, replacementStart: 2, replacementEnd: 7 }
  await cdp().send('Input.imeSetComposition', { text: 'worxld', ...place })
  expect(field.value).toBe('a worxld')
  field.setSelectionRange(8, 8)
  field.blur()
  // 'a worxld' is one sign too long. Both texts end in 'ld', so the 'x' before it goes, and the
  // caret behind the cut moves from 8 to 7.
  expect(value.value).toBe('a world')
  expect(field.selectionStart).toBe(7)
})

test('Enter sends the form of a full field', async () => {
  const { field } = await openField('abc', 3)
  const form = document.createElement('form')
  const send = vi.fn((event: Event) => event.preventDefault())
  form.addEventListener('submit', send)
  field.replaceWith(form)
  form.append(field)
  // Moving the field into the form took its focus away.
  field.focus()
  await userEvent.keyboard('{Enter}')
  expect(send).toHaveBeenCalledOnce()
})
