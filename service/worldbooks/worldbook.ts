import type { LocaleCode } from '@/i18n'
import type { BindingTarget } from '@/worldbooks'
import type { TriggerRegion } from '@/worldbooks/entry'
import type { Words } from '../frame/words'
import { defineKind } from '../store/kind'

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
  createTime: string
  lastUpdateTime: string
}

export const worldbooks = defineKind<Worldbook>({
  name: 'worldbook',
  id: (book) => book.worldbookId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: (book) => Date.parse(book.createTime),
})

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
  /** When somebody last wrote it. */
  changedAt?: string
}

export const entries = defineKind<Entry>({
  name: 'worldbookEntry',
  id: (entry) => entry.entryId,
  owner: { kind: 'worldbook', id: ({ worldbookId }) => worldbookId },
  // Lists begin with the highest, a book with its first entry.
  time: (entry) => -entry.sortOrder,
  countsFor: ({ worldbookId, isEnabled }) =>
    isEnabled ? [worldbookId, `${worldbookId} enabled`] : [worldbookId],
})

/** The one book of a role or a mod. */
export interface Binding extends BindingTarget {
  worldbookId: string
  /** Who attached it. */
  accountId: string
  attachedAt?: string
}

export const bindings = defineKind<Binding>({
  name: 'worldbookBinding',
  id: (binding) => bindingId(binding),
  owner: { kind: 'worldbook', id: ({ worldbookId }) => worldbookId },
  deletedWith: {
    kind: ({ targetType }) => (targetType === 'mod' ? 'mod' : 'role'),
    id: ({ targetId }) => targetId,
  },
})

export const bindingId = ({ targetType, targetId }: BindingTarget) => `${targetType}/${targetId}`

export interface WorldbookFollow {
  accountId: string
  worldbookId: string
}

export const worldbookFollows = defineKind<WorldbookFollow>({
  name: 'worldbookFollow',
  id: ({ accountId, worldbookId }) => `${accountId}/${worldbookId}`,
  owner: { kind: 'worldbook', id: ({ worldbookId }) => worldbookId },
  deletedWith: { kind: 'account', id: ({ accountId }) => accountId },
  countsFor: ({ worldbookId }) => [worldbookId],
})
