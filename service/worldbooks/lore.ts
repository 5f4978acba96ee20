import { spellingsOf } from '../frame/spellings'
import type { Words } from '../frame/words'
import type { Store } from '../store/store'
import { WordFinder } from './WordFinder'
import { entries, type Entry } from './worldbook'

/** What was said, by either side. */
interface Said {
  user: string[]
  ai: string[]
}

/** The entries of a book that matter to what is talked about. */
export function loreFor(store: Store, worldbookId: string, said: Said): Entry[] {
  const texts = { user: said.user.join('\n'), ai: said.ai.join('\n') }
  // The dictionaries of the Chinese scripts take a while to build, and most talk needs none.
  const spell = /\p{Script=Han}/u.test(texts.user + texts.ai) ? spellingsOf : inLowerCase
  const enabled = store
    .list(entries, { owner: worldbookId })
    .filter(({ isEnabled }) => isEnabled)
    .map((entry) => ({ entry, words: entry.keywords.flatMap(wordsOf).flatMap(spell) }))
  const finder = new WordFinder(enabled.flatMap(({ words }) => words))
  const user = finder.namedIn(texts.user)
  const ai = finder.namedIn(texts.ai)
  const heard = { both: new Set([...user, ...ai]), user_only: user, ai_only: ai }
  return enabled
    .filter(
      ({ entry, words }) =>
        entry.isConstant || words.some((word) => heard[entry.triggerRegion].has(word)),
    )
    .map(({ entry }) => entry)
}

const wordsOf = (keyword: Words) =>
  typeof keyword === 'string' ? [keyword] : Object.values(keyword)

const inLowerCase = (keyword: string) => keyword.toLowerCase()
