import { besideFor, guestChatKey as key, keptChatWith } from '@/account'
import { fieldsOf, isFields, textOf, type Fields } from '@/chat/session'
import { storage } from '@/platform/storage'
import type { GuestRow } from './GuestChat'

/** A chat that the device keeps of its guest. */
interface GuestSession {
  roleId: string
  /** Empty for somebody without an account. */
  accountId: string
  inviteCode: string
  /** The code for which the service has something. */
  knownCode: string
  conversationId: string
  talkList: readonly GuestRow[]
  /** Games that were played to their end. */
  roundCount: number
}

export function saveGuestSession(session: GuestSession) {
  try {
    leaveLast(session.roleId)
    storage.set(key, { ...session, timestamp: Date.now() })
    storage.remove(besideFor(session.roleId))
  } catch (error) {
    console.warn('The chat of the guest was not kept:', error)
  }
}

/** Keeps a guest's last chat when another role's opens: only this device knows whose it is. */
function leaveLast(nextRoleId: string) {
  const last = fieldsOf(storage.get(key))
  const roleId = textOf(last.roleId)
  if (roleId === nextRoleId || last.accountId || !rowsOf(last).some(({ type }) => type === 1))
    return
  storage.set(besideFor(roleId), last)
}

interface Restored extends Pick<GuestSession, 'conversationId' | 'roundCount' | 'knownCode'> {
  talkList: GuestRow[]
  /** What was written and never went out. */
  draft: string
}

/** The chat with this role, as it was left. That of another account is none of the reader's business. */
export function loadGuestSession(roleId: string, accountId: string): Restored | undefined {
  const kept = fieldsOf(keptChatWith(roleId))
  if (!kept.roleId) return
  const owner = textOf(kept.accountId)
  if (owner && owner !== accountId) return
  const rows = rowsOf(kept)
  return {
    conversationId: textOf(kept.conversationId),
    roundCount: Number(kept.roundCount) || 0,
    knownCode: textOf(kept.knownCode),
    talkList: rows.filter((row) => !row.isUnsent),
    draft: [...rows.filter((row) => row.isUnsent).map(({ content }) => content), textOf(kept.draft)]
      .filter(Boolean)
      .join('\n'),
  }
}

const rowsOf = ({ talkList }: Fields): GuestRow[] =>
  Array.isArray(talkList) ? talkList.filter(isRow).map(withNamesOfToday) : []

/** Earlier builds called it `isLifeline`, and some knew only that. */
function withNamesOfToday({ isLifeline, ...row }: GuestRow & { isLifeline?: boolean }): GuestRow {
  return { ...(isLifeline && { namesHelp: true, hasLifeline: true }), ...row }
}

const isRow = (row: unknown): row is GuestRow =>
  isFields(row) && typeof row.content === 'string' && (row.type === 0 || row.type === 1)
