import { leastTalk, roomForPrompt } from '../../../model/context'
import type { Question } from '../../../model/languageModel'
import { sizeOfLine, tokensIn } from '../../../model/tokens'
import { spokenLanguage } from '../../../hearing/spokenLanguage'
import type { Message } from '../../message'
import { ownContext } from '../../settings/ownModels'
import { namesIn, userIn } from '../prompt/names'
import { partOfRecap, sizeOf } from '../prompt/tokenBudget'
import { recapIn, recapOf } from '../prompt/talk'
import { transcriptOf } from '../prompt/transcript'
import type { Task } from '../writer'

/**
 * Where nobody tells how much a model holds, it may be as little as this: some servers cut the
 * beginning of what is longer without a word, and a recap would be taken to tell of it.
 */
const leastHeld = 4096

/** A model that sums up a story plays nobody in it. */
export function recapQuestion(task: Task): Question {
  const { frame, before, lines } = layOut(task)
  const told = [...before, ...lines].map(({ text }) => text)
  return {
    system: frame,
    messages: [{ role: 'user', content: [...told, requestIn(task)].join('\n\n') }],
  }
}

/** The oldest of the task’s messages, as many as one recap can read. */
export function readByRecap(task: Task): Message[] {
  const { lines, room } = layOut(task)
  let left = room
  const next = lines.findIndex(({ text }) => (left -= sizeOfLine(text)) < 0)
  return lines.slice(0, next < 0 ? undefined : next).map(({ message }) => message)
}

/** The last recap is read whole, unless the talk would have no room beside it. */
function layOut(task: Task) {
  const { holds = leastHeld, messages } = task
  const { name } = namesIn(task)
  const frame = `You keep the record of a role-play between ${userIn(task)} and ${name}, and take no part in it.`
  // No more than the reader’s own context: a recap of all that a model holds would take too long.
  const most = Math.min(roomForPrompt(holds), ownContext(task.settings, holds).tokens)
  const all = most - sizeOfLine(frame) - sizeOfLine(requestIn(task))
  const before = recapIn(task, all * (1 - leastTalk))
  const room = all - sizeOf(before)
  return { frame, before, room, lines: transcriptOf(messages, task, room) }
}

function requestIn(task: Task): string {
  const goesOn = !!recapToGoOnWith(task)
  const isAnew = recapOf(task) && !goesOn
  const time = goesOn ? ' since then' : isAnew ? ', from the very beginning' : ''
  const request = [
    `Sum up all that has happened${time}, for whoever writes on without these messages: who is where, who they are to each other, what was done and found, what people told of themselves, and what was promised. Plain sentences, in the language of the story, without a greeting, in at most ${lengthIn(task)}.`,
    task.settings?.compactExtraInstruction?.trim(),
    goesOn &&
      'It goes behind what has happened so far: repeat nothing of that, and say what has changed.',
  ]
  return request.filter(Boolean).join('\n')
}

/** A reply may wait for the recap, and a slow model takes a second for a few words. */
const longestRecap = 1600
const partOfFullRecap = 3 / 4

/** The most tokens of a recap. */
const mostIn = ({ holds = leastHeld }: Task) => Math.min(holds * partOfRecap, longestRecap)

/**
 * The last recap, while it leaves room for what came since. Each time that it is told anew, something
 * is forgotten.
 */
export function recapToGoOnWith(task: Task): string | undefined {
  const recap = recapOf(task)?.chatMessage.trim()
  return recap && tokensIn(recap) < mostIn(task) * partOfFullRecap ? recap : undefined
}

const wordsOfToken = 0.6
const unit = 50

/** Models count words, but not those of languages without blanks. */
function lengthIn(task: Task): string {
  const tokens = mostIn(task) - tokensIn(recapToGoOnWith(task) ?? '')
  const rounded = (length: number) => Math.max(unit, Math.floor(length / unit) * unit)
  return spokenLanguage(task) === 'en'
    ? `${rounded(tokens * wordsOfToken)} words`
    : `${rounded(tokens)} characters`
}
