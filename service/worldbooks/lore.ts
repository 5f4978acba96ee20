import type { Words } from '../frame/words'
import type { Store } from '../store/store'
import { entries, type Entry } from './worldbook'

/** What was said, by either side. */
interface Said {
  user: string[]
  ai: string[]
}

/** The entries of a book that matter to what is talked about. */
export function loreFor(store: Store, worldbookId: string, said: Said): Entry[] {
  const user = said.user.join('\n').toLowerCase()
  const ai = said.ai.join('\n').toLowerCase()
  const heard = { both: `${user}\n${ai}`, user_only: user, ai_only: ai }
  return store
    .list(entries, { owner: worldbookId })
    .filter((entry) => entry.isEnabled && (entry.isConstant || comesUp(entry, heard)))
}

const comesUp = ({ keywords, triggerRegion }: Entry, heard: Record<string, string>) =>
  keywords.flatMap(spellings).some((keyword) => names(heard[triggerRegion]!, keyword.toLowerCase()))

const spellings = (keyword: Words) =>
  typeof keyword === 'string' ? [keyword] : Object.values(keyword)

const isLatin = (letter = '') => /\p{Script=Latin}/u.test(letter)

/** "cat" is named by "cats", not by "concatenate". */
function names(text: string, keyword: string): boolean {
  let at = text.indexOf(keyword)
  while (at > 0 && isLatin(keyword[0]) && isLatin(text[at - 1])) at = text.indexOf(keyword, at + 1)
  return at >= 0
}
