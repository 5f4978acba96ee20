/*
 * Checks in a browser that tab strips only report a tap, take one stop of the Tab key and draw
 * their indicator over the selected tab. In the tests of taps and keys `current` stays 0, so the
 * first tab has to remain the selected one whatever is chosen.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import VelmCapsuleTabs from './VelmCapsuleTabs.vue'
import VelmTabs from './VelmTabs.vue'

const tabs = ['Chats', { name: 'Follows', id: 7 }, 'Worlds']

test.each([
  ['VelmTabs', VelmTabs],
  ['VelmCapsuleTabs', VelmCapsuleTabs],
])('%s asks for a change and leaves it to the page', async (_, strip) => {
  const onChange = vi.fn()
  const screen = await render(strip, { props: { tabs, current: 0, onChange } })
  await screen.getByRole('tab', { name: 'Chats' }).click()
  // This tab is already the current one, and choosing it again is no change.
  expect(onChange).not.toHaveBeenCalled()
  await screen.getByRole('tab', { name: 'Follows' }).click()
  await screen.getByRole('tab', { name: 'Worlds' }).click()
  expect(onChange.mock.calls).toEqual([
    [{ index: 1, name: 'Follows', id: 7 }],
    [{ index: 2, name: 'Worlds' }],
  ])
  await expect.element(screen.getByRole('tab', { name: 'Chats', selected: true })).toBeVisible()
})

test('a strip is one stop of the Tab key, and the arrows walk through it', async () => {
  const onChange = vi.fn()
  const screen = await render(VelmTabs, { props: { tabs, current: 0, onChange } })
  await userEvent.keyboard('{Tab}')
  await expect.element(screen.getByRole('tab', { name: 'Chats' })).toHaveFocus()
  await userEvent.keyboard('{ArrowLeft}')
  await expect.element(screen.getByRole('tab', { name: 'Worlds' })).toHaveFocus()
  // From the last of three tabs, (2 + 1) % 3 = 0 leads back to the first, and the next step to
  // index 1. Walking alone reports nothing; Enter does.
  await userEvent.keyboard('{ArrowRight}{ArrowRight}{Enter}')
  expect(onChange).toHaveBeenCalledExactlyOnceWith({ index: 1, name: 'Follows', id: 7 })
})

test('the indicator covers the selected tab, even when the strip was hidden at first', async () => {
  const screen = await render(VelmTabs, { props: { tabs, current: 2 }, attrs: { hidden: true } })
  // Nothing is awaited between showing the strip and measuring it, so an indicator placed from
  // sizes read while hidden, which are zero, would fail here.
  screen.container.firstElementChild!.removeAttribute('hidden')
  const [slider, tab] = ['.slider', '[aria-selected=true]'].map((part) =>
    screen.container.querySelector(part)!.getBoundingClientRect(),
  )
  // With 0 digits, `toBeCloseTo` accepts a difference of less than half a pixel.
  expect(slider!.left).toBeCloseTo(tab!.left, 0)
  expect(slider!.width).toBeCloseTo(tab!.width, 0)
})
