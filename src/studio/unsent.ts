import { isHeldOpen } from '@/platform/heldOpen'
import { storedText } from '@/platform/storage'
import { fieldsOf, type Draft } from '@/ui/drafts/draft'
import { isOvertaken, isSame, sameNamed } from '@/ui/drafts/draftContent'
import type { Found } from '@/ui/drafts/draftCopies'
import { draftManager } from '@/ui/drafts/draftManager'
import type { RoleDraft } from './draft'
import { changesOf, contentIn } from './wizard/publish/request'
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
  return draft.stored ? madeOf(whole, asWanted(draft.stored)) : whole
}

/** What its author has changed of a role that the service has, and which of their texts went for it. */
export function madeOf({ aiTexts, ...role }: RoleDraft, stored: RoleDraft): RoleDraft {
  const changes = changesOf({ ...role, stored })
  // A voice keeps its name: the service tells only that of the one it has.
  const voice = 'roleSpeech' in changes && { roleSpeechDesc: role.roleSpeechDesc }
  return { ...changes, ...voice, ...(aiTexts && Object.keys(changes).length && { aiTexts }) }
}

const findUnsent = (draft: RoleDraft) =>
  draftManager.loadDraft<RoleDraft>(keyOf(draft), draft.ownerId)

interface Unsent {
  draftId?: string
  /** From an earlier visit. */
  left: RoleDraft
  /** What the service had then in its place. */
  leftBefore: Record<string, unknown>
  kept: RoleDraft
}

/** What there is of the draft at hand. */
let own: Unsent = { left: {}, leftBefore: {}, kept: {} }

/** What was kept of a role. It stays until its author has decided about it. */
export function openUnsent(draft: RoleDraft): RoleDraft {
  const found = findUnsent(draft)
  const left = fieldsOf(found)
  const leftBefore = found?._draftMeta.before ?? {}
  own = { draftId: draft.draftId, left, leftBefore, kept: left }
  return left
}

/** Whether something else was published since what is left was written. */
export const isLeftOvertaken = ({ stored }: RoleDraft) =>
  !!stored && isOvertaken({ ...own.left }, own.leftBefore, contentIn(asWanted(stored)))

/** What the service has in place of these fields. */
function storedFor(fields: RoleDraft, { stored }: RoleDraft): Record<string, unknown> {
  if (!stored) return {}
  const content: RoleDraft = contentIn(asWanted(stored))
  const names = Object.keys(fields) as (keyof RoleDraft)[]
  return Object.fromEntries(names.map((name) => [name, content[name] ?? null]))
}

/** Its author has taken it over, or given it up. */
export const forgetLeft = () => void (own.left = {})

/** After a reload, or after another draft: what the tab had itself wasn't left by an earlier visit. */
function goOnWith(draft: RoleDraft) {
  const left = Object.entries(openUnsent(draft))
  const had: Record<string, unknown> = { ...unsentOf(draft) }
  own.left = Object.fromEntries(left.filter(([name, value]) => !isSame(value, had[name])))
}

/** Keeps what there is of a draft now, and was `before`. Answers whether there was room for it. */
export function keepUnsent(draft: RoleDraft, before = draft, manual = false): boolean {
  if (own.draftId !== draft.draftId) goOnWith(before)
  const fields = unsentOf(draft)
  const isContradicted = Object.entries(own.left).some(
    ([name, value]) => !isSame(fields[name as keyof RoleDraft] ?? value, value),
  )
  // Of two texts for one field, each stays in a draft of its own.
  if (isContradicted) {
    draftManager.putAside(keyOf(draft))
    forgetLeft()
  }
  own.kept = { ...own.left, ...fields }
  return keep(draft, own.kept, { ...own.leftBefore, ...storedFor(fields, draft) }, manual)
}

function keep(draft: RoleDraft, fields: RoleDraft, known: object, manual = false): boolean {
  const key = keyOf(draft)
  const saving = { author: draft.ownerId, manual, before: sameNamed(known, fields) }
  if (isWorthKeeping(fields)) return draftManager.saveDraft(key, fields, saving).success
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

/** The role has got its id, by which it is kept from now on, beside what an earlier visit left. */
export function moveUnsent(before: RoleDraft, after: RoleDraft) {
  if (keyOf(before) === keyOf(after)) return
  draftManager.clearDraft(keyOf(before))
  draftManager.putAside(keyOf(after))
}

/** The service has the role as it was sent. What was made of it since, or elsewhere, stays. */
export function settleUnsent(sent: RoleDraft) {
  const asNew = { draftId: sent.draftId, ownerId: sent.ownerId }
  const isOwn = own.draftId === sent.draftId
  const kept = isOwn ? own.kept : { ...fieldsOf(findUnsent(asNew)), ...fieldsOf(findUnsent(sent)) }
  draftManager.clearDraft(keyOf(asNew))
  const since = (fields: RoleDraft) => changesOf({ ...fields, stored: sent })
  keep(sent, since(kept), storedFor(since(kept), { stored: sent }))
  if (isOwn) own = { ...own, left: since(own.left), kept: since(kept) }
}

export const holdName = ({ draftId }: RoleDraft) => `role ${draftId}`

interface LeftRole {
  found: Found
  role: RoleDraft
}

/** The last new role that was left unfinished, and that no tab has open. */
export async function findLeftRole(): Promise<LeftRole | undefined> {
  const drafts = draftManager.findDrafts((place) => place.startsWith(olderKey))
  for (const found of drafts) {
    const role = fieldsOf(found.draft as Draft<RoleDraft>)
    if (isNewRole(found.place, role) && !(await isHeldOpen(holdName(role)))) return { found, role }
  }
}

/** That of somebody who was away had their id behind it. */
const isNewRole = (place: string, { draftId, characterRoleId }: RoleDraft) =>
  [olderKey, `${olderKey}_${storedText('accountId')}`].includes(place) ||
  (!!draftId && !characterRoleId)

/** An unfinished role is taken up again, or given up. */
export const releaseLeftRole = ({ found }: LeftRole) => draftManager.removeDraft(found)
