import type { Words } from '../roles/words'
import type { Kind } from '../store/store'

/** What an author has written down of a world, to be looked up while a story is told. */
export interface Worldbook {
  worldbookId: string
  accountId: string
  name: Words
  entries: { title: Words; text: Words }[]
  createTime: string
}

export const worldbooks: Kind<Worldbook> = {
  name: 'worldbook',
  id: (book) => book.worldbookId,
  owner: (book) => book.accountId,
  time: (book) => Date.parse(book.createTime),
}
