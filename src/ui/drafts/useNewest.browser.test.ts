/*
 * Checks in a real browser that a text arriving from elsewhere doesn't disturb somebody who is
 * typing. The first tests put a newer text into a focused field, through useNewest and takeNewer,
 * and look at the input method and the selection. The others let a text above the field grow
 * inside besideTyping and measure whether field and page stay in place.
 */
import { expect, onTestFinished, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, reactive, vModelText, withDirectives } from 'vue'
import { besideTyping } from '@/platform/besideTyping'
import { painted } from '@/platform/painted'
import { pageKey } from '@/platform/pages/hooks'
import { stack, type OpenPage } from '@/platform/pages/openPages'
import { takeNewer } from './takeNewer'
import { useNewest } from './useNewest'

/** A field with the caret in it, of whose text another device has a newer one. */
async function openField(newer: string) {
  // Form and saved state start out equal, so the field counts as untouched and may take the newer
  // text.
  const saved = { text: 'At night.' }
  const form = reactive({ ...saved })
  const Form = defineComponent(() => {
    useNewest(
      () => Promise.resolve({ text: newer }),
      (newest) => takeNewer(form, saved, newest),
    )
    const write = (text: string) => (form.text = text)
    // What v-model does in a template, written by hand. The directive also holds back updates of
    // the form while a word is being composed.
    return () =>
      withDirectives(h('input', { 'onUpdate:modelValue': write }), [[vModelText, form.text]])
  })
  const page = { visible: true }
  const screen = await render(Form, { global: { provide: { [pageKey as symbol]: page } } })
  const field = screen.getByRole('textbox').element() as HTMLInputElement
  field.focus()
  return { form, field }
}

/**
 * Stands for the user's return to the page; the event alone is sent, and the visibility itself
 * doesn't change.
 */
const comeBack = () => document.dispatchEvent(new Event('visibilitychange'))

test.each([
  { word: 'gives up', left: 'At night.', shown: 'At noon.' },
  { word: 'writes', left: 'At night. に', shown: 'At night. に' },
])('a newer text waits for the word that an input method $word', async ({ left, shown }) => {
  const { form, field } = await openField('At noon.')
  field.dispatchEvent(new CompositionEvent('compositionstart'))
  // Set without an input event: the field shows the unfinished word while the form still has the
  // old text.
  field.value = 'At night. に'
  comeBack()
  // Gives the newer text, whose promise is resolved at once, the time to arrive. Only then does
  // the next line prove that it waits.
  await new Promise((resolve) => setTimeout(resolve))
  expect(field.value).toBe('At night. に')
  field.value = left
  // Vue answers this with an input event, which brings the field's text into the form. If that is
  // 'At night.' again, nothing was changed and the newer text is taken; otherwise the user's own
  // stays.
  field.dispatchEvent(new CompositionEvent('compositionend'))
  await expect.poll(() => field.value).toBe(shown)
  expect(form.text).toBe(shown)
})

test.each(['At night, by boat.', 'Only at night.'])(
  'in a newer text, “%s”, the caret stays at its word',
  async (newer) => {
    const { field } = await openField(newer)
    // Selects 'night' in 'At night.'. In 'Only at night.' the same word stands at 8 to 13, so the
    // selection has to move along.
    field.setSelectionRange(3, 8)
    comeBack()
    await expect.poll(() => field.value).toBe(newer)
    expect(newer.slice(field.selectionStart!, field.selectionEnd!)).toBe('night')
  },
)

/** A page that scrolls, with a text above a field and a button. One of these has the focus. */
async function openPage({ anchor = 'none', scrolled = 0, focused = 'input' }) {
  const { field } = await openField('At noon.')
  const scroller = document.createElement('div')
  // With 'auto' the browser may keep the place by itself, though not while the page is scrolled to
  // its very top. With 'none' it leaves that to the code.
  scroller.style.cssText = `height: 400px; overflow: auto; overflow-anchor: ${anchor}`
  field.before(scroller)
  const [above, below] = [document.createElement('p'), document.createElement('p')]
  above.style.height = '90px'
  below.style.height = '900px'
  scroller.append(above, field, document.createElement('button'), below)
  // Moving the field into the scroller took its focus away. Focusing can scroll as well, so the
  // position is set after it.
  scroller.querySelector<HTMLElement>(focused)!.focus()
  scroller.scrollTop = scrolled
  stack.value = [{ scroller } as Partial<OpenPage> as OpenPage]
  // The stack is shared by the whole module and would otherwise reach into the next test.
  onTestFinished(() => void (stack.value = []))
  return { scroller, above, place: () => Math.round(field.getBoundingClientRect().top) }
}

test.each([
  { anchor: 'none' },
  { anchor: 'none', scrolled: 40 },
  { anchor: 'auto' },
  { anchor: 'auto', scrolled: 40 },
])(
  'a longer text above it leaves the field in which somebody writes where it is: %o',
  async (how) => {
    const { above, place } = await openPage(how)
    await painted()
    const before = place()
    // The text grows from 90 to 300 pixels, so the page has to scroll 210 further for the field to
    // stay.
    await besideTyping(() => (above.style.height = '300px'))
    expect(place()).toBe(before)
    // A correction by the browser itself may come with the next paint, and must not be added to
    // the first.
    await painted()
    expect(place()).toBe(before)
  },
)

test('whoever scrolls right after it isn’t thrown back', async () => {
  const { scroller, above } = await openPage({})
  // Not awaited yet, so that the scrolling below falls in the midst of it.
  const taken = besideTyping(() => (above.style.height = '2000px'))
  await new Promise((resolve) => setTimeout(resolve))
  scroller.scrollTop = 0
  await taken
  expect(scroller.scrollTop).toBe(0)
})

test.each([
  ['button that was pressed before', { focused: 'button' }],
  ['field that is out of sight', { scrolled: 700 }],
])('a longer text moves the page to no %s', async (_, how) => {
  const { scroller, above } = await openPage(how)
  // Read back and not assumed, as a browser caps the position at the end of the content.
  const before = scroller.scrollTop
  await besideTyping(() => (above.style.height = '2000px'))
  expect(scroller.scrollTop).toBe(before)
})
