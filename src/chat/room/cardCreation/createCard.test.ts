/*
 * Runs the card order against mocked requests, with the real dialogs answered by the tests. It
 * covers the lock on a room, the questions about an existing card and what is posted after each
 * answer. The mocks keep their calls from test to test, so the later tests clear `http.post`
 * before they count.
 */
import { expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import { switchTab } from '@/platform/pages'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'
import type { ChatRoom } from '../room'
import { createCardFromConversation } from './createCard'

vi.mock('@/api/http', () => ({ http: { get: vi.fn(), post: vi.fn() } }))
// It has to return a promise, as the tested code calls `.catch` on the result.
vi.mock('@/platform/pages', () => ({ switchTab: vi.fn(async () => {}) }))
// Lets rooms with an empty timeline pass the check for enough messages.
vi.mock('./readiness', () => ({ canGenerate: () => true }))

test('a room takes no second order while it waits to be left', async () => {
  vi.useFakeTimers()
  const answer = { statusCode: 200, data: { taskId: 't1' }, header: {} }
  // A failed lookup counts as no existing card, so the order goes out without a question.
  vi.mocked(http.get).mockRejectedValue(new Error('no card yet'))
  vi.mocked(http.post).mockResolvedValue(answer as never)
  const room = { isActive: true, conversationId: 'c1', timeline: [] } as never as ChatRoom
  const made = createCardFromConversation(room)
  // At 1000 of the 1500 ms that the room waits, the first order is posted but the room is still
  // locked.
  await vi.advanceTimersByTimeAsync(1000)
  await createCardFromConversation(room)
  expect(http.post).toHaveBeenCalledTimes(1)
  await vi.runAllTimersAsync()
  await made
  expect(switchTab).toHaveBeenCalledTimes(1)
  vi.useRealTimers()
})

test('who is offered to replace a card can say no, and is asked in the room alone', async () => {
  vi.mocked(http.post).mockClear()
  const existing = { hasExisting: true, canOverwrite: true, roleId: 'own' }
  vi.mocked(http.get).mockResolvedValue({ statusCode: 200, data: existing, header: {} } as never)
  const room = { isActive: true, conversationId: 'c1', timeline: [] } as never as ChatRoom
  const made = createCardFromConversation(room)
  await vi.waitUntil(shownDialog)
  expect(shownDialog()).toHaveProperty('maskClosable', true)
  answerDialog('dismissed')
  await made
  const late = createCardFromConversation(room)
  // The call is still waiting for its lookup here, so it finds the room left and opens no dialog.
  room.isActive = false
  await late
  expect(http.post).not.toHaveBeenCalled()
})

test('what others read is no card to overwrite: whoever pays for another one is asked first', async () => {
  vi.mocked(http.post).mockClear()
  const existing = { hasExisting: true, canOverwrite: false, roleId: 'public' }
  vi.mocked(http.get).mockResolvedValue({ statusCode: 200, data: existing, header: {} } as never)
  // The refusal ends the order in a toast, without the wait or the change of page.
  vi.mocked(http.post).mockResolvedValue({ statusCode: 500, data: {}, header: {} } as never)
  const room = { isActive: true, conversationId: 'c1', timeline: [] } as never as ChatRoom
  for (const [answer, orders] of [
    ['cancelled', 0],
    ['dismissed', 0],
    ['confirmed', 1],
  ] as const) {
    const made = createCardFromConversation(room)
    await vi.waitUntil(shownDialog)
    expect(http.post).not.toHaveBeenCalled()
    answerDialog(answer)
    await made
    expect(http.post).toHaveBeenCalledTimes(orders)
  }
  // The id of the public card must not go along, or the order would be one to update it.
  expect(vi.mocked(http.post).mock.calls[0]![1]!.data).not.toHaveProperty('targetRoleId')
})
