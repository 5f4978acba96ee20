import { randomUUID } from 'node:crypto'
import type { Store } from '../store/store'
import { builtInWriter } from '../writer/builtIn'
import { modelWriter } from '../writer/model'
import { Chat } from './chat'
import { realClock } from '@/chat/session/clock'

const chats = new WeakMap<Store, Chat>()

/** The chat of a running service. */
export function chatOf(store: Store): Chat {
  let chat = chats.get(store)
  if (!chat) {
    const { MODEL_URL: url, MODEL_NAME: name, MODEL_KEY: key } = process.env
    const writer = url ? modelWriter({ url, name, key }) : builtInWriter(realClock)
    chat = new Chat({ store, clock: realClock, newId: randomUUID, writer })
    chats.set(store, chat)
  }
  return chat
}

/** Endpoints that are called with this store act on this chat. */
export function setChat(chat: Chat): Chat {
  chats.set(chat.surroundings.store, chat)
  return chat
}
