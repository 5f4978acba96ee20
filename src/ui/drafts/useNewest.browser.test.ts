import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, reactive, vModelText, withDirectives } from 'vue'
import { pageKey } from '@/platform/pages/hooks'
import { takeNewer } from './takeNewer'
import { useNewest } from './useNewest'

test.each([
  { word: 'gives up', left: 'At night.', shown: 'At noon.' },
  { word: 'writes', left: 'At night. に', shown: 'At night. に' },
])('a newer text waits for the word that an input method $word', async ({ left, shown }) => {
  const saved = { text: 'At night.' }
  const form = reactive({ ...saved })
  const Form = defineComponent(() => {
    useNewest(
      () => Promise.resolve({ text: 'At noon.' }),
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
  field.dispatchEvent(new CompositionEvent('compositionstart'))
  field.value = 'At night. に'
  document.dispatchEvent(new Event('visibilitychange'))
  await new Promise((resolve) => setTimeout(resolve))
  expect(field.value).toBe('At night. に')
  field.value = left
  field.dispatchEvent(new CompositionEvent('compositionend'))
  await expect.poll(() => field.value).toBe(shown)
  expect(form.text).toBe(shown)
})
