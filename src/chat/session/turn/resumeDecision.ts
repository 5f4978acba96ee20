import { isFields, trimmed } from '../fields'
import { isChatOperationVisibleOutcomeExpired } from './deadline'
import { prepareChatPayload } from './payload'
import { normalizePreAdmissionFailure } from './preAdmission'
import { clientOperationIdOf, type PendingStreamEntry } from './streamEntry'

/** The way back to a turn that was in flight when its page went away. */
export type StreamResumeDecision =
  | { kind: 'byStreamId'; streamId: string }
  | { kind: 'byConv' }
  | { kind: 'byOperationId' }
  /** Expired: the turn has been under way for longer than its outcome may take to show. */
  | { kind: 'byClientOperationId'; expired: boolean }
  /** The turn can't have been sent. */
  | { kind: 'recoverDraft' }
  /** Nothing can be found any more; an unaccepted turn still holds its text. */
  | { kind: 'expired'; draft?: string }

interface AgeLimits {
  streamTtlMs?: number
  pendingTtlMs?: number
}

export function decideStreamResume(
  entry: unknown,
  now = Date.now(),
  { streamTtlMs = 600_000, pendingTtlMs = 20_000 }: AgeLimits = {},
): StreamResumeDecision | null {
  if (!isFields(entry)) return null
  const stored = entry as Partial<PendingStreamEntry>
  const [streamId, operationId] = [trimmed(stored.streamId), trimmed(stored.operationId)]
  const [pendingSince, updatedAt] = [time(stored.pendingSince), time(stored.updatedAt)]

  if (stored.accepted) {
    if (streamId && now - updatedAt <= streamTtlMs) return { kind: 'byStreamId', streamId }
    if (operationId) return { kind: 'byOperationId' }
    return clientOperationIdOf(stored)
      ? byClientOperationId(stored, updatedAt || pendingSince, now)
      : { kind: 'expired' }
  }

  if (operationId && !streamId) return { kind: 'byOperationId' }
  const { ok, payload } = prepareChatPayload(stored.pendingPayload)
  if (!ok) return { kind: 'recoverDraft' }
  const isOld = !pendingSince || now - pendingSince > pendingTtlMs
  const isRefused = !!normalizePreAdmissionFailure(stored.preAdmissionFailure)
  const mustAskTheRecord = isOld || isRefused || trimmed(stored.transport) === 'http_stream'
  if (payload.clientOperationId && mustAskTheRecord)
    return byClientOperationId(stored, pendingSince, now)
  if (isOld) return { kind: 'expired', draft: payload.message }
  return streamId ? { kind: 'byStreamId', streamId } : { kind: 'byConv' }
}

const time = (value: unknown) => Number(value) || 0

function byClientOperationId(
  { agentTurn }: Partial<PendingStreamEntry>,
  startedAt: number,
  now: number,
): StreamResumeDecision {
  const localStartedAt = startedAt || undefined
  const expired = isChatOperationVisibleOutcomeExpired({ localStartedAt, now, agentTurn })
  return { kind: 'byClientOperationId', expired }
}
