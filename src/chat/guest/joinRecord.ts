import { fateOf, lostOf, type Recorded } from './fateOf'
import { isBegun, type GuestRow } from './GuestChat'

/**
 * The rows of the record, and behind them what this page alone knows of: a message whose reply hasn't
 * come, and those that wait for it.
 */
export function joinRecord(
  rows: readonly GuestRow[],
  stored: readonly GuestRow[],
  record: readonly Recorded[],
): GuestRow[] {
  const unsent = rows.filter((row) => row.isUnsent)
  const replyAt = rows.findLastIndex(isBegun)
  const reply = rows[replyAt]
  if (!reply) return [...stored, ...unsent]
  const fate = fateOf(lostOf(rows, reply), record)
  if (fate === 'missing') return [...stored, ...rows.slice(replyAt - 1, replyAt), reply, ...unsent]
  if (fate === 'writing') return [...stored, reply, ...unsent]
  // Unfinished here, as the chat has yet to tell that the reply has ended.
  const told = stored.map((row) => (row.id === fate.chatId ? { ...row, chatFinish: false } : row))
  return [...told, ...unsent]
}
