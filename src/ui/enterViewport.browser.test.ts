/*
 * Tries both ways in which an element gets its class: by coming into view on the web, and by a
 * timer in a phone shell.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { h, withDirectives } from 'vue'
import { device } from '@/platform/device'
import { enterViewport } from './enterViewport'

// The platform is shared by all tests here, so it goes back to the web after each.
afterEach(() => void (device.platform = 'web'))

const grid = () =>
  Array.from({ length: 12 }, (_, index) =>
    withDirectives(h('p', { style: 'height: 200px' }, index), [[enterViewport]]),
  )

const entered = (container: Element) => container.querySelectorAll('.vx-entered').length

test('an element enters once it has scrolled into view', async () => {
  const { container } = await render(grid)
  await expect.poll(() => entered(container)).toBeGreaterThan(0)
  const last = container.querySelector('p:last-child')!
  expect(last.className).toBe('')
  last.scrollIntoView({ block: 'center' })
  await expect.poll(() => last.className).toBe('vx-entered')
})

test('in a phone shell the elements of a grid follow one another', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  device.platform = 'android'
  const { container } = await render(grid)
  // The clock adds up, so each step advances by the difference: 0, 40, then 280. Delays grow by 40
  // ms and stop at 320, by when all 12 are in.
  const counts = [0, 40, 320].map((at, index, times) => {
    vi.advanceTimersByTime(at - (times[index - 1] ?? 0))
    return entered(container)
  })
  vi.useRealTimers()
  expect(counts).toEqual([1, 2, 12])
})
