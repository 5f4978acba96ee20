import { isHeldOpen } from '@/platform/heldOpen'
import { storage, storedText } from '@/platform/storage'
import { isSame } from '@/ui/drafts/draftContent'
import { draftManager, type Draft } from '@/ui/drafts/draftManager'
import type { RoleDraft } from './draft'
import { changesOf } from './wizard/publish/request'

/**
 * What an author has made of a role and the service doesn't have. Each role has its own, which
 * outlives the tab, and goes when the service has all of it or the author says so.
 */
const prefix = 'role_draft:'
/** Older versions kept one new role, and only its settings. */
const olderKey = 'role_draft'

const keyOf = ({ characterRoleId, draftId }: RoleDraft) => prefix + (characterRoleId || draftId)

/** All of a new role, and of one that the service has what was changed. */
function unsentOf({ typed, ownerId: _, ...draft }: RoleDraft): RoleDraft {
  const whole = { ...draft, ...typed }
  return draft.stored ? changesOf(whole) : whole
}

function findUnsent(draft: RoleDraft): RoleDraft | undefined {
  const found = draftManager.loadDraft<RoleDraft>(keyOf(draft))
  return found && fieldsOf(found)
}

const fieldsOf = ({ _draftMeta: _, ...fields }: Draft<RoleDraft>): RoleDraft => fields

/** What was put there last for the draft at hand. The rest is of an earlier one, or another tab's. */
let own: { draftId?: string; fields: RoleDraft } = { fields: {} }

/** What was kept of a role. It counts as an earlier visit's until its author has decided about it. */
export function openUnsent(draft: RoleDraft): RoleDraft {
  own = { fields: {} }
  return findUnsent(draft) ?? {}
}

export const clearUnsent = (draft: RoleDraft) => draftManager.clearDraft(keyOf(draft))

/** Keeps what there is of a draft now. Answers whether there was room for it. */
export function keepUnsent(draft: RoleDraft): boolean {
  const key = keyOf(draft)
  const found = findUnsent(draft) ?? {}
  const before = own.draftId === draft.draftId ? own.fields : {}
  const others = Object.entries(found).filter(
    ([name, value]) => !isSame(value, before[name as keyof RoleDraft]),
  )
  own = { draftId: draft.draftId, fields: unsentOf(draft) }
  return keep(key, { ...Object.fromEntries(others), ...own.fields })
}

function keep(key: string, fields: RoleDraft): boolean {
  if (isWorthKeeping(fields)) return draftManager.saveDraft(key, fields).success
  draftManager.clearDraft(key)
  return true
}

const made = [
  ...(['roleName', 'userName', 'roleWelcome', 'roleDesc', 'roleDetailDesc'] as const),
  ...(['roleTag', 'talkExample', 'roleSpeech', 'roleOutputContract', 'jailbreak'] as const),
  ...(['roleAvatar', 'roleBackground', 'worldbookIds', 'drawingPrompt'] as const),
]

/** A new role that was only begun is nobody's work. */
const isWorthKeeping = (fields: RoleDraft) =>
  fields.draftId ? made.some((name) => fields[name]?.length) : Object.keys(fields).length > 0

/** Nobody has made anything of it yet. */
export const isOnlyBegun = (draft: RoleDraft) => !isWorthKeeping(unsentOf(draft))

/** The role has got its id, by which it is kept from now on. */
export function moveUnsent(before: RoleDraft, after: RoleDraft) {
  if (keyOf(before) !== keyOf(after)) clearUnsent(before)
}

/** The service has the role as it was sent. What was made of it since, or elsewhere, stays. */
export function settleUnsent(sent: RoleDraft) {
  const asNew = { draftId: sent.draftId }
  const found = findUnsent(sent) ?? findUnsent(asNew)
  moveUnsent(asNew, sent)
  if (found) keep(keyOf(sent), changesOf({ ...found, stored: sent }))
}

export const holdName = ({ draftId }: RoleDraft) => `role ${draftId}`

/** The last new role that was left unfinished, and that no tab has open. */
export async function findLeftRole(): Promise<RoleDraft | undefined> {
  const drafts = storage.keys().flatMap((key) => {
    const draft = key.startsWith(olderKey) ? (storage.get(key) as Draft<RoleDraft>) : undefined
    return draft && isNewRole(key, draft) && isOwn(draft) ? [draft] : []
  })
  drafts.sort((one, other) => (one._draftMeta.savedAt < other._draftMeta.savedAt ? 1 : -1))
  for (const draft of drafts) if (!(await isHeldOpen(holdName(draft)))) return fieldsOf(draft)
}

const isNewRole = (key: string, { draftId, characterRoleId }: RoleDraft) =>
  key === olderKey || (!!draftId && !characterRoleId)

const isOwn = ({ _draftMeta }: Draft) =>
  !_draftMeta?.accountId || _draftMeta.accountId === storedText('accountId')

/** An unfinished role is taken up again, or given up. */
export function releaseLeftRole({ draftId }: RoleDraft) {
  for (const key of storage.keys()) {
    const isIt = draftId
      ? (storage.get(key) as RoleDraft | null)?.draftId === draftId
      : key === olderKey
    if (key.startsWith(olderKey) && isIt) draftManager.clearDraft(key)
  }
}
