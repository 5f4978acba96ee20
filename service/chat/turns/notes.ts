import { randomUUID } from 'node:crypto'
import { userDefines } from '../settings/userDefine'
import { memory } from '../../store/memory'
import type { Store } from '../../store/store'
import { configuredModel } from '../../model/languageModel'
import { ModelQueue } from '../../model/ModelQueue'
import { conversations } from '../../roles/conversation'
import { messages, standsThere, type Message } from '../message'
import { isNoted, memoriesOf, memoryAtoms, messagesOfNote } from '../memory'
import type { Task } from '../writer/writer'
import { askForNote, type Note } from './askForNote'
import { turns, type Turn } from './turn'

const longestNote = 160

/** Notes stand in line, as many replies of an account can end at once. */
const queues = memory(() => new ModelQueue())

/**
 * Now and then, notes something that is worth remembering: always where replies are prepared first,
 * else only if the user wants it. `taskAfter` is the task of going on from a reply.
 */
export async function takeNote(store: Store, turn: Turn, taskAfter: (reply: Message) => Task) {
  const { operation } = store.get(turns, turn.operation.operationId) ?? turn
  const { conversationId, agentTurn } = operation
  const said = store
    .list(messages, { owner: conversationId, limit: 2 * messagesOfNote })
    .filter(({ isSummary }) => !isSummary)
  const [reply] = said
  // A rewrite that came to nothing leaves the old reply, which was noted already.
  const isDue = reply && reply.chatId === operation.assistantChatId && endsRound(said)
  const { accountId = '', roleId } = store.get(conversations, conversationId) ?? {}
  const settings = store.get(userDefines, `${accountId} ${roleId}`)
  const wantsMore = settings?.permanentMemory === true
  if (!isDue || !(agentTurn || wantsMore)) return
  const latest = said.slice(0, messagesOfNote).reverse()
  const model = configuredModel(settings?.selectModel)
  const note = model
    ? await queues(store).ask(accountId, () => askForNote(model, taskAfter(reply), latest))
    : quoteOf(latest)
  if (!note || isNoted(memoriesOf(store, conversationId, wantsMore), note.atomValue)) return
  // Meanwhile the messages may have been deleted, taken back or written anew.
  if (!standsThere(store, latest)) return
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

/** A note is due whenever the position of a reply passes a multiple of `messagesOfNote`. */
function endsRound([reply, ...earlier]: Message[]): boolean {
  const before = earlier.find(({ chatRole }) => chatRole === 'AI')
  const roundOf = (message?: Message) => Math.floor(((message?.position ?? 1) - 1) / messagesOfNote)
  return roundOf(reply) > roundOf(before)
}

/** Without a model: the longest thing that the user told, and didn't ask. */
function quoteOf(latest: Message[]): Note | undefined {
  const told = latest
    .filter(({ chatRole }) => chatRole === 'USER')
    .map(({ chatMessage }) => chatMessage.replace(/\s+/g, ' ').trim())
    .filter((text) => text && !/[?？]$/.test(text))
    .sort((one, other) => other.length - one.length)[0]
  if (!told) return undefined
  const importance = Math.min(0.9, 0.3 + told.length / 100)
  return { atomType: 'fact', atomValue: told.slice(0, longestNote), importance }
}
