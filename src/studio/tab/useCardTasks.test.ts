/*
 * Checks that `useCardTasks` reports a finished card exactly once, even if no answer ever listed
 * it. The service always answers with no tasks, so an order that was marked is all that the tab
 * can go by.
 */
import { expect, test, vi } from 'vitest'
import { load } from '@/api/load'
import { markCardOrdered } from '../works'
import { useCardTasks } from './useCardTasks'

vi.mock('@/api/load', () => ({ load: vi.fn(async () => ({ tasks: [] })) }))
vi.mock('@/account', () => ({ useSession: () => ({ hasLogin: true, epoch: 0 }) }))
vi.mock('@/platform/foreground', () => ({ untilForeground: async () => {} }))
vi.mock('@/platform/pages', () => ({
  onShow: (hook: () => void) => hook(),
  onHide() {},
  onUnload() {},
}))

test('a card that is done before the tab asks is fetched once, whenever it was ordered', async () => {
  vi.useFakeTimers()
  const ended = vi.fn()
  const fetched = async (seconds: number) => {
    // Cleared first, so each count covers only its own stretch of time.
    ended.mockClear()
    await vi.advanceTimersByTimeAsync(1000 * seconds)
    return ended.mock.calls.length
  }
  markCardOrdered()
  useCardTasks(ended)
  expect(await fetched(1)).toBe(1)
  expect(await fetched(15)).toBe(0)

  // The tab is asking already, so the answer tells nothing of this one.
  vi.mocked(load).mockImplementationOnce(async () => {
    // Ordered while the request is under way: this answer must not count as the card's end, but
    // the next one does.
    markCardOrdered()
    return { tasks: [] }
  })
  expect(await fetched(15)).toBe(0)
  expect(await fetched(15)).toBe(1)
  vi.useRealTimers()
})
