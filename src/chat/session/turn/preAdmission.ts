import { fieldsOf, firstText } from '../fields'

/** What the server said when it turned a turn away before taking it in. */
export interface PreAdmissionFailure {
  failureKind: 'pre_admission_failed'
  errorType: string
  errorMessage: string
  firstSeenAt: number
  /** How many exact look-ups since then found no record of the turn. */
  emptyConfirmations: number
}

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
