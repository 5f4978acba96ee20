/*
 * Checks how long a closed notice stays hidden, with a fake clock and with a Map in place of
 * `localStorage` that is emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { activeNotice, dismiss } from './notice'

const day = 24 * 3_600_000
const notices = [{ title: 'no id' }, { id: 'first' }, { id: 2 }]
const kept = new Map<string, string>()

beforeEach(() => {
  kept.clear()
  vi.useFakeTimers()
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  })
})

test('a closed notice makes room for the next one for seven days', () => {
  expect(activeNotice(notices)).toEqual({ id: 'first' })
  dismiss('first')
  vi.advanceTimersByTime(7 * day - 1)
  expect(activeNotice(notices)).toEqual({ id: 2 })
  dismiss(2)
  expect(activeNotice(notices)).toBeUndefined()
  // The limit itself no longer counts: after 604,799,999 ms the notice is still hidden, after
  // 604,800,000 it is back.
  vi.advanceTimersByTime(1)
  expect(activeNotice(notices)).toEqual({ id: 'first' })
})

test.each(['"soon"', '0', '{'])('%s as the time of closing hides nothing', (time) => {
  kept.set('vx:chat:notice_dismissed_first', time)
  expect(activeNotice(notices)).toEqual({ id: 'first' })
})
