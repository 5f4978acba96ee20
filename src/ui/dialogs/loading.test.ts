/*
 * Checks how overlapping waits share one overlay, on fake timers so that the 30 seconds pass at
 * once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { loadingManager, shownLoading } from './loading'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  // The waits are kept in the module, so one left over would hold the overlay in the next test.
  loadingManager.forceHide()
  vi.useRealTimers()
})

test('the overlay stays until the last wait ends', () => {
  loadingManager.show()
  loadingManager.show()
  loadingManager.hide()
  expect(shownLoading()).toBeDefined()
  loadingManager.hide()
  expect(shownLoading()).toBeUndefined()
})

test("a page that was left can't hide the overlay of the next one", () => {
  const old = loadingManager.show()
  loadingManager.forceHide()
  loadingManager.show()
  // The handle was already cleared, so nothing is removed and the newer wait remains.
  loadingManager.hide(old)
  expect(shownLoading()).toBeDefined()
})

test('a forgotten overlay hides 30 s after the last wait began', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  loadingManager.show()
  vi.advanceTimersByTime(20_000)
  loadingManager.show()
  // The second show at 20 s restarted the clock, so the overlay ends at 50 s; this stops at 49.999
  // s.
  vi.advanceTimersByTime(29_999)
  expect(shownLoading()).toBeDefined()
  vi.advanceTimersByTime(1)
  expect(shownLoading()).toBeUndefined()
  expect(warn).toHaveBeenCalledExactlyOnceWith('[loading] 載入框逾時自動隱藏 (30秒)')
})
