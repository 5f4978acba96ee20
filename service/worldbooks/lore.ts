import { lettersIn } from '../frame/lettersIn'
import { spellingsOf } from '../frame/spellings'
import type { Store } from '../store/store'
import { WordFinder } from './WordFinder'
import { entries, type Entry } from './worldbook'

interface Said {
  by: 'user' | 'ai'
  text: string
}

/** What was written after a work was closed isn't told to those who still read it. */
export const isLater = (writtenAt = '', closedAt?: string) => !!closedAt && writtenAt >= closedAt

/** The entries of some books that matter to what is talked about. What was named last comes first. */
export function loreFor(store: Store, worldbookIds: string[], said: Said[]): Entry[] {
  const spell = spellerFor(said)
  const enabled = [...entriesOf(store, [...new Set(worldbookIds)])]
    .filter(({ entry }) => entry.isEnabled)
    .map(({ entry, words }) => ({ entry, words: spell(words) }))
  const finder = new WordFinder(enabled.flatMap(({ words }) => words))
  const ages = { user: new Map<string, number>(), ai: new Map<string, number>() }
  for (const [age, { by, text }] of said.toReversed().entries())
    for (const word of finder.namedIn(text)) if (!ages[by].has(word)) ages[by].set(word, age)
  const ageOf = ({ entry, words }: (typeof enabled)[number]) => {
    let age = Infinity
    for (const by of hearsFrom[entry.triggerRegion])
      for (const word of words) age = Math.min(age, ages[by].get(word) ?? age)
    return entry.isConstant && age !== 0 ? behindLast : age
  }
  return enabled
    .map((one) => ({ entry: one.entry, age: ageOf(one) }))
    .filter(({ age }) => age < Infinity)
    .sort((one, other) => one.age - other.age)
    .map(({ entry }) => entry)
}

/** What a turn reads of books, so that nobody waits for somebody's whole library. */
const mostRead = { letters: 4_000_000, keywords: 50_000 }
/** Each entry takes as long as so many letters more. */
const lettersOfAny = 500
const atOnce = 50

function* entriesOf(
  store: Store,
  worldbookIds: string[],
): Generator<{ entry: Entry; words: string[] }> {
  let { letters, keywords } = mostRead
  for (const owner of worldbookIds)
    for (let offset = 0; offset < store.count(entries, owner); offset += atOnce)
      for (const entry of store.list(entries, { owner, limit: atOnce, offset })) {
        letters -= lettersOfAny + lettersIn(entry)
        const words = wordsOf(entry)
        keywords -= words.length
        if (letters < 0 || keywords < 0) return
        yield { entry, words }
      }
}

/** What is always told gives way only to what the last message names. */
const behindLast = 0.5

const hearsFrom: Record<Entry['triggerRegion'], Said['by'][]> = {
  both: ['user', 'ai'],
  user_only: ['user'],
  ai_only: ['ai'],
}

/** Each line of a keyword is looked for by itself. */
const wordsOf = ({ keywords }: Entry): string[] =>
  keywords
    .flatMap((keyword) => (typeof keyword === 'string' ? keyword : Object.values(keyword)))
    .join('\n')
    .split('\n')

/** Letters of keywords that are also looked for in their other spellings. */
const mostSpelled = 60_000

/** The dictionaries of the Chinese scripts take a while to build, and most talk needs none. */
function spellerFor(said: Said[]) {
  let left = said.some(({ text }) => /\p{Script=Han}/u.test(text)) ? mostSpelled : 0
  return (words: string[]): string[] => {
    const all = words.join('\n').toLowerCase()
    left -= all.length
    return (left > 0 ? spellingsOf(all) : [all]).flatMap((spelled) => spelled.split('\n'))
  }
}
