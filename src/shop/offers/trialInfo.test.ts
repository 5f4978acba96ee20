/*
 * Checks how many seconds of a stored trial are left, with storage stubbed and the time passed in.
 */
import { expect, test, vi } from 'vitest'
import { takeTrialSeconds } from './trialInfo'

// Ten seconds have gone: 3600 leaves 3590, while 5 would fall below zero and stops at 0.
test.each([
  [{ show: true, remainingSeconds: 3600, timestamp: 0 }, 3590],
  [{ show: true, remainingSeconds: 5, timestamp: 0 }, 0],
  [{ show: false, remainingSeconds: 3600, timestamp: 0 }, 0],
  [undefined, 0],
])('ten seconds after the offer %o leaves %i seconds', (info, left) => {
  const getItem = () => (info ? JSON.stringify(info) : null)
  vi.stubGlobal('localStorage', { getItem, removeItem() {} })
  expect(takeTrialSeconds(10_000)).toBe(left)
})
