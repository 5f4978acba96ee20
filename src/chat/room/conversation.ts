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
  const started = await nextConversation(room, askToStart(room))
  if (!started) return false
  switchConversation(room, started.conversationId)
  show(room, started)
  room.following.resume()
  return true
}

/** The answer to a call for another conversation, unless the room has gone to one meanwhile. */
async function nextConversation<Answer>({ session }: ChatRoom, call: Promise<Answer>) {
  session.nextConversation = call
  const answer = await call
  // A second tap on a slow line must not tear off the reply that was asked for after the first one.
  if (!session.nextConversation) return undefined
  if (session.nextConversation === call) session.nextConversation = undefined
  return answer
}

/** Keeps the conversation among the old ones and begins anew. */
export async function saveAndStartNew(room: ChatRoom) {
  const call = http
    .post(requestUrl.saveAndStartNew, {
      data: { conversationId: room.conversationId, save: true },
      showLoading: false,
      // Nothing can be said until then.
      timeout: 25_000,
    })
    .catch((error: unknown) => console.warn('No new conversation began:', error))
  const answer = await nextConversation(room, call)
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
  room.session.nextConversation = undefined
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
  room.greeting = adoptStoredGreeting(room, id)
}
