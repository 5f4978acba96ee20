/*
 * Plays a hand on a rail of cards with made-up pointer and wheel events, then reads how far the
 * rail has moved and which clicks got through. The listeners go onto the window once, while a
 * fresh rail is put up before each test. Its five cards of 180 pixels in a width of 200 leave 900
 * - 200 = 700 to scroll.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { moveRailsByMouse } from './rails'

const opened = vi.fn()
let rail: HTMLElement
let card: HTMLElement

beforeAll(moveRailsByMouse)
beforeEach(() => {
  opened.mockClear()
  document.body.innerHTML = `<div style="display: flex; width: 200px; height: 40px; overflow-x: auto">
    ${'<button style="flex: none; width: 180px; scroll-snap-align: start">Card</button>'.repeat(5)}</div>`
  rail = document.querySelector('div')!
  card = document.querySelector('button')!
  card.addEventListener('click', opened)
  // A layer lets none out.
  rail.addEventListener('pointerdown', (event) => event.stopPropagation())
})

/** Resolves when the hand has left the rail. */
async function pull(from: number, to: number, pointerType = 'mouse') {
  const point = (type: string, clientX: number, buttons: number) =>
    card.dispatchEvent(
      new PointerEvent(type, { bubbles: true, cancelable: true, pointerType, clientX, buttons }),
    )
  point('pointerdown', from, 1)
  point('pointermove', to, 1)
  point('pointerup', to, 0)
  // The click must follow in the same turn: the drag drops its listeners in a timeout after
  // pointerup, and until then it swallows clicks.
  card.click()
  await new Promise((done) => setTimeout(done, 10))
}

test('a mouse drags a rail to any place and opens none of its cards', async () => {
  // With snapping left on, the rail would settle at a card's edge, 0 or 180, not at 150 - 50 =
  // 100.
  rail.style.scrollSnapType = 'x mandatory'
  await pull(150, 50)
  expect(rail.scrollLeft).toBe(100)
  expect(opened).not.toHaveBeenCalled()
  card.click()
  expect(opened).toHaveBeenCalledOnce()
})

// The slip of 3 pixels stays within the 6 allowed.
test.each([
  ['a click that slips a little', 150, 147, 'mouse'],
  ['a finger, which the browser follows itself', 150, 50, 'touch'],
])('%s is left alone', async (_, from, to, pointerType) => {
  await pull(from, to, pointerType)
  expect(rail.scrollLeft).toBe(0)
  expect(opened).toHaveBeenCalledOnce()
})

test('a wide line of code stays where it is while its text is selected', async () => {
  document.body.innerHTML = `<pre style="width: 200px; overflow-x: auto">${'code '.repeat(99)}</pre>`
  card = rail = document.querySelector('pre')!
  await pull(150, 50)
  expect(rail.scrollLeft).toBe(0)
})

test('the wheel moves a low strip to its end, and the page from there on', () => {
  const turn = () => {
    const event = new WheelEvent('wheel', { deltaY: 500, bubbles: true, cancelable: true })
    card.dispatchEvent(event)
    return event.defaultPrevented
  }
  card.dispatchEvent(new PointerEvent('pointerover', { bubbles: true, pointerType: 'mouse' }))
  // From 0 to 500, then to the end at 700; the third turn moves nothing, so its default is kept.
  expect([turn(), turn(), turn()]).toEqual([true, true, false])
  expect(rail.scrollLeft).toBe(700)
})
