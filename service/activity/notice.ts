import type { NoticeType } from '@/activity/client'
import type { Words } from '../frame/words'
import { defineKind } from '../store/kind'

/** An announcement to everybody. */
export interface Notice {
  id: string
  title: Words
  subtitle?: Words
  /** HTML or Markdown. */
  content: Words
  createTime: string
}

export const notices = defineKind<Notice>({
  name: 'notice',
  id: (notice) => notice.id,
  owner: 'nobody',
  time: (notice) => Date.parse(notice.createTime),
})

/** Something that others did with an account, its roles or its comments. */
export interface Interaction {
  messageId: string
  /** Who is told. */
  accountId: string
  type: NoticeType
  /** "like" of a comment, and what exactly the system tells. */
  subType?: string
  isRead: 0 | 1
  /** Who acted; nobody where the system speaks. */
  senderUserId?: string
  characterRoleId?: string
  /** The comment that is liked. */
  commentId?: string
  /** What was answered; JSON text where the system speaks. */
  content?: string
  /** Milliseconds. */
  createTime: number
}

export const interactions = defineKind<Interaction>({
  name: 'interaction',
  id: (interaction) => interaction.messageId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: 'account', id: ({ senderUserId = '' }) => senderUserId },
  time: (interaction) => interaction.createTime,
  countsFor: ({ accountId, type, isRead }) => [
    `${accountId} ${type}`,
    ...(isRead ? [] : [`${accountId} unread ${type}`]),
  ],
})
