import { fieldsOf, firstText, trimmed } from '../fields'
import { OUTCOME_SCHEMA } from './operation'
import type { PendingStreamEntry } from './streamEntry'

/** What the server said when it turned a turn away before taking it in. */
export interface PreAdmissionFailure {
  failureKind: 'pre_admission_failed'
  errorType: string
  errorMessage: string
  firstSeenAt: number
  /** How many exact look-ups since then found no record of the turn. */
  emptyConfirmations: number
}

const preAdmissionErrorTypes = new Set([
  'insufficient_credits',
  'quota_exhausted',
  'mod_expiry_ack_required',
  'operation_in_progress',
  'server_busy',
  'mutation_in_progress',
  'conversation_history_mutation_pending',
  'rewrite_target_not_persisted',
  'continue_target_invalid',
  'conversation_stale',
])

/** An answer could be lost between the refusal and its record, so one empty look-up proves little. */
const confirmationsNeeded = 2

const isTime = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0

export function normalizePreAdmissionFailure(
  input: unknown,
  now = Date.now(),
): PreAdmissionFailure | null {
  const raw = fieldsOf(input)
  const errorType = firstText(raw.errorType, raw.error_type)
  if (!errorType) return null
  const confirmations = Math.floor(Number(raw.emptyConfirmations))
  return {
    failureKind: 'pre_admission_failed',
    errorType,
    errorMessage: firstText(raw.errorMessage, raw.error, raw.message),
    firstSeenAt: [raw.firstSeenAt, raw.errorAt, now].find(isTime) ?? Date.now(),
    emptyConfirmations: confirmations > 0 ? confirmations : 0,
  }
}

/** Reads the refusal of a turn out of a stream error. Null when the turn may have begun. */
export function classifyPreAdmissionApplicationError(
  input: unknown,
  now = Date.now(),
): PreAdmissionFailure | null {
  const raw = fieldsOf(input)
  const type = firstText(raw.error_type, raw.errorType, raw.errorCode)
  const status = Number(raw.statusCode)
  const isRefusal = Number.isInteger(status) && status >= 400 && status < 500 && status !== 408
  if (!preAdmissionErrorTypes.has(type) && !isRefusal) return null
  const body = fieldsOf(raw.data)
  const errorMessage = firstText(raw.error, raw.message, body.error, body.message)
  return normalizePreAdmissionFailure({ errorType: type || `http_${status}`, errorMessage }, now)
}

interface LookupAnswer {
  statusCode: number
  data: unknown
}

type Confirmation =
  | { outcome: 'preserve'; failure: PreAdmissionFailure | null }
  | { outcome: 'recheck' | 'terminal'; failure: PreAdmissionFailure }

/** Counts the exact look-ups that know nothing of the turn. The second makes the refusal final. */
export function confirmPreAdmissionFailureAfterExactEmpty(
  held: unknown,
  answer: LookupAnswer,
): Confirmation {
  const failure = normalizePreAdmissionFailure(held)
  if (!failure || !isExactlyEmpty(answer)) return { outcome: 'preserve', failure }
  const emptyConfirmations = failure.emptyConfirmations + 1
  const outcome = emptyConfirmations >= confirmationsNeeded ? 'terminal' : 'recheck'
  return { outcome, failure: { ...failure, emptyConfirmations } }
}

/** Whether the server keeps records and has none of the turn that was asked for. */
export function isExactlyEmpty({ statusCode, data }: LookupAnswer): boolean {
  const { schemaVersion, operations } = fieldsOf(data)
  const isOutcome = statusCode === 200 && trimmed(schemaVersion) === OUTCOME_SCHEMA
  return isOutcome && Array.isArray(operations) && operations.length === 0
}

export function mergePreAdmissionFailureIntoStreamEntry(
  entry: PendingStreamEntry,
  raw: unknown,
  now = Date.now(),
): PendingStreamEntry {
  const preAdmissionFailure = normalizePreAdmissionFailure(raw, now)
  return preAdmissionFailure ? { ...entry, version: 2, preAdmissionFailure, updatedAt: now } : entry
}

export function clearPreAdmissionFailureFromStreamEntry(
  entry: PendingStreamEntry,
  now = Date.now(),
): PendingStreamEntry {
  const cleared = { ...entry, updatedAt: now }
  delete cleared.preAdmissionFailure
  return cleared
}
