import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { conversationsWith } from '../roles/conversation'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { requireConversation } from './caller'
import { forgetRecapsOf, recapFor } from './heldRecaps'
import { messages, type Message } from './message'
import { noMessage } from './texts'

declare module '@/api/answers' {
  interface Answers {
    [atoms: `GET /ai/character/memory/${string}/atoms`]: { atoms: MemoryAtom[] }
    [atom: `DELETE /ai/character/memory/${string}/atoms/${string}`]: { ok: boolean }
  }
}

/** Something that a role remembers of a conversation. */
export interface MemoryAtom {
  atomId: string
  conversationId: string
  atomType: 'fact' | 'event' | 'trait' | 'promise' | 'language'
  atomValue: string
  importance: number
  status: 'active'
  isPinned: boolean
  isManual: boolean
  sourceOperation: string
  createTime: string
  /** The position of the last message that it was noted from. */
  tellsUntil?: number
}

export type Memory = Pick<MemoryAtom, 'atomValue' | 'importance' | 'tellsUntil'>

export const memoryAtoms = defineKind<MemoryAtom>({
  name: 'memoryAtom',
  id: (atom) => atom.atomId,
  owner: { kind: 'conversation', id: ({ conversationId }) => conversationId },
  time: (atom) => Date.parse(atom.createTime),
})

const path = '/ai/character/memory/:conversationId/atoms'

const list = endpoint(
  'GET',
  path,
  { account: 'required', fields: { conversationId: text } },
  ({ fields: { conversationId }, ...call }) => {
    requireConversation(call, conversationId)
    return { atoms: call.store.list(memoryAtoms, { owner: conversationId }) }
  },
)

const forget = endpoint(
  'DELETE',
  `${path}/:atomId`,
  { account: 'evenBanned', fields: { conversationId: text, atomId: text } },
  ({ fields: { conversationId, atomId }, ...call }) => {
    requireConversation(call, conversationId)
    const atom = call.store.get(memoryAtoms, atomId)
    if (atom?.conversationId !== conversationId) fail(404, noMessage, { ok: false })
    call.store.delete(memoryAtoms, atomId)
    return { ok: true }
  },
)

/** What a role remembers, oldest first: its own notes, and what was captured while the user wants that. */
export function memoriesOf(store: Store, conversationId: string, isWanted = false): Memory[] {
  const known = new Set<string>()
  return store
    .list(memoryAtoms, { owner: conversationId })
    .reverse()
    .filter(({ sourceOperation }) => isWanted || sourceOperation === 'agent_notebook')
    .filter(({ atomValue }) => !known.has(wordsOf(atomValue)) && known.add(wordsOf(atomValue)))
}

/** Removes all that came after the message, and the notes made of it. */
export function takeBackAfter(store: Store, message: Message) {
  const { conversationId: owner, position } = message
  const recap = recapFor(store, message)
  for (const { chatId } of store.each(messages, { owner, after: position }))
    if (chatId !== recap?.chatId) store.delete(messages, chatId)
  forgetNotesWhere(store, owner, (tellsUntil) => tellsUntil > position)
}

/** So many messages are told by one note, and none by two. */
export const messagesOfNote = 6

/** Removes the recaps and notes that tell of a message. Call it before changing the message. */
export function forgetWords(store: Store, message: Message) {
  const { conversationId: owner, position, isSummary } = message
  if (isSummary) return
  forgetRecapsOf(store, message)
  const later = store
    .list(messages, { owner, after: position, limit: 2 * messagesOfNote })
    .filter((one) => !one.isSummary)
  const end = later[messagesOfNote - 1]?.position ?? Infinity
  forgetNotesWhere(store, owner, (tellsUntil) => tellsUntil >= position && tellsUntil < end)
}

function forgetNotesWhere(store: Store, owner: string, isGone: (tellsUntil: number) => boolean) {
  for (const { atomId, tellsUntil = 0 } of store.list(memoryAtoms, { owner }))
    if (isGone(tellsUntil)) store.delete(memoryAtoms, atomId)
}

/** Removes what a role has noted of this reader in all their chats. The messages stay. */
export function forgetNotes(store: Store, accountId: string, roleId: string) {
  for (const { conversationId } of conversationsWith(store, accountId, roleId))
    for (const { atomId } of store.list(memoryAtoms, { owner: conversationId }))
      store.delete(memoryAtoms, atomId)
}

/** The same sentence is worth no second note. */
export const isNoted = (memories: readonly Memory[], text: string) =>
  memories.some(({ atomValue }) => wordsOf(atomValue) === wordsOf(text))

/** The bare words by which a sentence is known again. */
export const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu)
    ?.join(' ') ?? text

export const memoryEndpoints = [list, forget]
