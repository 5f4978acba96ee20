import { expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import { switchTab } from '@/platform/pages'
import type { ChatRoom } from '../room'
import { createCardFromConversation } from './createCard'

vi.mock('@/api/http', () => ({ http: { get: vi.fn(), post: vi.fn() } }))
vi.mock('@/platform/pages', () => ({ switchTab: vi.fn(async () => {}) }))
vi.mock('./readiness', () => ({ canGenerate: () => true }))

test('a room takes no second order while it waits to be left', async () => {
  vi.useFakeTimers()
  const answer = { statusCode: 200, data: { taskId: 't1' }, header: {} }
  vi.mocked(http.get).mockRejectedValue(new Error('no card yet'))
  vi.mocked(http.post).mockResolvedValue(answer as never)
  const room = { isActive: true, conversationId: 'c1', timeline: [] } as never as ChatRoom
  const made = createCardFromConversation(room)
  await vi.advanceTimersByTimeAsync(1000)
  await createCardFromConversation(room)
  expect(http.post).toHaveBeenCalledTimes(1)
  await vi.runAllTimersAsync()
  await made
  expect(switchTab).toHaveBeenCalledTimes(1)
  vi.useRealTimers()
})
