/*
 * Mounts the filter in a browser and follows one reader through it: choices that are abandoned by
 * closing, then two that are confirmed. The steps build on each other, so their order matters.
 */
import { expect, test, vi } from 'vitest'
import { page } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { h, nextTick, shallowReactive } from 'vue'
import { loadTexts, setLocale } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import SquareFilter from './SquareFilter.vue'

const press = (name: string) => page.getByRole('button', { name, exact: true }).click()
const pressed = () =>
  [...document.querySelectorAll('[aria-pressed=true]')].map((chip) => chip.textContent.trim())

test('a filter counts once it is confirmed', async () => {
  await setLocale('en')
  await loadTexts(['feedFilter'])
  const tagOptions = [
    { value: 'featured', name: 'Picks' },
    { value: 'campus', name: 'Campus' },
    { value: 'wuxia', name: 'Wuxia' },
  ]
  const props = shallowReactive({ show: true, currentCardTypes: ['campus'], tagOptions })
  const onConfirm = vi.fn()
  // The props are read inside the render function, so a change to `props.show` renders the filter
  // again.
  await render(() => h(SquareFilter, { ...props, onConfirm }), {
    global: { provide: { [pageKey as symbol]: { visible: true, refusals: new Set() } } },
  })
  expect(page.getByText('Picks').elements()).toEqual([])

  await press('Wuxia')
  await press('Low to High')
  expect(pressed()).toEqual(['Low to High', 'Campus', 'Wuxia'])
  props.show = false
  await nextTick()
  props.show = true
  // Closing without confirming discards both presses: the chips are back to the default order and
  // the card types passed in.
  await expect.poll(pressed).toEqual(['High to Low', 'Campus'])

  // Campus is already on, so this press takes it off and leaves Wuxia alone. "All Types" then
  // clears the choice, which is reported as an empty list.
  await press('Wuxia')
  await press('Campus')
  await press('Confirm')
  await press('All Types')
  await press('Confirm')
  expect(onConfirm.mock.calls).toEqual([
    [{ order: 'desc', cardTypes: ['wuxia'] }],
    [{ order: 'desc', cardTypes: [] }],
  ])
})
