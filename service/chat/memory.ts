import { endpoint } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { text } from '../frame/fields'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { requireConversation } from './caller'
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
}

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
  { account: 'required', fields: { conversationId: text, atomId: text } },
  ({ fields: { conversationId, atomId }, ...call }) => {
    requireConversation(call, conversationId)
    const atom = call.store.get(memoryAtoms, atomId)
    if (atom?.conversationId !== conversationId) fail(404, noMessage, { ok: false })
    call.store.delete(memoryAtoms, atomId)
    return { ok: true }
  },
)

/** What the next reply reads: the role's own notes, and what was captured while the user wants that. */
export const memoriesOf = (store: Store, conversationId: string, isWanted = false): string[] =>
  store
    .list(memoryAtoms, { owner: conversationId })
    .filter(({ sourceOperation }) => isWanted || sourceOperation === 'agent_notebook')
    .map(({ atomValue }) => atomValue)

export const memoryEndpoints = [list, forget]
