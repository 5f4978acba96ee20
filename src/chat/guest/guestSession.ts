import { guestChatKey as key } from '@/account'
import { isFields, textOf } from '@/chat/session'
import { storage } from '@/platform/storage'
import type { GuestRow } from './GuestChat'

/** The one chat that a device keeps of its guest. */
interface GuestSession {
  roleId: string
  /** Empty for somebody without an account. */
  accountId: string
  inviteCode: string
  conversationId: string
  talkList: readonly GuestRow[]
  /** Games that were played to their end. */
  roundCount: number
}

export function saveGuestSession(session: GuestSession) {
  try {
    storage.set(key, { ...session, timestamp: Date.now() })
  } catch (error) {
    console.warn('The chat of the guest was not kept:', error)
  }
}

interface Restored extends Pick<GuestSession, 'conversationId' | 'roundCount'> {
  talkList: GuestRow[]
  /** What was written and never went out. */
  draft: string
}

/** The chat with this role, as it was left. That of another account is none of the reader's business. */
export function loadGuestSession(roleId: string, accountId: string): Restored | undefined {
  const kept = storage.get(key)
  if (!isFields(kept) || kept.roleId !== roleId) return
  const owner = textOf(kept.accountId)
  if (owner && owner !== accountId) return
  const rows = (Array.isArray(kept.talkList) ? kept.talkList : []).filter(isRow)
  return {
    conversationId: textOf(kept.conversationId),
    roundCount: Number(kept.roundCount) || 0,
    talkList: rows.filter((row) => !row.isUnsent),
    draft: [...rows.filter((row) => row.isUnsent).map(({ content }) => content), textOf(kept.draft)]
      .filter(Boolean)
      .join('\n'),
  }
}

const isRow = (row: unknown): row is GuestRow =>
  isFields(row) && typeof row.content === 'string' && (row.type === 0 || row.type === 1)
