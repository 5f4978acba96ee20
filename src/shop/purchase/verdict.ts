import type { ServiceAnswer } from './purchase'

/**
 * "refused" is for good, or unpaid: after a week, nobody pays any more. "open" may end otherwise
 * another day.
 */
export type Verdict = 'granted' | 'refused' | 'open' | 'unanswered'

/** What the service says of a payment. */
export function verdictOf({ statusCode, data }: ServiceAnswer): Verdict {
  const { message, error, orderId } = data ?? {}
  const isKnown = message === 'Order already completed' || error === 'Transaction already processed'
  if (isKnown || (statusCode === 200 && !error && (message || orderId))) return 'granted'
  if (statusCode === 400 || statusCode === 409) return 'refused'
  return statusCode >= 500 ? 'unanswered' : 'open'
}
