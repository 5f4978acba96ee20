/*
 * Shows the user why a reply is slow or refused, without touching the turn or the stream. The two
 * delay notices put their hint on the last row of the timeline, and the quota notice goes to the
 * host after a short pause.
 */
import { t, type TextKey } from '@/i18n'
import { textOf, type Fields } from '../fields'
import type { SessionState } from '../state/SessionState'

const quotaToastDelay = 400

const retryHints = new Map<string, TextKey>([
  ['service_unavailable', 'error.serviceUnavailable'],
  ['rate_limit', 'error.rateLimit'],
  ['server_error', 'error.serverError'],
  ['timeout', 'error.timeout'],
  ['content_filter', 'error.contentFilter'],
])

/** The model is slow. */
export function waiting(session: SessionState) {
  showHint(session, t('error.modelSlow'))
}

export function retrying(session: SessionState, data: Fields) {
  const hint = t(retryHints.get(textOf(data.error_type)) ?? 'error.connectionError')
  // A count that comes out empty shows as "?", so an event with neither ends in "(?/?)".
  showHint(session, `${hint} (${textOf(data.attempt) || '?'}/${textOf(data.max) || '?'})`)
}

function showHint({ host }: SessionState, waitingHint: string) {
  const row = host.talkList.at(-1)
  if (row) host.talkList[host.talkList.length - 1] = { ...row, waitingHint }
}

export function quotaExhausted({ host, surroundings }: SessionState, data: Fields) {
  const kind = textOf(data.type)
  if (kind === 'free' || kind === 'temp')
    surroundings.clock.after(quotaToastDelay, () => host.showQuotaToast(kind))
}
