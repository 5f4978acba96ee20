import { isFields, trimmed } from '../fields'
import { isChatOperationVisibleOutcomeExpired } from './deadline'
import { prepareChatPayload, type ChatTurnPayload } from './payload'
import { normalizePreAdmissionFailure, type PreAdmissionFailure } from './preAdmission'
import {
  operationProjectionOf,
  type OperationProjection,
  type PendingStreamEntry,
} from './streamEntry'

const defaultStreamTtl = 600_000
const defaultPendingTtl = 20_000

interface Unsettled extends Partial<OperationProjection> {
  accepted?: boolean
  pendingSince?: number
  pendingPayload?: ChatTurnPayload
  preAdmissionFailure?: PreAdmissionFailure
}

/** The way back to a turn that was in flight when its page went away. */
export type StreamResumeDecision =
  | (Unsettled & { kind: 'byStreamId'; streamId: string; lastEventId: number })
  | (Unsettled & { kind: 'byConv'; pendingPayload: ChatTurnPayload })
  /** Expired: it has been under way for longer than its outcome may take to show. */
  | (Unsettled & { kind: 'byOperationId' | 'byClientOperationId'; expired: boolean })
  | { kind: 'recoverDraft'; reason: 'incomplete_pending_payload'; draft: string }
  /** Nothing can be found any more; an unaccepted turn still holds its text. */
  | { kind: 'expired'; draft?: string }

interface AgeLimits {
  streamTtlMs?: number
  pendingTtlMs?: number
}

export function decideStreamResume(
  entry: unknown,
  now = Date.now(),
  { streamTtlMs, pendingTtlMs }: AgeLimits = {},
): StreamResumeDecision | null {
  if (!isFields(entry)) return null
  const stored = entry as Partial<PendingStreamEntry>
  const limits = {
    streamTtlMs: streamTtlMs || defaultStreamTtl,
    pendingTtlMs: pendingTtlMs || defaultPendingTtl,
  }
  const operation = operationProjectionOf(stored)
  if (stored.accepted) return resumeAccepted(stored, operation, now, limits)
  if (operation.operationId && !stored.streamId)
    return { kind: 'byOperationId', ...stamp(stored, since(stored), now), ...operation }
  return resumeUnaccepted(stored, operation, now, limits)
}

type Stored = Partial<PendingStreamEntry>
type Projection = ReturnType<typeof operationProjectionOf>
type Limits = Required<AgeLimits>

function resumeAccepted(
  entry: Stored,
  operation: Projection,
  now: number,
  { streamTtlMs }: Limits,
): StreamResumeDecision {
  const streamId = trimmed(entry.streamId)
  if (streamId && now - time(entry.updatedAt) <= streamTtlMs) {
    const lastEventId = Number(entry.lastEventId) || 0
    const position = { streamId, lastEventId, accepted: true }
    return { kind: 'byStreamId', ...position, ...refusal(entry, now), ...operation }
  }
  const found = { accepted: true, ...stamp(entry, since(entry), now) }
  if (operation.operationId) return { kind: 'byOperationId', ...found, ...operation }
  if (operation.clientOperationId)
    return { kind: 'byClientOperationId', ...found, ...refusal(entry, now), ...operation }
  return { kind: 'expired' }
}

function resumeUnaccepted(
  entry: Stored,
  operation: Projection,
  now: number,
  { pendingTtlMs }: Limits,
): StreamResumeDecision {
  const { ok, payload: pendingPayload } = prepareChatPayload(entry.pendingPayload)
  const draft = pendingPayload.message
  if (!ok) return { kind: 'recoverDraft', reason: 'incomplete_pending_payload', draft }

  const pendingSince = time(entry.pendingSince)
  const isOld = pendingSince === 0 || now - pendingSince > pendingTtlMs
  const failure = refusal(entry, now)
  const mustAskTheRecord =
    isOld || failure.preAdmissionFailure || trimmed(entry.transport) === 'http_stream'
  if (pendingPayload.clientOperationId && mustAskTheRecord)
    return {
      kind: 'byClientOperationId',
      pendingPayload,
      ...failure,
      ...stamp(entry, pendingSince, now),
      ...operation,
    }
  if (isOld) return { kind: 'expired', draft }

  const unsettled = { pendingSince, pendingPayload, ...failure, ...operation }
  const streamId = trimmed(entry.streamId)
  const lastEventId = Number(entry.lastEventId) || 0
  return streamId
    ? { kind: 'byStreamId', streamId, lastEventId, ...unsettled }
    : { kind: 'byConv', ...unsettled }
}

const time = (value: unknown) => Number(value) || 0
const since = (entry: Stored) => time(entry.updatedAt) || time(entry.pendingSince)

function refusal(entry: Stored, now: number): { preAdmissionFailure?: PreAdmissionFailure } {
  const firstSeen = time(entry.pendingSince) || time(entry.updatedAt) || now
  const failure = normalizePreAdmissionFailure(entry.preAdmissionFailure, firstSeen)
  return failure ? { preAdmissionFailure: failure } : {}
}

function stamp(entry: Stored, startedAt: number, now: number) {
  const expired = isChatOperationVisibleOutcomeExpired({
    localStartedAt: startedAt || undefined,
    now,
    agentTurn: entry.agentTurn === true,
  })
  return { ...(startedAt && { pendingSince: startedAt }), expired }
}
