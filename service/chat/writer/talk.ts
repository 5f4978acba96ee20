import { roomForTalk, sizeOfLine } from '../../model/context'
import { firstRead } from '../../model/firstRead'
import { beginningOf } from '../../model/tokens'
import type { Message } from '../message'
import { rememberedWith } from './mods'
import type { Section } from './prompt'
import { messagesRead } from './reading'
import type { Task } from './writer'

/** The parts of what a model holds that a recap, and what the talk brings to mind, may take. */
const partOfRecap = 1 / 8
export const partOfAsides = 1 / 16

/** What the last recap tells, as far as there is room for it. */
export function recapIn({ messages, holds = Infinity }: Task): string {
  const recap = messages.find(({ isSummary }) => isSummary)?.chatMessage
  return recap ? `What happened before:\n${beginningOf(recap, holds * partOfRecap)}` : ''
}

interface Talk {
  read: Message[]
  /** What no recap tells of, and the model no longer reads. */
  forgotten: Message[]
}

/** What was said since the last recap, by what a model still reads beside its rules. */
export function talkOf(task: Task, rules: readonly Section[]): Talk {
  const { messages, mods = [] } = task
  const { tellsUntil } = messages.find(({ isSummary }) => isSummary) ?? {}
  const since = messages.filter(
    ({ isSummary, position }) => !isSummary && (!tellsUntil || position > tellsUntil),
  )
  const sizes = since.map(({ chatMessage }) => sizeOfLine(rememberedWith(mods, chatMessage)))
  const first = firstRead(sizes, {
    count: messagesRead(task.settings),
    tokens: roomFor(task, rules),
  })
  // Many models take only talk that a user begins.
  const user = since.findIndex(({ chatRole }, index) => index >= first && chatRole === 'USER')
  const begin = first && user > 0 ? user : first
  return { read: since.slice(begin), forgotten: since.slice(0, begin) }
}

function roomFor({ holds }: Task, rules: readonly Section[]): number {
  if (!holds) return Infinity
  const taken = rules.reduce((sum, { text }) => sum + sizeOfLine(text), 0)
  return roomForTalk(holds, taken + holds * partOfAsides)
}
