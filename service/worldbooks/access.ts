/*
 * Decides who may read a worldbook and who may change it. The two functions that fetch a book fail
 * with 404 for an unknown id and with 403 for a book out of the caller's reach. Administrators
 * pass both.
 */
import type { Account } from '../frame/account'
import type { Asker } from '../frame/endpoint'
import { fail } from '../frame/failure'
import { notYours, noWorldbook, privateWorldbook } from './texts'
import { worldbooks, type Worldbook } from './worldbook'

/**
 * Without an accountId just public books pass. Administrators get no exception here, which matters
 * to those who call this directly, such as attachToRole.
 */
export const mayRead = (book: Worldbook, accountId?: string) =>
  book.visibility === 'public' || book.accountId === accountId

/** A book that the caller may read and attach. */
export function readableBook(
  { store, account }: Pick<Asker, 'store' | 'account'>,
  worldbookId: string,
): Worldbook {
  const book = store.get(worldbooks, worldbookId) ?? fail(404, noWorldbook)
  return account?.isAdmin || mayRead(book, account?.accountId) ? book : fail(403, privateWorldbook)
}

/** A book that the caller may change. */
export function ownBook({ store, account }: Asker<Account>, worldbookId: string): Worldbook {
  const book = store.get(worldbooks, worldbookId) ?? fail(404, noWorldbook)
  // That a book is public gives nobody the right to change it.
  return account.isAdmin || book.accountId === account.accountId ? book : fail(403, notYours)
}
