import { randomUUID } from 'node:crypto'
import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'
import { configuredModel } from '../../model/languageModel'
import { conversations } from '../../roles/conversation'
import { lastMessage, messages, type Message } from '../message'
import { isNoted, memoriesOf, memoryAtoms } from '../memory'
import type { Task } from '../writer/writer'
import { askForNote, type Note } from './askForNote'
import type { Turn } from './turn'

/** So many messages of the user between two notes. */
const pause = 3
const longestNote = 160

/**
 * Now and then something of a conversation is worth remembering. Whoever prepares replies notes it
 * itself. The task is that of going on from the given reply.
 */
export async function takeNote(
  store: Store,
  { operation }: Turn,
  taskAfter: (reply: Message) => Task,
  model = configuredModel(),
) {
  const { conversationId, agentTurn, kind } = operation
  const said = store
    .list(messages, { owner: conversationId, limit: 4 * pause })
    .filter(({ isSummary }) => !isSummary)
  const [reply] = said
  const isDue = kind === 'send' && reply?.chatRole === 'AI' && endsRound(said)
  const wantsMore = isWanted(store, conversationId)
  if (!isDue || !(agentTurn || wantsMore)) return
  const own = said.filter(({ chatRole }) => chatRole === 'USER').slice(0, pause)
  const note = model ? await askForNote(model, taskAfter(reply)) : quoteOf(own)
  if (!note || isNoted(memoriesOf(store, conversationId, wantsMore), note.atomValue)) return
  // Meanwhile the conversation may have been deleted, or taken back.
  if ((lastMessage(store, conversationId)?.position ?? 0) < reply.position) return
  store.put(memoryAtoms, {
    ...note,
    atomId: randomUUID(),
    conversationId,
    status: 'active',
    isPinned: false,
    isManual: false,
    sourceOperation: agentTurn ? 'agent_notebook' : 'auto_capture',
    createTime: new Date().toISOString(),
    tellsUntil: reply.position,
  })
}

/** Each message has its answer, so a round ends where the positions pass the next multiple. */
function endsRound([reply, ...earlier]: Message[]): boolean {
  const before = earlier.find(({ chatRole }) => chatRole === 'AI')
  const roundOf = (message?: Message) => Math.floor(((message?.position ?? 1) - 1) / (2 * pause))
  return roundOf(reply) > roundOf(before)
}

function isWanted(store: Store, conversationId: string): boolean {
  const { accountId, roleId } = store.get(conversations, conversationId) ?? {}
  return store.get(userDefines, `${accountId} ${roleId}`)?.permanentMemory === true
}

/** Without a model: the longest thing that the user told, and didn't ask. */
function quoteOf(own: Message[]): Note | undefined {
  const told = own
    .map(({ chatMessage }) => chatMessage.replace(/\s+/g, ' ').trim())
    .filter((text) => text && !/[?？]$/.test(text))
    .sort((one, other) => other.length - one.length)[0]
  if (!told) return undefined
  const importance = Math.min(0.9, 0.3 + told.length / 100)
  return { atomType: 'fact', atomValue: told.slice(0, longestNote), importance }
}
