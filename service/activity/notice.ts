import type { NoticeType } from '@/activity/client'
import type { PageUrl } from '@/platform/pages'
import type { Words } from '../frame/words'
import { defineKind } from '../store/kind'

/** What the system says in the language of whoever reads it. */
export interface Told {
  /** With "{what}" where the name belongs. */
  sentence: Words
  what: Words
  /** What somebody wrote about it. */
  why?: Words
  /** The page that it is about. */
  deepLink?: PageUrl
  /** Only stored ones: a foreign address would learn who looks. */
  pictures?: string[]
}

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
  /** The comment that answers one, and takes this along: nobody keeps the words of a deleted one. */
  answerId?: string
  /** What was answered; JSON text where the system speaks. */
  content?: string
  told?: Told
  /** Milliseconds. */
  createTime: number
}

export const interactions = defineKind<Interaction>({
  name: 'interaction',
  id: (interaction) => interaction.messageId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: {
    kind: ({ answerId }) => (answerId ? 'comment' : 'account'),
    id: ({ answerId, senderUserId = '' }) => answerId ?? senderUserId,
  },
  time: (interaction) => interaction.createTime,
  countsFor: ({ accountId, type, isRead }) => [
    `${accountId} ${type}`,
    ...(isRead ? [] : [`${accountId} unread ${type}`]),
  ],
})
