import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'
import type { PageUrl } from '@/platform/pages'

export const noticeTypes = ['follow', 'subscribe', 'like', 'comment', 'system'] as const
export type NoticeType = (typeof noticeTypes)[number]

/** Something that others did with the user's roles or comments, or that the system tells. */
export interface InteractionNotice {
  messageId: string
  type: NoticeType
  /** "like" of a comment; what exactly the system tells. */
  subType?: string
  isRead?: number | boolean
  /** Account of whoever acted. */
  senderUserId?: string
  senderName?: string
  senderAvatar?: string
  roleId?: string
  roleName?: string
  roleAvatar?: string
  roleBackground?: string
  /** What was answered; a record or its JSON text where the system speaks. */
  content?: unknown
  /** What the system says in words of its own. */
  told?: { text: string; deepLink?: PageUrl; pictures?: string[] }
  /** Milliseconds, or a date as text. */
  createTime?: number | string
}

type Counts = Partial<Record<NoticeType, number>>

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/interaction/unread-count': Counts & { total?: number }
    'GET /ai/character/interaction/list': { list?: InteractionNotice[]; total?: number }
    'POST /ai/character/interaction/read': object
    'POST /ai/character/interaction/mark-all-read': object
  }
}

const pageSize = 20

export const loadUnread = () => load(requestUrl.interactionUnreadCount)

/** The service counts these pages from 0. */
export async function loadNotices(type: NoticeType, page: number) {
  const pageNum = page - 1
  const { list = [], total = 0 } = await load(requestUrl.interactionList, {
    type,
    pageNum,
    pageSize,
  })
  return { rows: list, more: pageNum * pageSize + list.length < total }
}

export const markRead = (messageId: string) => post(requestUrl.interactionRead, { messageId })
export const markAllRead = (type: NoticeType) => post(requestUrl.interactionMarkAllRead, { type })
