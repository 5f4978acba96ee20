import { admit } from '../chat/turns/admission'
import { realSurroundings } from '../chat/turns/chatOf'
import { conversations } from '../roles/conversation'
import type { testClient } from './testClient'

/** Whoever is signed in opens a chat with a role. What this answers says something there. */
export async function chatWith({ post, store }: ReturnType<typeof testClient>, roleId: string) {
  const { conversationId } = (await post('/ai/character/conversation/start', { roleId })).data
  const { accountId } = store.get(conversations, conversationId)!
  return () =>
    admit(
      realSurroundings(store),
      { conversationId, message: 'Hello' } as never,
      { accountId, language: 'en' } as never,
    )
}
