import type { TextKey } from '@/i18n'
import { ModRequestError } from '../client/modRequest'

const saveErrors = new Map<unknown, TextKey>([
  ['admin_delisted', 'mod.author.error.adminDelisted'],
  ['mod_status_conflict', 'mod.author.error.statusConflict'],
  ['mod_author_save_contract_unsupported', 'mod.author.saveContractConflict'],
  ['mod_author_save_writer_forbidden', 'mod.author.saveWriterForbidden'],
  ['mod_author_save_open_collaboration_irreversible', 'mod.author.openCollaborationIrreversible'],
  ['mod_author_save_worldbook_public_required', 'mod.author.worldbookPublicRequired'],
  ['mod_author_save_lineage_required', 'mod.author.lineageRequired'],
  ['mod_permanentize_scope_too_large', 'mod.author.permanentize.required'],
  ['mod_permanentize_transition_pending', 'mod.author.permanentize.inProgress'],
  ['mod_author_save_version_conflict', 'mod.author.saveConflict'],
  ['mod_candidate_version_conflict', 'mod.author.saveConflict'],
])

const codeOf = (error: unknown) => (error instanceof ModRequestError ? error.code : undefined)

export const needsConversion = (error: unknown) =>
  codeOf(error) === 'mod_permanentize_scope_too_large'

/** An open mod can't keep a private world book. */
export const needsPublicBook = (error: unknown) =>
  codeOf(error) === 'mod_author_save_worldbook_public_required'

/** The author may ask for less than when the editor was opened. */
export const isAboveCeiling = (error: unknown) =>
  codeOf(error) === 'mod_author_save_price_above_ceiling'

/** The mod is gone, or was never this user's. */
export const isDeleted = (error: unknown) =>
  error instanceof ModRequestError && error.statusCode === 404

/** Where the service has a code for the reason, the editor knows a way on. */
export const saveFailure = (error: unknown): TextKey | undefined => saveErrors.get(codeOf(error))

const submitErrors = [
  'admin_delisted',
  'mod_status_conflict',
  'mod_author_save_version_conflict',
  'mod_candidate_version_conflict',
]

export function submitFailure(error: unknown): TextKey | undefined {
  const code = codeOf(error)
  if (code === 'mod_release_immutable') return 'mod.author.nothingToPublish'
  return code && submitErrors.includes(code) ? saveFailure(error) : undefined
}
