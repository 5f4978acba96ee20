import type { LocaleCode } from '@/i18n'
import { spellingsOf } from '../../frame/spellings'
import { wordsIn } from '../../frame/words'
import type { CastRole } from '../premise'
import type { StoryTask } from './storyWriter'

interface Called {
  role: CastRole
  /** In small letters, and the whole one also as it is written. */
  names: string[]
}

/** What a model may call the cast: it shortens names. One that fits two of them means neither. */
export function namesIn({ language, premise: { cast } }: StoryTask): Called[] {
  const known = cast.map((role) => {
    const name = wordsIn(language, role.name)
    const whole = spelled(language, name)
    const short = whole.flatMap((one) => [one, ...shortNames(one)])
    return { role, name, short, given: whole.flatMap(givenNames) }
  })
  return known.map(({ role, name, short, given }) => {
    const others = known.filter((one) => one.role !== role)
    const shortOfOthers = new Set(others.flatMap((one) => one.short))
    const givenToOthers = new Set(others.flatMap((one) => one.given))
    const own = [...short, ...given.filter((one) => !givenToOthers.has(one))]
    const names = own.filter((one) => !shortOfOthers.has(one))
    return { role, names: [name, name.toLowerCase(), ...names] }
  })
}

/** A model may write Chinese in another script than the author. */
export const spelled = (language: LocaleCode, name: string): string[] =>
  language.startsWith('zh') ? spellingsOf(name) : [name.toLowerCase()]

/** Dr. Nora Finch is Nora Finch and Dr. Finch, too, and each of these words. */
function shortNames(name: string): string[] {
  const words = name
    .split(/[^\p{L}\p{M}\p{N}.’'-]+/u)
    // “7:30” is no speech of Agent 7, and “A: …” none of Agent A.
    .filter((word) => /^(?![a-z]$)\p{L}/u.test(word))
  return words.flatMap((word) => [word, `${word} ${words.at(-1)}`])
}

/**
 * 林小雨 is 小雨, and 김하늘 is 하늘. Nobody can tell where a family name ends, but most other words
 * don’t look like one: 할아버지 is no 아버지, and アリス no リス.
 */
function givenNames(name: string): string[] {
  if (!/^(?:\p{Script=Hangul}{3}|\p{Script=Han}\p{L}{2,6})$/u.test(name)) return []
  const signs = [...name]
  return signs.map((_, at) => signs.slice(at).join('')).slice(1, -1)
}
