import { randomUUID } from 'node:crypto'
import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'
import { answerAsJson } from '../../model/json'
import { configuredModel, type LanguageModel } from '../../model/languageModel'
import { isRecord } from '../../frame/fields'
import { conversations } from '../../roles/conversation'
import { messages, type Message } from '../message'
import { memoryAtoms, type MemoryAtom } from '../memory'
import type { Turn } from './turn'

/** So many messages of the user between two notes. */
const pause = 3
const longestNote = 160

type Note = Pick<MemoryAtom, 'atomType' | 'atomValue' | 'importance'>

/** Now and then something of a conversation is worth remembering. Whoever prepares replies notes it itself. */
export async function takeNote(store: Store, { operation }: Turn, model = configuredModel()) {
  const { conversationId, agentTurn, kind } = operation
  const said = store.list(messages, { owner: conversationId, limit: 40 })
  const own = said.filter(({ chatRole }) => chatRole === 'USER')
  const isDue = kind === 'send' && said[0]?.chatRole === 'AI' && own.length % pause === 0
  if (!isDue || !(agentTurn || isWanted(store, conversationId))) return
  const note = model ? await askFor(model, said) : quoteOf(own.slice(0, pause))
  // Meanwhile the conversation may have been deleted.
  if (!note || !store.get(conversations, conversationId)) return
  store.put(memoryAtoms, {
    ...note,
    atomId: randomUUID(),
    conversationId,
    status: 'active',
    isPinned: false,
    isManual: false,
    sourceOperation: agentTurn ? 'agent_notebook' : 'auto_capture',
    createTime: new Date().toISOString(),
  })
}

function isWanted(store: Store, conversationId: string): boolean {
  const { accountId, roleId } = store.get(conversations, conversationId) ?? {}
  return store.get(userDefines, `${accountId} ${roleId}`)?.permanentMemory === true
}

const atomTypes = ['fact', 'event', 'trait', 'promise', 'language'] as const

async function askFor(model: LanguageModel, newestFirst: Message[]): Promise<Note | undefined> {
  const content = newestFirst
    .slice(0, 2 * pause)
    .reverse()
    .map(
      ({ chatRole, chatMessage }) => `${chatRole === 'AI' ? 'Character' : 'User'}: ${chatMessage}`,
    )
    .join('\n')
  const answer = await answerAsJson(model, {
    system: `What in this conversation should the character still know in a month? One sentence, in the language of the conversation, as {"type": "${atomTypes.join('|')}", "text": "", "importance": 0.5}. Nothing worth it: {"text": ""}.`,
    messages: [{ role: 'user', content }],
  })
  if (!isRecord(answer) || typeof answer.text !== 'string' || !answer.text.trim()) return undefined
  return {
    atomType: atomTypes.find((type) => type === answer.type) ?? 'fact',
    atomValue: answer.text.trim(),
    importance: Math.min(1, Math.max(0, Number(answer.importance) || 0.5)),
  }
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
