/*
 * Tries a swipeable row with the mouse, the keyboard and a dialog that moves the focus. showRows()
 * draws two rows, each with one action, and returns spies for opening and choosing. Whether a row
 * is open is read from the left edge of its content, compared with where it rested before.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { h } from 'vue'
import '../tokens.css'
import '../base.css'
import SwipeRow from './SwipeRow.vue'

async function showRows() {
  const open = vi.fn()
  const chosen = vi.fn()
  const row = (name: string) =>
    h(SwipeRow, { actions: [{ name: `Pin ${name}` }], onSelect: () => chosen(name) }, () =>
      h('button', { style: 'width: 100%; height: 80px', onClick: () => open(name) }, name),
    )
  const screen = await render(() => [row('first'), row('second')])
  // The exact match is needed: "first" is also part of the action's name, "Pin first".
  const content = (name: string) => screen.getByRole('button', { name, exact: true })
  const drag = (name: string, to: number) => {
    const element = content(name).element()
    const send = (type: string, x: number) =>
      element.dispatchEvent(
        new PointerEvent(type, {
          clientX: x,
          clientY: 9,
          isPrimary: true,
          bubbles: true,
          pointerId: 1,
          pointerType: 'mouse',
        }),
      )
    // A drag by -100 passes through 300, 250 and 200, to the left.
    send('pointerdown', 300)
    send('pointermove', 300 + to / 2)
    send('pointermove', 300 + to)
    send('pointerup', 300 + to)
    // Browsers send a click after a mouse is released, too. The row has to swallow it, or each
    // drag would open the row.
    element.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true }))
  }
  const shift = (name: string) => content(name).element().getBoundingClientRect().left
  return { screen, content, drag, shift, open, chosen }
}

test('a mouse drags the actions out, one row at a time, and opens nothing by it', async () => {
  const { content, drag, shift, open } = await showRows()
  const rest = shift('first')
  drag('first', -100)
  await expect.poll(() => shift('first')).toBeLessThan(rest - 50)
  drag('second', -100)
  await expect.poll(() => shift('first')).toBe(rest)
  // The first click on an open row only closes it; the next one, on the closed row, opens its
  // content.
  await content('second').click()
  await expect.poll(() => shift('second')).toBe(rest)
  expect(open).not.toHaveBeenCalled()
  await content('second').click()
  expect(open).toHaveBeenCalledWith('second')
})

test('the keyboard reaches the actions', async () => {
  const { content, shift, chosen } = await showRows()
  const rest = shift('first')
  ;(content('first').element() as HTMLElement).focus()
  await userEvent.keyboard('{Tab}')
  // Focus on an action has to draw it out, or the keyboard would act on something out of sight.
  await expect.poll(() => shift('first')).toBeLessThan(rest - 50)
  await userEvent.keyboard('{Enter}')
  expect(chosen).toHaveBeenCalledWith('first')
})

test('a row stays closed when a declined question gives the focus back', async () => {
  const { content, drag, shift } = await showRows()
  const rest = shift('first')
  drag('first', -100)
  await expect.poll(() => shift('first')).toBeLessThan(rest - 50)
  await userEvent.click(document.querySelector('.actions button')!)
  // A modal dialog gives the focus back on closing to what had it before. That return must not
  // draw the row open the way Tab does.
  const question = document.body.appendChild(document.createElement('dialog'))
  question.showModal()
  question.close()
  question.remove()
  // The focus has to end on the content, because on the action it would hold the row open.
  await expect.element(content('first')).toHaveFocus()
  await expect.poll(() => shift('first')).toBe(rest)
})
