import { useSession } from '@/account'

/** A book of lore: what a role or a mod knows of its world. */
export interface Worldbook {
  worldbookId: string
  name: string
  description: string
  iconUrl: string
  visibility: 'public' | 'private'
  tags: string[]
  entryCount: number
  useCount: number
  followCount: number
  isFollowed: boolean
  /** Only its owner may change a book; the service holds to that. */
  isOwner: boolean
  /** Text that sorts in time order. */
  lastUpdateTime: string
}

type OwnerId = string | number | null
type Person = { accountId?: OwnerId }

/** A book as the service has it. Older records name their owner in one of many ways. */
export type WorldbookRecord = {
  worldbookId?: string
  name?: string
  title?: string
  description?: string
  iconUrl?: string
  visibility?: string
  tags?: string[] | string
  language?: string
  entryCount?: number | string
  useCount?: number | string
  followCount?: number | string
  isFollowed?: boolean
  isOwner?: boolean
  lastUpdateTime?: string
} & { [Name in (typeof ownerFields)[number]]?: OwnerId } & {
  [Name in (typeof ownerRecords)[number]]?: Person | null
}

const ownerFields = [
  'accountId',
  'accountNumId',
  'authorId',
  'authorAccountId',
  'creatorId',
  'creatorAccountId',
  'ownerId',
  'ownerAccountId',
  'userId',
  'createBy',
  'createdBy',
] as const
const ownerRecords = ['author', 'creator', 'user'] as const

export function readWorldbook(record: WorldbookRecord): Worldbook {
  const { tags = [] } = record
  return {
    worldbookId: String(record.worldbookId ?? ''),
    name: record.name || record.title || '',
    description: record.description ?? '',
    iconUrl: record.iconUrl ?? '',
    visibility: record.visibility === 'public' ? 'public' : 'private',
    tags: typeof tags === 'string' ? tags.split(',').filter(Boolean) : tags,
    entryCount: Number(record.entryCount) || 0,
    useCount: Number(record.useCount) || 0,
    followCount: Number(record.followCount) || 0,
    isFollowed: record.isFollowed === true,
    isOwner: isWorldbookOwner(record, getCurrentAccountId()),
    lastUpdateTime: record.lastUpdateTime ?? '',
  }
}

export function isWorldbookOwner(book: WorldbookRecord, accountId: string): boolean {
  if (book.isOwner === true) return true
  const owners = [
    ...ownerFields.map((name) => book[name]),
    ...ownerRecords.map((name) => book[name]?.accountId),
  ]
  return !!accountId && owners.some((id) => String(id ?? '').trim() === accountId)
}

function getCurrentAccountId(): string {
  const { userInfo, accountId } = useSession()
  return String(userInfo.accountId || accountId).trim()
}
