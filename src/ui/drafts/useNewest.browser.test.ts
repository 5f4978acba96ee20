import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, reactive, vModelText, withDirectives } from 'vue'
import { besideTyping } from '@/platform/besideTyping'
import { pageKey } from '@/platform/pages/hooks'
import { takeNewer } from './takeNewer'
import { useNewest } from './useNewest'

/** A field with the caret in it, of whose text another device has a newer one. */
async function openField(newer: string) {
  const saved = { text: 'At night.' }
  const form = reactive({ ...saved })
  const Form = defineComponent(() => {
    useNewest(
      () => Promise.resolve({ text: newer }),
      (newest) => takeNewer(form, saved, newest),
    )
    const write = (text: string) => (form.text = text)
    return () =>
      withDirectives(h('input', { 'onUpdate:modelValue': write }), [[vModelText, form.text]])
  })
  const page = { visible: true }
  const screen = await render(Form, { global: { provide: { [pageKey as symbol]: page } } })
  const field = screen.getByRole('textbox').element() as HTMLInputElement
  field.focus()
  return { form, field }
}

const comeBack = () => document.dispatchEvent(new Event('visibilitychange'))

test.each([
  { word: 'gives up', left: 'At night.', shown: 'At noon.' },
  { word: 'writes', left: 'At night. に', shown: 'At night. に' },
])('a newer text waits for the word that an input method $word', async ({ left, shown }) => {
  const { form, field } = await openField('At noon.')
  field.dispatchEvent(new CompositionEvent('compositionstart'))
  field.value = 'At night. に'
  comeBack()
  await new Promise((resolve) => setTimeout(resolve))
  expect(field.value).toBe('At night. に')
  field.value = left
  field.dispatchEvent(new CompositionEvent('compositionend'))
  await expect.poll(() => field.value).toBe(shown)
  expect(form.text).toBe(shown)
})

test.each(['At night, by boat.', 'Only at night.'])(
  'in a newer text, “%s”, the caret stays at its word',
  async (newer) => {
    const { field } = await openField(newer)
    field.setSelectionRange(3, 8)
    comeBack()
    await expect.poll(() => field.value).toBe(newer)
    expect(newer.slice(field.selectionStart!, field.selectionEnd!)).toBe('night')
  },
)

test.each([
  ['keeps the field in sight in which somebody writes', 'input', true],
  ['moves the page to no button that was pressed before', 'button', false],
])('a longer text above it %s', async (_, focused, isInSight) => {
  const { field } = await openField('At noon.')
  field.after(document.createElement('button'))
  field.parentElement!.querySelector<HTMLElement>(focused)!.focus()
  // As in Safari.
  document.documentElement.style.overflowAnchor = 'none'
  const above = field.parentElement!.insertBefore(document.createElement('p'), field)
  await besideTyping(() => (above.style.height = '200vh'))
  expect(field.getBoundingClientRect().top < innerHeight).toBe(isInSight)
})
