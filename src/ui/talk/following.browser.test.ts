/*
 * Drives the follower with real layout and hand-made input events. Each test starts idle at the
 * top of a 2000px timeline in a 400px scroller, so the end lies at a scrollTop of 1600. Tests act,
 * wait for a drawing, then read the distance to the end or the state.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { Following } from './following'

let scroller: HTMLElement
let timeline: HTMLElement
let following: Following
let detach: () => void

beforeEach(() => {
  scroller = document.createElement('div')
  timeline = document.createElement('div')
  scroller.style.cssText = 'height: 400px; overflow: auto'
  timeline.style.height = '2000px'
  scroller.append(timeline)
  document.body.append(scroller)
  following = new Following()
  detach = following.attach(scroller)
})
afterEach(() => {
  detach()
  scroller.remove()
})

/**
 * The timeout lets the frame finish first: resize observers run after animation frame callbacks,
 * and following depends on them.
 */
const drawn = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)))
const distance = () => scroller.scrollHeight - scroller.scrollTop - scroller.clientHeight

async function grow(height: number) {
  timeline.style.height = `${timeline.offsetHeight + height}px`
  await drawn()
}

async function scrollBy(step: number) {
  scroller.scrollTop += step
  await drawn()
}

/**
 * A positive move pulls the page down, towards older rows. These events scroll nothing by
 * themselves, so tests that need movement set scrollTop as well.
 */
function touch(move: number) {
  const at = (clientY: number) => [new Touch({ identifier: 1, target: scroller, clientY })]
  scroller.dispatchEvent(new TouchEvent('touchstart', { touches: at(200) }))
  scroller.dispatchEvent(new TouchEvent('touchmove', { touches: at(200 + move) }))
  scroller.dispatchEvent(new TouchEvent('touchend', { touches: [] }))
}

test('the end stays in sight while the timeline grows', async () => {
  following.toEnd()
  await drawn()
  await grow(300)
  expect(distance()).toBe(0)
})

test.each([
  new WheelEvent('wheel', { deltaY: -50 }),
  new KeyboardEvent('keydown', { key: 'ArrowUp' }),
])('a reader who goes up is left alone until the end is near again', async (up) => {
  following.toEnd()
  await drawn()
  scroller.dispatchEvent(up)
  await scrollBy(-50)
  // Must change nothing, since it only starts from idle and the reader has paused. The distance is
  // then 50 scrolled plus 100 grown.
  following.toEnd()
  await grow(100)
  expect(distance()).toBe(150)

  // 150 less 90 leaves 60, which isn't yet below the limit of 60; one more pixel is.
  await scrollBy(90)
  expect(following.state).toBe('paused')
  await scrollBy(1)
  expect(following.state).toBe('following')
})

test.each([
  [15, 'following'],
  [16, 'paused'],
])('a finger that pulls the page down by %i px leaves it %s', async (move, state) => {
  following.toEnd()
  await drawn()
  touch(move)
  expect(following.state).toBe(state)
})

test.each([
  [399, 'following'],
  [400, 'paused'],
])('a swipe onward that ends %i px from the end leaves it %s', async (left, state) => {
  // Pauses first, as only a paused reader can be brought back by a swipe. The limit is the
  // scroller's own height of 400, exclusive.
  touch(100)
  await scrollBy(1600 - left)
  touch(-120)
  expect(following.state).toBe(state)
})

test('sending a message brings the reader back', async () => {
  touch(100)
  following.resume()
  await drawn()
  expect(distance()).toBe(0)
})

test('what is being read stays in its place when older messages come on top', async () => {
  const [row, older] = [document.createElement('p'), document.createElement('p')]
  older.style.height = '700px'
  timeline.append(row)
  const top = row.getBoundingClientRect().top
  await following.keepPlace(row, async () => timeline.prepend(older))
  expect(row.getBoundingClientRect().top).toBe(top)
})

test('rows that give way to higher ones at once don’t count as a reader who goes up', async () => {
  following.toEnd()
  await drawn()
  // The end moves from 1600 to 1300, a jump of 300 that would count as going up if the height
  // hadn't changed too.
  timeline.style.height = '1700px'
  // Whoever measures now has the browser move the page up.
  expect(distance()).toBe(0)
  await grow(600)
  expect(distance()).toBe(0)
})
