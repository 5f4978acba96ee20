/*
 * Shows the book bound to a mod to whoever asks, as a summary with its enabled entries. It takes
 * both a listed mod, which marketMod checks, and a public book, which publicBookOf checks; when
 * either fails, the answer is the same 404. Names, contents and keywords go out in the asker's
 * language.
 */
import type { PublicWorldbook } from '@/mods/client/marketCard'
import { endpoint, type Asker } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { wordsIn } from '../../frame/words'
import { boundBook } from '../../worldbooks/bindings'
import { noWorldbook } from '../../worldbooks/texts'
import { entries } from '../../worldbooks/worldbook'
import { marketMod } from './marketMod'

/** The book of a mod, when everybody may read it. */
export function publicBookOf(modId: string, { store, language }: Asker) {
  const book = boundBook(store, { targetType: 'mod', targetId: modId })
  // A mod without a book ends here too, since its visibility is undefined.
  if (book?.visibility !== 'public') return undefined
  const summary: PublicWorldbook = {
    name: wordsIn(language, book.name),
    description: wordsIn(language, book.description),
    entryCount: store.count(entries, `${book.worldbookId} enabled`),
    visibility: 'public',
    readOnly: true,
    language: book.language,
    version: book.lastUpdateTime,
  }
  return { summary, worldbookId: book.worldbookId }
}

export const worldbook = endpoint(
  'GET',
  '/ai/mod/market/worldbook',
  { fields: { modId: text }, code: 0 },
  ({ fields: { modId }, ...asker }) => {
    // publicBookOf does not ask whether the mod is listed, so that check has to come first.
    const book = marketMod(modId, asker) && publicBookOf(modId, asker)
    const { summary, worldbookId } = book ?? fail(404, noWorldbook)
    const all = asker.store.list(entries, { owner: worldbookId })
    // Disabled entries go before the numbering: with the first of three disabled, the other two
    // get priority 1 and 2.
    const told = all.filter(({ isEnabled }) => isEnabled)
    return {
      summary,
      entries: told.map(({ name, content, keywords, ...entry }, index) => ({
        name: wordsIn(asker.language, name),
        content: wordsIn(asker.language, content),
        keywords: keywords.map((word) => wordsIn(asker.language, word)),
        category: entry.category,
        isConstant: entry.isConstant,
        triggerRegion: entry.triggerRegion,
        priority: index + 1,
        sortOrder: entry.sortOrder,
      })),
    }
  },
)
