/*
 * Composes a reply from prepared lines instead of asking a model. The language picks the set of
 * lines, the role's tags widen the choice of scenes, and the last message decides which answers
 * fit. The earlier AI messages keep lines from coming back too soon, and variation feeds the
 * random choice among the rest.
 */
import { randomOf } from '../pictures/random'
import { spokenIn } from '../roles/words'
import type { Script } from './recite'
import { en } from './talk/en'
import { ja } from './talk/ja'
import { ko } from './talk/ko'
import type { Talk } from './talk/talk'
import { chinese } from './talk/zh-Hans'
import type { Task } from './writer'

const talks = { en, 'zh-Hans': chinese, ja, ko }
const longestQuote = 60

/** A reply in rich text: what happens around, an answer to what was said, something to answer. */
export function converse({ role, language, messages, variation }: Task): Script {
  const talk: Talk = talks[spokenIn(language)]
  const told = messages.filter(({ chatRole }) => chatRole === 'AI').map((one) => one.chatMessage)
  const random = randomOf(variation)
  const said = messages.at(-1)!
  const scenes = ['anywhere', ...role.tags].flatMap((tag) => talk.scenes[tag] ?? [])
  const scene = choose(scenes, told, random)
  const hook = choose(talk.hooks, told, random)
  // When the AI spoke last there is nothing to answer, so only the scene and the hook are told.
  if (said.chatRole === 'AI') return { text: `*${scene}*\n\n${hook}` }
  // The first pattern that matches wins, so order matters, and each language needs one that
  // matches any text.
  const { lines } = Object.values(talk.answers).find(({ heard }) => heard.test(said.chatMessage))!
  // A function as replacement keeps signs like $& in the user's words from being read as patterns.
  const answer = choose(lines, told, random).replace('{said}', () => quote(said.chatMessage))
  return { text: `*${scene}*\n\n${answer}\n\n${hook}` }
}

/** One that wasn't told lately. */
function choose(lines: string[], told: string[], random: () => number): string {
  // Gives -1 for a line that was never told, which thus goes first. What stands up to {said} is
  // cut off, since the quote differs each time.
  const lastTold = (line: string) => {
    const ownWords = line.replace(/^.*\{said\}/, '')
    return told.findLastIndex((text) => text.includes(ownWords))
  }
  const oldest = Math.min(...lines.map(lastTold))
  const choices = lines.filter((line) => lastTold(line) === oldest)
  return choices[Math.floor(random() * choices.length)]!
}

export function quote(text: string): string {
  const line = text.trim().replace(/\s+/g, ' ')
  return line.length > longestQuote ? `${line.slice(0, longestQuote)}…` : line
}
