/*
 * Checks the keywords of an entry that is being saved, and suggests keywords for a text. Both work
 * on words in a single language. Suggestions come from the configured model or, without one, from
 * counting words in the text, and either way at most mostSuggested are returned.
 */
import type { LocaleCode } from '@/i18n'
import { wordsIn, type Words } from '../frame/words'
import { wholeAnswer } from '../model/answer'
import { configuredModel } from '../model/languageModel'
import { listedLines } from '../model/listedLines'
import type { Entry } from './worldbook'

/** Leaves out what would come up in every other sentence, and tells what several entries share. */
export function checkKeywords(entry: Entry, others: Entry[], language: LocaleCode) {
  const shown = (keyword: Words) => wordsIn(language, keyword)
  // Spreading counts code points rather than UTF-16 units, so a single emoji beyond the basic
  // plane is as short as 'x'.
  const isShort = (keyword: Words) => [...shown(keyword)].length < 2
  const keywords = entry.keywords.filter((keyword) => !isShort(keyword))
  const sharing = new Map<string, number>()
  for (const other of others)
    for (const word of new Set(other.keywords.map((keyword) => shown(keyword).toLowerCase())))
      sharing.set(word, (sharing.get(word) ?? 0) + 1)
  const keywordWarnings = keywords.map(shown).flatMap((keyword) => {
    // The map counts the other entries, so one is added for this entry: a 'Tide' elsewhere gives
    // 'tide' a sharedCount of 2.
    const count = sharing.get(keyword.toLowerCase())
    return count ? [{ keyword, sharedCount: count + 1 }] : []
  })
  const filteredKeywords = entry.keywords.filter(isShort).map(shown)
  return { keywords, filteredKeywords, keywordWarnings }
}

const mostSuggested = 8
const wish = `Name up to ${mostSuggested} short keywords whose mention in a conversation should bring up this entry of a lore book: names and things, in the language of the entry. Write each in a line of its own that begins with "- ", and nothing else.`

interface Lore {
  name: string
  content: string
}

export async function suggestKeywords(
  lore: Lore,
  language: LocaleCode,
  signal: AbortSignal,
): Promise<string[]> {
  const model = configuredModel()
  if (!model) return namesIn(lore, language)
  const content = `${lore.name}\n${lore.content}`
  const answer = await wholeAnswer(model, {
    system: wish,
    messages: [{ role: 'user', content }],
    signal,
  })
  // The model may list more than it was asked for.
  return listedLines(answer).slice(0, mostSuggested)
}

/** Letters that are looked at: splitting a text into words takes its time. */
const mostRead = 4000

/** Without a model: the name, names within sentences, and what is said more than once. */
function namesIn({ name, content }: Lore, language: LocaleCode): string[] {
  const words = new Map<string, number>()
  let isFirst = true
  for (const { segment, isWordLike } of new Intl.Segmenter(language, {
    granularity: 'word',
  }).segment(content.slice(0, mostRead))) {
    if (isWordLike && [...segment].length > 1) {
      // A capital at the beginning of a sentence tells nothing, so it makes no name there.
      const isName = !isFirst && /^\p{Lu}/u.test(segment)
      const isLong = segment.length > 4 || !/\p{Script=Latin}/u.test(segment)
      // A name weighs 2 and passes the filter below at once; other words need two mentions. "We
      // met Mara at the harbour. The harbour slept." yields Mara and harbour, but not slept.
      if (isName || isLong) words.set(segment, (words.get(segment) ?? 0) + (isName ? 2 : 1))
    }
    if (isWordLike) isFirst = false
    else if (/[.!?。！？\n]/.test(segment)) isFirst = true
  }
  const found = [...words].filter(([, weight]) => weight > 1).sort(([, a], [, b]) => b - a)
  // The entry's own name leads; the Set drops it if it was found again, and the filter drops a
  // blank one.
  return [...new Set([name.trim(), ...found.map(([word]) => word)])]
    .filter(Boolean)
    .slice(0, mostSuggested)
}
