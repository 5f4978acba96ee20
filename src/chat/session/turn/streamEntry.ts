/*
 * Builds the stored entry of a turn and carries it from sent, through streaming, to accepted, and
 * merges in what the server reports about the turn's record. The functions return an entry and
 * leave the given one unchanged. Before acceptance the entry holds the whole payload; acceptance
 * rebuilds it without the text and keeps only ids, stream position and status. The status is
 * stored as flat fields, which heldOperationOf turns back into an operation for comparison with
 * newer reports.
 */
import { firstText, trimmed, wholeNumber } from '../fields'
import {
  normalizeChatOperationStatus,
  shouldApplyChatOperationStatus,
  textsIn,
  type ChatOperation,
} from './operation'
import { prepareChatPayload, type ChatTurnPayload } from './payload'
import type { PreAdmissionFailure } from './preAdmission'

/** What the device keeps about the turn in flight of a conversation, to find it after a restart. */
export interface PendingStreamEntry extends Partial<OperationProjection> {
  version: 2
  /** The server has the turn. Until then the payload stays here, so that its text can't be lost. */
  accepted: boolean
  /**
   * An unaccepted turn's age counts from here. Without it the turn is taken to be too old.
   */
  pendingSince?: number
  pendingPayload?: ChatTurnPayload
  /**
   * The age of an accepted turn's stream counts from here, so each merge starts that limit anew.
   */
  updatedAt: number
  /**
   * With 'http_stream', a turn that has a client operation id is looked up by that id even when it
   * is fresh.
   */
  transport?: string
  /**
   * Survives acceptance because it affects the deadline: after 601 seconds a turn with this flag
   * is not yet expired, while one without it is.
   */
  agentTurn?: boolean
  streamId?: string
  lastEventId?: number
  preAdmissionFailure?: PreAdmissionFailure
}

/** Identity and last known status of the turn's record, as the entry holds them. */
interface OperationProjection {
  operationId: string
  clientOperationId: string
  operationState: string
  operationVersion?: number
  serverOperationKind: string
  sourceChatId: string
  operationOutputDisposition: string
  operationReasonCode: string
  operationMessageKey: string
  operationAllowedActions: string[]
  operationRetryable: boolean
  assistantChatId: string
}

interface StreamPosition {
  streamId?: string
  lastEventId?: number
  now?: number
}

/**
 * The id sits in the payload until acceptance and on the entry afterwards, so both places are
 * tried.
 */
export const clientOperationIdOf = (entry: Partial<PendingStreamEntry>): string =>
  firstText(entry.clientOperationId, entry.pendingPayload?.clientOperationId)

/** Empty when the entry names no record. */
function operationProjectionOf(
  entry: Partial<PendingStreamEntry>,
): OperationProjection | Record<string, never> {
  const operationId = trimmed(entry.operationId)
  const clientOperationId = clientOperationIdOf(entry)
  if (!operationId && !clientOperationId) return {}
  // Version 0 counts as a version; only a missing one is left out.
  const operationVersion = wholeNumber(entry.operationVersion)
  return {
    operationId,
    clientOperationId,
    operationState: trimmed(entry.operationState),
    ...(operationVersion !== undefined && { operationVersion }),
    serverOperationKind: trimmed(entry.serverOperationKind),
    sourceChatId: trimmed(entry.sourceChatId),
    operationOutputDisposition: trimmed(entry.operationOutputDisposition),
    operationReasonCode: trimmed(entry.operationReasonCode),
    operationMessageKey: trimmed(entry.operationMessageKey),
    operationAllowedActions: textsIn(entry.operationAllowedActions),
    operationRetryable: entry.operationRetryable === true,
    assistantChatId: trimmed(entry.assistantChatId),
  }
}

export function createPendingStreamEntry(
  payload: unknown,
  now = Date.now(),
  transport?: string,
): PendingStreamEntry {
  return {
    version: 2,
    accepted: false,
    pendingSince: now,
    pendingPayload: prepareChatPayload(payload).payload,
    updatedAt: now,
    ...(trimmed(transport) && { transport: trimmed(transport) }),
  }
}

/**
 * Adds the stream's position without accepting the turn. A missing stream id keeps the stored one,
 * but a missing lastEventId is stored as 0.
 */
export function mergeStreamMetaIntoPendingEntry(
  entry: PendingStreamEntry,
  { streamId, lastEventId = 0, now = Date.now() }: StreamPosition,
): PendingStreamEntry {
  const merged: PendingStreamEntry = {
    ...entry,
    version: 2,
    streamId: firstText(streamId, entry.streamId),
    lastEventId,
    accepted: entry.accepted === true,
    updatedAt: now,
  }
  const { ok, payload } = prepareChatPayload(entry.pendingPayload)
  if (merged.accepted || !ok) return merged
  // Keeps the first pendingSince, so that news of the stream does not prolong the time an
  // unaccepted turn may wait.
  return { ...merged, pendingSince: entry.pendingSince || now, pendingPayload: payload }
}

/** Drops the payload from the entry: from here on the server has the text. */
export function markStreamEntryAccepted(
  entry: Partial<PendingStreamEntry>,
  { streamId, lastEventId = 0, now = Date.now() }: StreamPosition,
): PendingStreamEntry {
  // Built from nothing instead of spreading the entry: that is what drops the payload,
  // pendingSince, the transport and any refusal. The client operation id is copied out of the
  // payload here, or it would be lost with it.
  return {
    version: 2,
    streamId: firstText(streamId, entry.streamId),
    lastEventId,
    accepted: true,
    ...(entry.agentTurn === true && { agentTurn: true }),
    ...operationProjectionOf(entry),
    clientOperationId: clientOperationIdOf(entry),
    updatedAt: now,
  }
}

export function mergeOperationStatusIntoStreamEntry(
  entry: PendingStreamEntry,
  input: unknown,
  now = Date.now(),
): PendingStreamEntry {
  const status = normalizeChatOperationStatus(input)
  // An unreadable status, or one that may not replace the status held, changes nothing, not even
  // updatedAt.
  if (!status || !shouldApplyChatOperationStatus(heldOperationOf(entry), status)) return entry
  // Ids and kind fall back to the stored values when the report omits them. Disposition, reason
  // and message key are overwritten even with nothing, so that they don't outlive the state they
  // belonged to. Acceptance and payload stay as they were.
  return {
    ...entry,
    version: 2,
    operationId: status.operationId,
    clientOperationId: firstText(status.clientOperationId, entry.clientOperationId),
    operationState: status.state,
    operationVersion: status.version,
    serverOperationKind: firstText(status.kind, entry.serverOperationKind),
    sourceChatId: firstText(status.sourceChatId, entry.sourceChatId),
    operationOutputDisposition: status.outputDisposition ?? '',
    operationReasonCode: status.reasonCode ?? '',
    operationMessageKey: status.messageKey ?? '',
    operationAllowedActions: [...status.allowedActions],
    operationRetryable: status.retryable === true,
    assistantChatId: firstText(status.assistantChatId, entry.assistantChatId),
    updatedAt: now,
  }
}

/** The record as the entry last saw it. */
export function heldOperationOf(entry: Partial<PendingStreamEntry>): ChatOperation | null {
  // The result lacks the reason, message key, disposition and retryable flag, which are not passed
  // on here.
  return normalizeChatOperationStatus({
    operationId: entry.operationId,
    kind: entry.serverOperationKind,
    state: entry.operationState,
    version: entry.operationVersion,
    clientOperationId: clientOperationIdOf(entry),
    assistantChatId: entry.assistantChatId,
    allowedActions: entry.operationAllowedActions,
  })
}
