import type { Kind } from '../store/store'

/** An account's way through a visual novel. */
export interface NovelSession {
  sessionId: string
  accountId: string
  projectId: string
  /** Whether it was saved, and can be gone on with. */
  hasSave: boolean
  /** The line that was read last. */
  lastChat: string
  lastChatTime: string
}

export const novelSessions: Kind<NovelSession> = {
  name: 'novelSession',
  id: (session) => session.sessionId,
  owner: (session) => session.accountId,
  time: (session) => Date.parse(session.lastChatTime),
}
