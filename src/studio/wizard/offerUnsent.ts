import { t } from '@/i18n'
import { askToRestore } from '@/ui/drafts/askToRestore'
import { isSame } from '@/ui/drafts/draftContent'
import { toast } from '@/ui/dialogs/toast'
import { keepTyped, resumeDraft, roleDraft, type RoleDraft } from '../draft'
import type { RoleForm } from './settings/roleForm'
import {
  findLeftRole,
  forgetLeft,
  isLeftOvertaken,
  isOnlyBegun,
  keepUnsent,
  madeOf,
  openUnsent,
  releaseLeftRole,
} from '../unsent'

/**
 * Offers what was made of the role before and neither it nor its form has, to be taken over. Leaving
 * without an answer is no refusal: it is offered again.
 */
export async function offerUnsent(form: RoleForm, takeOver: (fields: RoleDraft) => void) {
  const draft = roleDraft()
  const shown: RoleDraft = { ...draft, ...form }
  const unsent = openUnsent(draft)
  // A role that didn't pass was kept as a new one, and has come back from the service since.
  const made = draft.stored ? madeOf(unsent, shown) : unsent
  const missing = Object.entries(made).filter(
    ([name, value]) => !isSame(value, shown[name as keyof RoleDraft]),
  )
  // The name of a voice comes by itself.
  if (missing.every(([name]) => name === 'roleSpeechDesc')) {
    forgetLeft()
    keepUnsent(draft)
    return
  }
  const answer = await askToRestore(isLeftOvertaken(draft))
  if (answer === 'dismissed') return
  if (answer === 'confirmed') {
    takeOver(Object.fromEntries(missing))
    toast.success(t('create.loadDraftSuccess'))
  }
  forgetLeft()
  if (answer === 'cancelled') keepTyped({})
}

/** Offers a new role that was left unfinished, in place of one that has only been begun. */
export async function offerLeftRole() {
  if (roleDraft().characterRoleId || !isOnlyBegun(roleDraft())) return
  const left = await findLeftRole()
  if (!left) return
  const answer = await askToRestore()
  if (answer === 'dismissed') return
  releaseLeftRole(left)
  if (answer === 'cancelled') return
  resumeDraft(left.role)
  toast.success(t('create.loadDraftSuccess'))
}
