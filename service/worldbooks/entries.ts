/*
 * Serves the entries of a world book: listing, creating, changing, deleting and reordering them,
 * and suggesting keywords. Create and update both end in save, which checks the texts, the size of
 * the book and the keywords before it writes. Update and delete find the book to check through the
 * stored entry, while create and reorder take it from the request. A change to an entry also moves
 * the lastUpdateTime of its book. The place of an entry is its sortOrder: create puts it behind
 * the last, reorder numbers the whole book anew from 1.
 */
import { randomUUID } from 'node:crypto'
import type { LocaleCode } from '@/i18n'
import { triggerRegions } from '@/worldbooks/entry'
import type { Account } from '../frame/account'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { flag, listOf, oneOf, optional, text, textUpTo, type Values } from '../frame/fields'
import { lettersIn } from '../frame/lettersIn'
import { badFields } from '../frame/texts'
import { keepWords, wordsIn } from '../frame/words'
import { inTurn } from '../model/inTurn'
import type { Store } from '../store/store'
import { ownBook, readableBook } from './access'
import { checkKeywords, suggestKeywords } from './keywords'
import { fullBook, noEntry } from './texts'
import { entries, worldbooks, type Entry } from './worldbook'

/**
 * Keywords map one to one, in the words this reader sees; changed() relies on that to recognise
 * them when they are sent back.
 */
const entryFor = (language: LocaleCode, entry: Entry) => ({
  ...entry,
  name: wordsIn(language, entry.name),
  content: wordsIn(language, entry.content),
  keywords: entry.keywords.map((keyword) => wordsIn(language, keyword)),
  priority: 0,
})

const list = endpoint(
  'GET',
  '/ai/character/worldbook/entry/list',
  { fields: { worldbookId: text } },
  ({ fields, ...call }) => {
    const { worldbookId } = readableBook(call, fields.worldbookId)
    const found = call.store.list(entries, { owner: worldbookId })
    return { list: found.map((entry) => entryFor(call.language, entry)) }
  },
)

/** How long the texts of an entry may be, and how many keywords it has. */
export const mostInEntry = { name: 100, category: 200, content: 2000, keyword: 200, keywords: 1000 }

const written = {
  name: textUpTo(mostInEntry.name),
  category: textUpTo(mostInEntry.category),
  content: textUpTo(mostInEntry.content),
  keywords: listOf(textUpTo(mostInEntry.keyword), mostInEntry.keywords),
  isConstant: flag,
  triggerRegion: oneOf(triggerRegions),
}

const create = endpoint(
  'POST',
  '/ai/character/worldbook/entry/create',
  { account: 'required', fields: { ...written, worldbookId: text } },
  ({ fields, ...call }) => {
    const { store } = call
    ownBook(call, fields.worldbookId)
    // In this order, the last one of the book comes first.
    const [last] = store.list(entries, { owner: fields.worldbookId, after: -Infinity, limit: 1 })
    const entryId = randomUUID()
    // With 7 as the last sortOrder this gives 8, and the first entry of an empty book gets 1. Gaps
    // left by deleted entries do no harm, since only the order counts.
    const sortOrder = (last?.sortOrder ?? 0) + 1
    return save(call, { ...fields, entryId, sortOrder, isEnabled: true })
  },
)

const changes = {
  name: optional(written.name),
  category: optional(written.category),
  content: optional(written.content),
  keywords: optional(written.keywords),
  isConstant: optional(flag),
  triggerRegion: optional(written.triggerRegion),
  isEnabled: optional(flag),
}

const update = endpoint(
  'POST',
  '/ai/character/worldbook/entry/update',
  {
    account: 'required',
    fields: { ...changes, entryId: text },
    before: (textOf, { store }) => store.get(entries, textOf('entryId')),
  },
  ({ fields, ...call }) => save(call, changed(ownEntry(call, fields.entryId), fields, call)),
)

/**
 * Merges what was sent into the stored entry without losing other languages. A keyword that equals
 * what this language shows of a known one stands for the known one: of { en: 'bell', ja: '鐘' }, an
 * English 'bell' keeps both, while 'bells' is stored as a plain string.
 */
function changed(entry: Entry, sent: Values<typeof changes>, { language }: Asker): Entry {
  const keywords = sent.keywords?.map(
    (sent) => entry.keywords.find((known) => wordsIn(language, known) === sent) ?? sent,
  )
  // The three merged fields come after the spreads, or the raw strings that were sent would
  // replace the stored translations.
  return {
    ...entry,
    ...sent,
    name: keepWords(entry.name, sent.name, language),
    content: keepWords(entry.content, sent.content, language),
    keywords: keywords ?? entry.keywords,
  }
}

/**
 * The book to check is the one the stored entry belongs to, so naming a book of one's own in the
 * request doesn't open an entry of another.
 */
function ownEntry(call: Asker<Account>, entryId: string): Entry {
  const entry = call.store.get(entries, entryId) ?? fail(404, noEntry)
  ownBook(call, entry.worldbookId)
  return entry
}

/** Of a whole book: whoever opens it reads all of them at once. */
const mostLetters = 5_000_000

function save({ store, language }: Asker, entry: Entry) {
  // Name and content must both hold more than blanks in the caller's language.
  if (![entry.name, entry.content].every((words) => wordsIn(language, words).trim()))
    fail(400, badFields)
  const book = store.list(entries, { owner: entry.worldbookId })
  // On an update the stored version is left out, or its letters would count twice and its own
  // keywords would seem shared.
  const others = book.filter(({ entryId }) => entryId !== entry.entryId)
  // Only an entry that grows can be refused, so a book that is already over the limit can still be
  // shortened piece by piece.
  const isLonger = lettersIn(entry) > lettersIn(store.get(entries, entry.entryId))
  if (isLonger && lettersIn([entry, ...others]) > mostLetters) fail(400, fullBook)
  const { keywords, ...told } = checkKeywords(entry, others, language)
  // The entry and the time of its book are written together or not at all.
  store.transaction(() => {
    store.put(entries, { ...entry, keywords, changedAt: new Date().toISOString() })
    markChanged(store, entry.worldbookId)
  })
  return { entryId: entry.entryId, ...told }
}

function markChanged(store: Store, worldbookId: string) {
  const book = store.get(worldbooks, worldbookId)
  if (book) store.put(worldbooks, { ...book, lastUpdateTime: new Date().toISOString() })
}

const remove = endpoint(
  'POST',
  '/ai/character/worldbook/entry/delete',
  { account: 'evenBanned', fields: { worldbookId: text, entryId: text } },
  ({ fields: { entryId }, ...call }) => {
    const { worldbookId } = ownEntry(call, entryId)
    call.store.delete(entries, entryId)
    markChanged(call.store, worldbookId)
  },
)

/** Entries that aren't named follow in the order they had. */
const reorder = endpoint(
  'POST',
  '/ai/character/worldbook/entry/reorder',
  { account: 'required', fields: { worldbookId: text, entryIds: listOf(text, 100_000) } },
  ({ fields: { worldbookId, entryIds }, ...call }) => {
    const { store } = call
    ownBook(call, worldbookId)
    const known = store.list(entries, { owner: worldbookId })
    const left = new Map(known.map((entry) => [entry.entryId, entry]))
    // Repeated ids count once, and ids that aren't in this book drop out. For a book of a, b, c,
    // the request [c, x, c] names just c, and the order becomes c 1, a 2, b 3.
    const named = [...new Set(entryIds)].flatMap((id) => left.get(id) ?? [])
    for (const { entryId } of named) left.delete(entryId)
    store.transaction(() => {
      for (const [index, entry] of [...named, ...left.values()].entries())
        store.put(entries, { ...entry, sortOrder: index + 1 })
      markChanged(store, worldbookId)
    })
  },
)

const keywords = endpoint(
  'POST',
  '/ai/character/worldbook/ai/keywords',
  { account: 'required', fields: { name: written.name, content: text } },
  async ({ fields, language, ...call }) => ({
    keywords: await inTurn(call, (signal) => suggestKeywords(fields, language, signal)),
  }),
)

export const entryEndpoints = [list, create, update, remove, reorder, keywords]
