/*
 * Joins a chat session to a test room and the given surroundings, starts loading the history and
 * resumes what was under way. The same conversion of stored messages into rows serves the page and
 * the checks that compare it with the store.
 */
import { ChatSession } from '@/chat/session/ChatSession'
import { catchUp } from '@/chat/session/history/catchUp'
import { createSessionView } from '@/chat/session/state/view'
import type { Surroundings } from '@/chat/session/surroundings/surroundings'
import { TestRoom } from '@/chat/session/testRoom'
import type { ChatMessage } from '@/chat/session/timeline/message'
import type { Message } from '../../chat/message'

const historyPath = '/ai/character/conversation/historyMessageList'

/** Opens a conversation as the app does, without a screen. */
export function openRoom(conversationId: string, draft: string, surroundings: Surroundings) {
  const room = new TestRoom()
  room.composer = draft
  const session = new ChatSession(room, createSessionView(), surroundings)
  room.conversationId = conversationId
  // The latest question for the history. If two are under way, the answer to the first is dropped,
  // whichever arrives first.
  let latest: object
  room.reloadHistory = async () => {
    const asked = session.askForHistory()
    latest = asked
    const { statusCode, data } = await surroundings.get(historyPath, {
      conversationId,
      pageNum: 1,
      pageSize: 30,
      supportsOperationOutcome: true,
    })
    if (
      latest !== asked ||
      statusCode !== 200 ||
      asked.generation !== session.conversationGeneration
    )
      return
    const { chats } = data as { chats: Message[] }
    session.applyHistoryPage({ asked, page: 1, rows: rowsOf(chats), answer: data })
  }
  // Not awaited: the caller gets the room while its history is still on the way.
  void catchUp(session)
  session.tryResumeOnMount()
  return { room, session }
}

/**
 * Mapping makes a new array, so reversing it leaves the caller's list as it was.
 */
export const rowsOf = (newestFirst: Message[]): ChatMessage[] => newestFirst.map(rowOf).reverse()

const rowOf = (message: Message): ChatMessage => ({
  id: message.chatId,
  type: message.chatRole === 'AI' ? 0 : 1,
  content: message.chatMessage,
  finishReason: message.finishReason ?? 'stop',
  chatFinish: true,
})
