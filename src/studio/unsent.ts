import { isHeldOpen } from '@/platform/heldOpen'
import { storage, storedText } from '@/platform/storage'
import { draftManager, fieldsOf, type Draft } from '@/ui/drafts/draftManager'
import type { RoleDraft } from './draft'
import { changesOf } from './wizard/publish/request'
import { asWanted } from './wizard/visibility'

/**
 * What an author has made of a role and the service doesn't have. Each role has its own, which
 * outlives the tab, and goes when the service has all of it or the author says so.
 */
const prefix = 'role_draft:'
/** Older versions kept one new role, and only its settings. */
const olderKey = 'role_draft'

const keyOf = ({ characterRoleId, draftId }: RoleDraft) => prefix + (characterRoleId || draftId)

/** All of a new role, and of one that the service has what its author has changed. */
function unsentOf({ typed, ownerId: _, ...draft }: RoleDraft): RoleDraft {
  const whole = { ...draft, ...typed }
  return draft.stored ? changesOf({ ...whole, stored: asWanted(draft.stored) }) : whole
}

const findUnsent = (draft: RoleDraft): RoleDraft =>
  fieldsOf(draftManager.loadDraft<RoleDraft>(keyOf(draft), draft.ownerId))

/** What there is of the draft at hand. Some of it may be `left` from an earlier visit. */
let own: { draftId?: string; left: RoleDraft; kept: RoleDraft } = { left: {}, kept: {} }

/** What was kept of a role. It stays until its author has decided about it. */
export function openUnsent(draft: RoleDraft): RoleDraft {
  const found = findUnsent(draft)
  own = { draftId: draft.draftId, left: found, kept: found }
  return found
}

/** Its author has taken it over, or given it up. */
export const forgetLeft = () => void (own.left = {})

/** Keeps what there is of a draft now. Answers whether there was room for it. */
export function keepUnsent(draft: RoleDraft): boolean {
  if (own.draftId !== draft.draftId) openUnsent(draft)
  own.kept = { ...own.left, ...unsentOf(draft) }
  return keep(keyOf(draft), own.kept)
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
  if (keyOf(before) !== keyOf(after)) draftManager.clearDraft(keyOf(before))
}

/** The service has the role as it was sent. What was made of it since, or elsewhere, stays. */
export function settleUnsent(sent: RoleDraft) {
  const asNew = { draftId: sent.draftId, ownerId: sent.ownerId }
  const isOwn = own.draftId === sent.draftId
  const kept = isOwn ? own.kept : { ...findUnsent(asNew), ...findUnsent(sent) }
  moveUnsent(asNew, sent)
  const since = (fields: RoleDraft) => changesOf({ ...fields, stored: sent })
  keep(keyOf(sent), since(kept))
  if (isOwn) own = { ...own, left: since(own.left), kept: since(kept) }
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
  isOlder(key) || (!!draftId && !characterRoleId)

/** That of somebody who was away had their id behind it. */
const isOlder = (key: string) => [olderKey, `${olderKey}_${storedText('accountId')}`].includes(key)

const isOwn = ({ _draftMeta }: Draft) =>
  !_draftMeta?.accountId || _draftMeta.accountId === storedText('accountId')

/** An unfinished role is taken up again, or given up. */
export function releaseLeftRole({ draftId }: RoleDraft) {
  for (const key of storage.keys()) {
    const isIt = draftId
      ? (storage.get(key) as RoleDraft | null)?.draftId === draftId
      : isOlder(key)
    if (key.startsWith(olderKey) && isIt) draftManager.clearDraft(key)
  }
}
