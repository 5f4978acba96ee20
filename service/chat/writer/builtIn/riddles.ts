/*
 * Works out the next reply of a riddle game from the chat alone: the earlier AI replies tell which
 * riddle is open and whether its hint was given, and the last message is judged as the answer. The
 * reply that closes a riddle ends with the next question, which opens that one.
 */
import { heardIn, spokenLanguage } from '../../../hearing/spokenLanguage'
import type { Task } from '../writer'
import type { Script } from './recite'
import { riddleTexts } from './riddleTexts'

const all = Object.values(riddleTexts)

/** A game is one riddle: a second wrong answer ends it as well as the right one. */
export function riddles(task: Task): Script {
  const language = spokenLanguage(task)
  const texts = riddleTexts[language]
  const told = task.messages
    .filter(({ chatRole }) => chatRole === 'AI')
    .map(({ chatMessage }) => chatMessage)
  const asked = askedIn(told)
  const next = texts.riddles[(asked + 1) % texts.riddles.length]!
  const riddle = texts.riddles[asked]
  if (!riddle) return { text: `*${texts.deals}*\n\n${next.question}` }

  const said = heardIn(language, task.messages.at(-1)?.chatMessage ?? '')
  const isRight = riddle.words.test(said)
  if (!isRight && !wasHinted(told, asked)) return { text: `${texts.wrong} ${riddle.hint}` }
  // The answer comes from a function so that a $ in it would stay a plain character.
  const verdict = (isRight ? texts.right : texts.lost).replace('{answer}', () => riddle.answer)
  return { text: `${verdict}\n\n**${texts.over}**\n\n*${texts.deals}*\n\n${next.question}` }
}

/** The place of the riddle that was asked last, in whatever language; -1 before the first. */
function askedIn(told: string[]): number {
  // Copied first, because reverse() works in place and wasHinted still needs told in its order.
  for (const text of [...told].reverse())
    for (const { riddles } of all) {
      const index = riddles.findIndex(({ question }) => text.endsWith(question))
      if (index >= 0) return index
    }
  return -1
}

function wasHinted(told: string[], asked: number): boolean {
  const lastOf = (part: 'question' | 'hint') =>
    told.findLastIndex((text) => all.some(({ riddles }) => text.endsWith(riddles[asked]![part])))
  // Compares positions, not mere presence: when a riddle comes round again, its old hint lies
  // before the new question and doesn't count.
  return lastOf('hint') > lastOf('question')
}
