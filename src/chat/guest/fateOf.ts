import type { GuestRow } from './GuestChat'

/** A message as the record of the conversation has it. */
export interface Recorded {
  chatId: string
  /** "AI", or anything else for the user. */
  chatRole: string
  chatMessage?: string
  isSummary?: boolean
  namesHelp?: boolean
  hasLifeline?: boolean
  passBlocks?: unknown[]
}

interface Lost {
  message: string
  /** The id of its reply, if that had begun. */
  replyId: string
  /** The ids of all other replies that are shown. */
  others: readonly string[]
}

/** The message of a reply that nobody listens to any more. */
export function lostOf(rows: readonly GuestRow[], reply: GuestRow): Lost {
  const others = rows.filter((row) => row !== reply).map(({ id }) => String(id))
  const message = rows[rows.indexOf(reply) - 1]?.content ?? ''
  return { message, replyId: String(reply.id), others }
}

/**
 * What became of a message while nobody listened: its reply, or that it is still being written, or
 * that the message never arrived. The record comes newest first.
 */
export function fateOf(
  { message, replyId, others }: Lost,
  record: readonly Recorded[],
): Recorded | 'writing' | 'missing' {
  const begun = record.find(({ chatId }) => chatId === replyId)
  if (begun) return begun
  const chats = record.filter(({ isSummary }) => !isSummary)
  const sent = chats.findIndex((chat) => chat.chatRole !== 'AI' && chat.chatMessage === message)
  if (sent < 0) return 'missing'
  const reply = chats[sent - 1]
  if (!reply) return 'writing'
  // The same words were said before, and answered.
  return others.includes(reply.chatId) ? 'missing' : reply
}
