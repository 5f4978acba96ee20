import { spellingsOf } from '../frame/spellings'
import type { Words } from '../frame/words'
import type { Store } from '../store/store'
import { WordFinder } from './WordFinder'
import { entries, type Entry } from './worldbook'

interface Said {
  by: 'user' | 'ai'
  text: string
}

/** The entries of some books that matter to what is talked about. What was named last comes first. */
export function loreFor(store: Store, worldbookIds: string[], said: Said[]): Entry[] {
  // The dictionaries of the Chinese scripts take a while to build, and most talk needs none.
  const spell = said.some(({ text }) => /\p{Script=Han}/u.test(text)) ? spellingsOf : inLowerCase
  const enabled = [...new Set(worldbookIds)]
    .flatMap((owner) => store.list(entries, { owner }))
    .filter(({ isEnabled }) => isEnabled)
    .map((entry) => ({ entry, words: entry.keywords.flatMap(wordsOf).flatMap(spell) }))
  const finder = new WordFinder(enabled.flatMap(({ words }) => words))
  const heard = said.toReversed().map(({ by, text }) => ({ by, named: finder.namedIn(text) }))
  const ageOf = ({ entry, words }: (typeof enabled)[number]) => {
    const age = heard.findIndex(
      ({ by, named }) =>
        named.size > 0 && isHeardFrom(by, entry) && words.some((word) => named.has(word)),
    )
    return entry.isConstant && age !== 0 ? behindLast : age
  }
  return enabled
    .map((one) => ({ entry: one.entry, age: ageOf(one) }))
    .filter(({ age }) => age >= 0)
    .sort((one, other) => one.age - other.age)
    .map(({ entry }) => entry)
}

/** What is always told gives way only to what the last message names. */
const behindLast = 0.5

const isHeardFrom = (by: Said['by'], { triggerRegion }: Entry) =>
  triggerRegion === 'both' || triggerRegion === `${by}_only`

const wordsOf = (keyword: Words) =>
  typeof keyword === 'string' ? [keyword] : Object.values(keyword)

const inLowerCase = (keyword: string) => keyword.toLowerCase()
