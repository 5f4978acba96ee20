import type { ChatMessage } from '@/chat/session'

/** What is shared: a role, and what was said in its chat. */
export interface ShareSubject {
  roleId: string
  /** "home" or "chat": which page the link opens. */
  roleEntry?: string
  /** A link opens "public" and "unlisted" ones. */
  roleVisibility?: string
  /** Of its author. */
  accountId?: string | number
  roleName?: string
  roleAvatar?: string
  /** The picture behind a poster. */
  roleBackground?: string
  /** How the role describes itself. */
  roleTagline?: string
  /** Rows that can be shown on a poster, oldest first. */
  messages?: readonly ChatMessage[]
}
