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
  const enabled = store.list(entries, { owner: worldbookId }).filter(({ isEnabled }) => isEnabled)
  const finder = new WordFinder(enabled.flatMap(({ keywords }) => keywords.flatMap(spellings)))
  const user = finder.namedIn(said.user.join('\n'))
  const ai = finder.namedIn(said.ai.join('\n'))
  const heard = { both: new Set([...user, ...ai]), user_only: user, ai_only: ai }
  return enabled.filter(
    ({ isConstant, keywords, triggerRegion }) =>
      isConstant ||
      keywords.flatMap(spellings).some((keyword) => heard[triggerRegion].has(keyword)),
  )
}

const spellings = (keyword: Words) =>
  (typeof keyword === 'string' ? [keyword] : Object.values(keyword)).map((one) => one.toLowerCase())
