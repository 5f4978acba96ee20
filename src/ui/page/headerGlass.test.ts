/*
 * Checks how a scroll offset is clamped to 0–80 and rounded down to steps of 4, from reading the
 * event to writing the page.
 */
import { expect, test } from 'vitest'
import { applyHeaderScroll, quantizeScrollY, scrollTopOf } from './headerGlass'

test.each([
  [-5, 0],
  [3, 0],
  [7, 4],
  [79, 76],
  [80, 80],
  [500, 80],
  ['far', 0],
])('an offset of %s frosts the header by %i', (y, frost) => {
  expect(quantizeScrollY(y)).toBe(frost)
})

test('both kinds of scroll events are understood', () => {
  expect(scrollTopOf({ detail: { scrollTop: 35 } })).toBe(35)
  expect(scrollTopOf({ scrollTop: '12' })).toBe(12)
  expect(scrollTopOf()).toBe(0)
})

test('a header changes once for near offsets', () => {
  const written: number[] = []
  // Reading gives the last value written, so 41 writes 40, and 43, which also rounds to 40, writes
  // nothing.
  const page = {
    get scrollY() {
      return written.at(-1) ?? 0
    },
    set scrollY(y) {
      written.push(y)
    },
  }
  for (const scrollTop of [41, 43]) applyHeaderScroll(page, { scrollTop })
  expect(written).toEqual([40])
})
