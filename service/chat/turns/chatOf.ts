import { randomUUID } from 'node:crypto'
import { realClock } from '@/platform/clock'
import type { Store } from '../../store/store'
import { builtInWriter } from '../writer/builtIn/builtIn'
import { configuredModel } from '../../model/languageModel'
import { modelWriter } from '../writer/modelWriter'
import type { Writer } from '../writer/writer'
import { Chat } from './chat'
import type { Surroundings } from '../surroundings'

const chats = new WeakMap<Store, Chat>()

/** Makes the chat that endpoints with this store find by `chatOf`. */
export function openChat(surroundings: Surroundings): Chat {
  const chat = new Chat(surroundings)
  chats.set(surroundings.store, chat)
  return chat
}

export const chatOf = (store: Store) => chats.get(store)!

/** The surroundings of a service that people use. */
export const realSurroundings = (store: Store): Surroundings => ({
  store,
  clock: realClock,
  newId: randomUUID,
  writer: chosenWriter,
})

const builtIn = builtInWriter(realClock)

const chosenWriter: Writer = (task, pen) => {
  const model = configuredModel(task.settings?.selectModel)
  return (model ? modelWriter(model) : builtIn)(task, pen)
}
