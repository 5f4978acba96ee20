/*
 * Deletes two chats in a row against a `fetch` that never answers, so the first is still under way
 * when the second is confirmed.
 */
import { expect, test, vi } from 'vitest'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'
import { useRowActions } from './useRowActions'

test('the next chat can be deleted while one is on its way out', async () => {
  const fetch = vi.fn(() => new Promise<Response>(() => {}))
  vi.stubGlobal('fetch', fetch)
  const { remove } = useRowActions(() => {})
  for (const conversationId of ['1', '2']) {
    void remove({ itemType: 'conversation', conversationRoleId: 'mei', conversationId })
    expect(shownDialog(), conversationId).toBeDefined()
    answerDialog('confirmed')
    // The id doubles as the number of requests by then: one after '1', two after '2'.
    await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(Number(conversationId)))
  }
})
