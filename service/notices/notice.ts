import type { Words } from '../roles/words'
import type { Kind } from '../store/store'

/** An announcement to everybody. */
export interface Notice {
  id: string
  title: Words
  subtitle?: Words
  /** HTML or Markdown. */
  content: Words
  createTime: string
}

export const notices: Kind<Notice> = {
  name: 'notice',
  id: (notice) => notice.id,
  time: (notice) => Date.parse(notice.createTime),
}

/** Something that others did with an account or its roles. */
export interface Interaction {
  messageId: string
  accountId: string
  type: 'follow' | 'subscribe' | 'like' | 'comment' | 'system'
  isRead: 0 | 1
}

export const interactions: Kind<Interaction> = {
  name: 'interaction',
  id: (interaction) => interaction.messageId,
  owner: (interaction) => interaction.accountId,
}
