import { leastTalk, roomForPrompt, sizeOfLine } from '../../model/context'
import type { Message } from '../message'
import { namesIn } from './names'
import type { Prompt, Section } from './prompt'
import { partOfRecap, sizeOf } from './rooms'
import { spokenLanguage } from './spokenLanguage'
import { linesOf, recapIn, recapOf } from './talk'
import type { Task } from './writer'

/**
 * Where nobody tells how much a model holds, it may be as little as this: some servers cut the
 * beginning of what is longer without a word, and a recap would be taken to tell of it.
 */
const leastHeld = 4096

/** Whoever sums up a story plays nobody in it. */
export function recapPrompt(task: Task): Prompt {
  const { frame, before, lines } = layOut(task)
  return {
    told: [frame, ...before],
    said: [
      ...lines.map(({ message, text }) => ({
        key: 'history' as const,
        role: message.chatRole === 'AI' ? ('assistant' as const) : ('user' as const),
        text,
      })),
      { key: 'currentInput', role: 'user', text: requestIn(task) },
    ],
  }
}

/** The oldest of the task’s messages, as many as one recap can read. */
export function readByRecap(task: Task): Message[] {
  const { lines, room } = layOut(task)
  let left = room
  const next = lines.findIndex(({ text }) => (left -= sizeOfLine(text)) < 0)
  return lines.slice(0, next < 0 ? undefined : next).map(({ message }) => message)
}

/** The recap before is read whole, unless the talk would have no room beside it. */
function layOut(task: Task) {
  const { holds = leastHeld, messages } = task
  const { name, user } = namesIn(task)
  const frame: Section = {
    key: 'system',
    text: `You keep the record of a role-play between ${user} and ${name}, and take no part in it.`,
  }
  const all = roomForPrompt(holds) - sizeOfLine(frame.text) - sizeOfLine(requestIn(task))
  const before = recapIn(task, all - holds * leastTalk)
  const room = all - sizeOf(before)
  return { frame, before, room, lines: linesOf(messages, [], room) }
}

function requestIn(task: Task): string {
  const request = [
    `Sum up all that has happened${recapOf(task) ? ', from the very beginning' : ''}, for whoever writes on without these messages: who is where, what was done, found and promised. Plain sentences, in the language of the story, without a greeting, in at most ${lengthIn(task)}.`,
    task.settings?.compactExtraInstruction?.trim(),
  ]
  return request.filter(Boolean).join('\n')
}

/** The reply waits for it, and a slow model takes a second for a few words. */
const longestRecap = 1600
const wordsOfToken = 0.6

/** Models count words, but not those of languages without blanks. */
function lengthIn(task: Task): string {
  const tokens = Math.min((task.holds ?? leastHeld) * partOfRecap, longestRecap)
  const rounded = (length: number) => Math.floor(length / 50) * 50
  return spokenLanguage(task) === 'en'
    ? `${rounded(tokens * wordsOfToken)} words`
    : `${rounded(tokens)} characters`
}
