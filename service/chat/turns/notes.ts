import { randomUUID } from 'node:crypto'
import { userDefines } from '../settings/userDefine'
import type { Store } from '../../store/store'
import { wholeAnswer } from '../../model/answer'
import { jsonIn } from '../../model/json'
import { sizeOfLine } from '../../model/context'
import { configuredModel, type LanguageModel, type Line } from '../../model/languageModel'
import { isRecord } from '../../frame/fields'
import { conversations } from '../../roles/conversation'
import { messages, type Message } from '../message'
import { isNoted, memoriesOf, memoryAtoms, type Memory, type MemoryAtom } from '../memory'
import { promptOf, questionOf, type Prompt } from '../writer/prompt'
import { fitting, roomForAsides } from '../writer/rooms'
import type { Task } from '../writer/writer'
import type { Turn } from './turn'

/** So many messages of the user between two notes. */
const pause = 3
const longestNote = 160

type Note = Pick<MemoryAtom, 'atomType' | 'atomValue' | 'importance'>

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
  const note = model ? await askFor(model, taskAfter(reply)) : quoteOf(own)
  if (!note || isNoted(memoriesOf(store, conversationId, wantsMore), note.atomValue)) return
  // Meanwhile the conversation may have been deleted.
  if (!store.get(conversations, conversationId)) return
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

const atomTypes = ['fact', 'event', 'trait', 'promise', 'language'] as const

/** The rest of the prompt is what the model has just read, so that it needs no time for it. */
const wish = `(Leave the story for a moment. What in this conversation should your character still know in a month? Answer with JSON only: one sentence, in the language of the conversation, as {"type": "${atomTypes.join('|')}", "text": "", "importance": 0.5}. Nothing worth it: {"text": ""}.)`

async function askFor(model: LanguageModel, task: Task): Promise<Note | undefined> {
  const prompt = promptOf(task, wish)
  const question = questionOf(prompt)
  const messages = [...question.messages, ...notedBesides(prompt, task)]
  const answer = jsonIn(await wholeAnswer(model, { ...question, messages }))
  if (!isRecord(answer) || typeof answer.text !== 'string' || !answer.text.trim()) return undefined
  return {
    atomType: atomTypes.find((type) => type === answer.type) ?? 'fact',
    atomValue: answer.text.trim(),
    importance: Math.min(1, Math.max(0, Number(answer.importance) || 0.5)),
  }
}

/** The latest notes that the prompt doesn’t show. Without them, a model notes the same again. */
function notedBesides({ told }: Prompt, { memories = [], holds }: Task): Line[] {
  const isTold = ({ atomValue }: Memory) => told.some(({ text }) => text.includes(atomValue))
  const notes = memories
    .filter((memory) => !isTold(memory))
    .reverse()
    .map(({ atomValue: text }) => ({ key: 'memory' as const, text }))
  const noted = fitting(notes, roomForAsides(holds) - sizeOfLine(wish))
  if (!noted.length) return []
  const content = `(Noted already: ${noted.map(({ text }) => text).join(' ')})`
  return [{ role: 'user', content }]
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
