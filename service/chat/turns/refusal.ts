/*
 * A turn is turned away by throwing a `Refusal`, which carries a type and details until it is put
 * into the caller's language. `refuse` throws one on purpose, while `refusalOf` makes one of
 * whatever else was caught.
 */
import type { LocaleCode } from '@/i18n'
import { Failure } from '../../frame/failure'
import { roleWasDeleted } from '../../roles/texts'
import { turnRefused } from '../texts'

type RefusalType =
  | 'insufficient_credits'
  | 'quota_exhausted'
  | 'operation_in_progress'
  | 'rewrite_target_not_persisted'
  | 'rewrite_target_not_latest'
  | 'continue_target_invalid'
  | 'conversation_stale'
  | 'role_deleted'
  | 'mod_expiry_ack_required'
  | 'sign_in_required'
  | 'account_banned'
  | 'message_invalid'

/**
 * Types that are missing here, such as `conversation_stale`, are answered with 409.
 */
const statusCodes: Partial<Record<string, number>> = {
  insufficient_credits: 402,
  quota_exhausted: 402,
  sign_in_required: 401,
  account_banned: 403,
  message_invalid: 400,
  server_busy: 503,
}

/** A turn that was turned away before anything of it was stored. */
export class Refusal extends Error {
  constructor(
    readonly type: string,
    readonly details: object = {},
  ) {
    super(type)
  }

  inWords(language: LocaleCode) {
    const sentence = (this.type === 'role_deleted' ? roleWasDeleted : turnRefused)[language]
    const statusCode = statusCodes[this.type] ?? 409
    const words = { error_type: this.type, error: sentence, message: sentence, statusCode }
    // Details come last, so a detail named like one of the words would replace it.
    return { ...words, ...this.details }
  }
}

/** What the caller of a turn is told that could not be taken in. */
export function refusalOf(error: unknown): Refusal {
  if (error instanceof Refusal) return error
  if (error instanceof Failure) return new Refusal('message_invalid')
  console.error('A turn could not be taken in', error)
  // This type isn't one that `refuse` accepts: it stands for unexpected errors, which are logged
  // and answered with 503.
  return new Refusal('server_busy')
}

export function refuse(type: RefusalType, details?: object): never {
  throw new Refusal(type, details)
}
