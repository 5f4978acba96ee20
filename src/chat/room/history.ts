import { canUseChatOperationOutcome } from '@/api/accountToken'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { useSession } from '@/account'
import type { ContextFootprint } from '@/mods'
import { nextBubbleId, type ChatMessage } from '../session'
import { rowsOfHistory, type StoredChat } from './historyRows'
import { changeRow, type ChatRoom } from './room'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/conversation/historyMessageList': HistoryAnswer
    'GET /ai/character/conversation/getPinnedChat': { chats?: StoredChat[] }
  }
}

const pageSize = 15

interface HistoryAnswer {
  chats?: StoredChat[]
  hasNextPage?: boolean
  contextFootprint?: ContextFootprint
}

/** Loads the newest page. What is shown stays until it is there. */
export async function reloadHistory(room: ChatRoom) {
  const first = await loadPage(room, 1)
  if (first !== 'failed' || room.timeline.length || !room.conversationId) return
  // An empty room gets a second try at once, for whatever conversation it shows by now.
  const second = await loadPage(room, 1)
  if (second === 'failed' && !room.timeline.length) room.timeline = [loadFailure(room)]
}

/** Shows what the service has by now, and nothing that it has no more. */
export function readAnew(room: ChatRoom) {
  room.session.teardownStreamForConversationSwitch({ invalidateHistory: true })
  return reloadHistory(room)
}

/** Puts older messages on top. */
export async function loadOlder(room: ChatRoom) {
  const { history } = room
  if (history.load === 'loading' || !history.hasNextPage) return
  const before = room.timeline.length
  const outcome = await loadPage(room, history.page + 1)
  // New messages push old ones onto later pages, so that a page may hold nothing new.
  if (outcome === 'loaded' && room.timeline.length === before) await loadOlder(room)
}

/**
 * The service has stored the greeting too, under an id by which it can be remembered, deleted or
 * illustrated.
 */
export async function adoptStoredGreeting(room: ChatRoom, id: ChatMessage['id']) {
  const { conversationId } = room
  const { chats = [] } = (await askForPage(conversationId, 1)) ?? {}
  const [greeting] = rowsOfHistory(chats, picturesOf(room))
  if (greeting?.type === 0 && room.conversationId === conversationId)
    changeRow(room, id, { ...greeting, id, chatId: String(greeting.id) })
}

type Outcome = 'loaded' | 'failed' | 'superseded'

async function loadPage(room: ChatRoom, page: number): Promise<Outcome> {
  const { session, conversationId, history: shown } = room
  const asked = session.askForHistory()
  const request = { ...shown, load: 'loading' as const }
  room.history = request
  const answer = await askForPage(conversationId, page)
  if (room.history !== request) return 'superseded'
  const isStale =
    room.conversationId !== conversationId || session.conversationGeneration !== asked.generation
  if (!answer || isStale) {
    room.history = { ...shown, load: 'failed' }
    return 'failed'
  }
  const rows = rowsOfHistory(answer.chats ?? [], picturesOf(room))
  session.applyHistoryPage({ asked, page, rows, answer })
  room.history = {
    page: page === 1 ? pagesHeld(room) : page,
    hasNextPage: answer.hasNextPage === true,
    load: 'loaded',
  }
  if (page === 1) room.contextFootprint = answer.contextFootprint
  return 'loaded'
}

/** How many pages the timeline holds, by its rows: new messages have moved the older ones. */
function pagesHeld({ timeline }: ChatRoom): number {
  const stored = timeline.filter((row) => !row.systemOnly && !row.transportTransient)
  return Math.max(1, Math.floor(stored.length / pageSize))
}

export const picturesOf = ({ pic }: ChatRoom) => ({ role: pic, user: useSession().userInfo.avatar })

async function askForPage(conversationId: string, pageNum: number) {
  try {
    return await load(requestUrl.historyMessageList, {
      pageNum,
      pageSize,
      conversationId,
      ...(canUseChatOperationOutcome() && { supportsOperationOutcome: true }),
    })
  } catch (error) {
    console.warn('A page of the history did not load:', error)
  }
}

const loadFailure = ({ pic }: ChatRoom) => ({
  id: nextBubbleId(),
  type: 0 as const,
  content: '',
  pic,
  chatFinish: true,
  finishReason: 'history_load_error',
  isApplicationError: true,
  systemOnly: true,
})
