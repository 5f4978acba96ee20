import type { LocaleCode } from '@/i18n'
import type { BindingTarget } from '@/worldbooks'
import type { TriggerRegion } from '@/worldbooks/entry'
import type { Words } from '../frame/words'
import type { Kind } from '../store/store'

/** What an author has written down of a world, to be looked up while people talk or a story is told. */
export interface Worldbook {
  worldbookId: string
  accountId: string
  name: Words
  description: Words
  iconUrl: string
  visibility: 'public' | 'private'
  tags: string[]
  /** The library shows each reader the books of their language. */
  language: LocaleCode
  /** How often it was attached to something. */
  useCount: number
  followCount: number
  createTime: string
  lastUpdateTime: string
}

export const worldbooks: Kind<Worldbook> = {
  name: 'worldbook',
  id: (book) => book.worldbookId,
  owner: (book) => book.accountId,
  time: (book) => Date.parse(book.createTime),
}

export interface Entry {
  entryId: string
  worldbookId: string
  name: Words
  category: string
  content: Words
  keywords: Words[]
  isConstant: boolean
  triggerRegion: TriggerRegion
  isEnabled: boolean
  sortOrder: number
}

export const entries: Kind<Entry> = {
  name: 'worldbookEntry',
  id: (entry) => entry.entryId,
  owner: (entry) => entry.worldbookId,
  // Lists begin with the highest, a book with its first entry.
  time: (entry) => -entry.sortOrder,
}

/** The one book of a role or a mod. */
export interface Binding extends BindingTarget {
  worldbookId: string
  /** Who attached it. */
  accountId: string
}

export const bindings: Kind<Binding> = {
  name: 'worldbookBinding',
  id: (binding) => bindingId(binding),
  owner: (binding) => binding.worldbookId,
}

export const bindingId = ({ targetType, targetId }: BindingTarget) => `${targetType}/${targetId}`

export interface WorldbookFollow {
  accountId: string
  worldbookId: string
}

export const worldbookFollows: Kind<WorldbookFollow> = {
  name: 'worldbookFollow',
  id: ({ accountId, worldbookId }) => `${accountId}/${worldbookId}`,
  owner: (follow) => follow.worldbookId,
}
