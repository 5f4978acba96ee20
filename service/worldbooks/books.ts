/*
 * Lists, shows, creates, changes, copies, deletes and follows worldbooks. Whoever names a book by
 * its id goes through readableBook or ownBook first, and these end the call before anything is
 * written. Books that are shown pass through bookFor, which fits the stored record to the caller's
 * language and account. New books and copies both start in newBook.
 */
import { randomUUID } from 'node:crypto'
import type { WorldbookRecord } from '@/worldbooks/worldbook'
import { refuseBanned } from '../frame/caller'
import { pageOf, paging } from '../frame/paging'
import { endpoint, type Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { line, listOf, oneOf, text, textUpTo, wholeList } from '../frame/fields'
import { languages } from '../frame/language'
import { requireRoom } from '../frame/room'
import { badFields } from '../frame/texts'
import { addressOf, storedPicture } from '../frame/pictures'
import { keepWords, spokenIn, wordsIn } from '../frame/words'
import { outline } from '../store/outline'
import type { Store } from '../store/store'
import { ownBook, readableBook } from './access'
import { entries, worldbookFollows, worldbooks, type Worldbook } from './worldbook'

/**
 * Works without an account as well, since library and detail do not require one: isOwner and
 * isFollowed are then false.
 */
export function bookFor({ store, account, language, origin }: Asker, book: Worldbook) {
  const { worldbookId, accountId } = book
  // The stored fields come first, so that the name, description and icon made for this caller
  // replace them.
  return {
    ...book,
    name: wordsIn(language, book.name),
    description: wordsIn(language, book.description),
    iconUrl: addressOf(book.iconUrl, origin),
    entryCount: store.count(entries, worldbookId),
    followCount: store.count(worldbookFollows, worldbookId),
    isOwner: accountId === account?.accountId,
    isFollowed: !!account && !!store.get(worldbookFollows, `${account.accountId}/${worldbookId}`),
  } satisfies WorldbookRecord
}

const list = endpoint(
  'GET',
  '/ai/character/worldbook/list',
  { account: 'required', fields: { ...paging, pageSize: wholeList } },
  ({ fields: { pageNum, pageSize: limit }, ...call }) => {
    // Page 3 with a limit of 20 begins at offset 40.
    const page = { limit, offset: (pageNum - 1) * limit }
    // Asks by owner and not by visibility, so private books are among them.
    const own = call.store.list(worldbooks, { owner: call.account.accountId, ...page })
    return { list: own.map((book) => bookFor(call, book)) }
  },
)

/**
 * What library searches through: just the id and language of each public book. Private ones give
 * undefined here, and library does not check visibility again.
 */
const shared = outline(worldbooks, ({ worldbookId, visibility, language }) =>
  // Both Chinese scripts are shown in either.
  visibility === 'public' ? { worldbookId, language: spokenIn(language) } : undefined,
)

const library = endpoint(
  'GET',
  '/ai/character/community/worldbookList',
  { fields: { ...paging, language: oneOf(languages) } },
  ({ fields, ...call }) => {
    const { store } = call
    // The outline's languages went through spokenIn too; both sides need it to compare equal.
    const language = spokenIn(fields.language)
    const found = shared(store).filter((book) => book.language === language)
    const { page, hasNextPage } = pageOf(found, fields)
    // Full books are fetched for this page alone. One that is gone from the store is left out.
    const books = page.flatMap(({ worldbookId }) => store.get(worldbooks, worldbookId) ?? [])
    const list = books.map((book) => ({
      ...bookFor(call, book),
      name: wordsIn(call.language, book.name, mostInBook.name),
      description: wordsIn(call.language, book.description, mostInBook.description),
    }))
    return { list, hasNextPage }
  },
)

const detail = endpoint(
  'GET',
  '/ai/character/worldbook/detail',
  { fields: { worldbookId: text } },
  ({ fields: { worldbookId }, ...call }) => bookFor(call, readableBook(call, worldbookId)),
)

/** How long the texts about a book may be. */
export const mostInBook = { name: 50, description: 1000 }

/**
 * Create and update share these fields. They are built while the module loads, so mostInBook has
 * to stay above them.
 */
const written = {
  name: textUpTo(mostInBook.name),
  description: textUpTo(mostInBook.description),
  visibility: oneOf(['public', 'private']),
  tags: listOf(line, 20),
  iconUrl: textUpTo(2000),
}

const create = endpoint(
  'POST',
  '/ai/character/worldbook/create',
  { account: 'required', fields: { ...written, language: oneOf(languages) } },
  ({ fields, account, store, origin }) => {
    // A name made of spaces alone counts as none.
    if (!fields.name.trim()) fail(400, badFields)
    requireRoom(store, worldbooks, account.accountId)
    // What is stored is the result of storedPicture, and bookFor turns it into an address again
    // with addressOf.
    const iconUrl = storedPicture(fields.iconUrl, origin)
    const { worldbookId } = store.put(
      worldbooks,
      newBook(account.accountId, { ...fields, iconUrl }),
    )
    return { worldbookId }
  },
)

/**
 * Takes its keys from the fields above, so a field added there must exist in Worldbook too. The
 * language is named apart because update does not accept it.
 */
type Written = Pick<Worldbook, keyof typeof written | 'language'>

/**
 * The spread has to come first. copyBook passes a whole book, and its id, owner, dates and use
 * count must give way to new ones: a copy of a book used 7 times starts at 0.
 */
function newBook(accountId: string, fields: Written): Worldbook {
  // Taken once, so that both times of a new book are equal.
  const now = new Date().toISOString()
  const worldbookId = randomUUID()
  return { ...fields, useCount: 0, worldbookId, accountId, createTime: now, lastUpdateTime: now }
}

const update = endpoint(
  'POST',
  '/ai/character/worldbook/update',
  {
    account: 'evenBanned',
    fields: { ...written, worldbookId: text },
    before: (textOf, { store }) => store.get(worldbooks, textOf('worldbookId')),
  },
  ({ fields, ...call }) => {
    const { store, language, origin } = call
    const book = ownBook(call, fields.worldbookId)
    // Banned accounts get this far so that they can still change a book that is private or becomes
    // so. Saving it as public is refused to them.
    if (fields.visibility !== 'private') refuseBanned(call.account)
    if (!fields.name.trim()) fail(400, badFields)
    // What is not among the fields, such as owner, language and use count, stays as stored. For
    // name and description, keepWords gets the old words along with the new ones and the caller's
    // language.
    store.put(worldbooks, {
      ...book,
      ...fields,
      name: keepWords(book.name, fields.name, language),
      description: keepWords(book.description, fields.description, language),
      iconUrl: storedPicture(fields.iconUrl, origin),
      lastUpdateTime: new Date().toISOString(),
    })
  },
)

/**
 * ownBook is evaluated first and throws for a book of somebody else, so forget is not reached.
 */
const remove = endpoint(
  'POST',
  '/ai/character/worldbook/delete',
  { account: 'evenBanned', fields: { worldbookId: text } },
  ({ fields, ...call }) =>
    call.store.forget(worldbooks, ownBook(call, fields.worldbookId).worldbookId),
)

/** The copy is its maker's own, with all entries. */
const fork = endpoint(
  'POST',
  '/ai/character/worldbook/fork',
  { account: 'required', fields: { worldbookId: text } },
  ({ fields, ...call }) => {
    // Reading is enough to copy: a public book of anybody, or a private one of the caller's own.
    const book = readableBook(call, fields.worldbookId)
    // The copy counts for the one who makes it, so the room is checked for the caller and not for
    // the book's owner.
    requireRoom(call.store, worldbooks, call.account.accountId)
    const { worldbookId } = copyBook(call.store, book, call.account.accountId)
    return { worldbookId }
  },
)

/** A private book with the same entries. */
function copyBook(store: Store, book: Worldbook, accountId: string): Worldbook {
  // The visibility after the spread replaces that of the source, so copying a public book does not
  // publish the copy.
  const copy = newBook(accountId, { ...book, visibility: 'private' })
  const { worldbookId } = copy
  // Book and entries are written together: if one entry fails, no half-filled copy remains.
  store.transaction(() => {
    store.put(worldbooks, copy)
    // New ids keep the copied entries apart from those of the source, which stay where they are.
    for (const entry of store.list(entries, { owner: book.worldbookId }))
      store.put(entries, { ...entry, worldbookId, entryId: randomUUID() })
  })
  return copy
}

/**
 * Makes both endpoints, which differ in the last step and in who may call: a banned account can
 * unfollow but not follow.
 */
const follow = (path: 'follow' | 'unfollow') =>
  endpoint(
    'POST',
    `/ai/character/worldbook/${path}`,
    { account: path === 'follow' ? 'required' : 'evenBanned', fields: { worldbookId: text } },
    ({ fields, ...call }) => {
      const { store, account } = call
      const { worldbookId } = readableBook(call, fields.worldbookId)
      // Holds nothing but the two ids, so following twice writes the same entry again. The
      // unfollow branch derives the key from it through worldbookFollows.id.
      const entry = { accountId: account.accountId, worldbookId }
      if (path === 'follow') store.put(worldbookFollows, entry)
      else store.delete(worldbookFollows, worldbookFollows.id(entry))
    },
  )

export const bookEndpoints = [
  list,
  library,
  detail,
  create,
  update,
  remove,
  fork,
  follow('follow'),
  follow('unfollow'),
]
