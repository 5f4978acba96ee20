import { storedText } from '@/platform/storage'
import { NoAnswerError, type HeaderMap } from '@/platform/transfer'
import { getUsableAccountToken } from './accountToken'

const codes = ['sign_in_required', 'session_expired']

/** Whether a refusal with this code means that the service knows no session of the caller. */
export const tellsEndedSession = (code: unknown) => codes.some((known) => known === code)

/** The account stands above this folder, so what ends its session is handed in. */
let endSession = (_sentence?: string) => {}

/** Called once, at the start of the app. */
export const onSessionEnded = (end: typeof endSession) => void (endSession = end)

export const reportEndedSession = (sentence?: string) => endSession(sentence)

/**
 * Judges an answer to a call that carried these headers. A session that the service no longer knows
 * ends here, and the call rejects as if it had been stopped: one notice says it all. Guests get
 * their answer.
 */
export function checkSession(answer: { statusCode: number; data: unknown }, header: HeaderMap) {
  const { errorCode, error } = (answer.data ?? {}) as { errorCode?: unknown; error?: string }
  if (answer.statusCode !== 401 || !tellsEndedSession(errorCode) || !header.accountId) return
  // An answer can come so late that somebody has signed in anew.
  const isCurrent =
    header.accountId === storedText('accountId') &&
    (header.accountToken ?? '') === getUsableAccountToken()
  if (isCurrent) endSession(error)
  throw new NoAnswerError('abort')
}
