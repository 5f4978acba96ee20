import { requestUrl } from '@/api/endpoints'
import { http } from '@/api/http'
import { modal } from '@/ui/dialogs/dialog'
import { extractLastStateBlock } from '@/cards'
import { nextBubbleId } from '../session'
import { startAnswer } from './firstAnswers'
import { adoptStoredGreeting, reloadHistory } from './history'
import type { ChatRoom } from './room'

declare module '@/api/answers' {
  interface Answers {
    'POST /ai/character/conversation/start': StartAnswer
    'POST /ai/character/conversation/saveAndStartNew': StartAnswer
  }
}

interface StartAnswer {
  conversationId: string
  /** There are messages already. */
  historyConversation?: boolean
  /** The greeting of the role. */
  defaultRelay?: string
  /** Whoever signs up by the code that was sent gets something for it. */
  knowsInvite?: boolean
  roleInfo?: { roleAvatar?: string }
}

/** Opens the role's conversation, old or new. Without an answer it can be tried again. */
export async function startConversation(room: ChatRoom) {
  if (!room.conversationId)
    await (room.starting ??= start(room).finally(() => {
      room.starting = undefined
      room.hasStartFailed = !room.conversationId
    }))
}

async function start(room: ChatRoom) {
  const started = await askToStart(room)
  if (!started) return
  room.conversationId = started.conversationId
  show(room, started)
}

async function askToStart({ roleId }: ChatRoom): Promise<StartAnswer | undefined> {
  try {
    const { statusCode, data } = await startAnswer.ask(roleId)
    if (statusCode === 200) return data
    void modal.alert(data.error)
  } catch (error) {
    console.warn('The conversation did not start:', error)
  }
}

function show(room: ChatRoom, { roleInfo, historyConversation, defaultRelay }: StartAnswer) {
  room.pic = roleInfo?.roleAvatar ?? ''
  if (historyConversation) void reloadHistory(room)
  else greet(room, defaultRelay)
}

/** Leaves a conversation that was deleted elsewhere for the one that the role has now. */
export async function replaceConversation(room: ChatRoom): Promise<boolean> {
  const deleted = room.conversationId
  const started = await askToStart(room)
  // A second tap on a slow line must not tear off the reply that the first one has asked for.
  if (!started || room.conversationId !== deleted) return false
  switchConversation(room, started.conversationId)
  show(room, started)
  room.following.resume()
  return true
}

/** Keeps the conversation among the old ones and begins anew. */
export async function saveAndStartNew(room: ChatRoom) {
  const answer = await http
    .post(requestUrl.saveAndStartNew, {
      data: { conversationId: room.conversationId, save: true },
      showLoading: false,
    })
    .catch((error: unknown) => console.warn('No new conversation began:', error))
  if (!answer) return
  const { statusCode, data } = answer
  if (statusCode === 404) return void (await replaceConversation(room))
  if (statusCode !== 200) return void (await modal.alert(data.error))
  switchConversation(room, data.conversationId)
  greet(room, data.defaultRelay)
  room.following.resume()
}

/** Leaves the shown conversation. Whatever is on its way for it no longer counts. */
export function switchConversation(room: ChatRoom, conversationId: string) {
  room.session.teardownStreamForConversationSwitch({ invalidateHistory: true })
  room.conversationId = conversationId
  room.session.setRollbackAside()
  room.timeline = []
  room.history = { page: 1, hasNextPage: false, load: 'idle' }
  room.composerMenu = undefined
}

function greet(room: ChatRoom, content = '') {
  const id = nextBubbleId()
  room.timeline = [
    {
      id,
      type: 0,
      content,
      pic: room.pic,
      isGreeting: true,
      chatFinish: true,
      embeddedState: extractLastStateBlock(content),
    },
    // What the user has sent since then stays.
    ...room.timeline,
  ]
  room.following.toEnd()
  void adoptStoredGreeting(room, id)
}
