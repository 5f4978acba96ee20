import { shallowRef, type ShallowRef } from 'vue'
import { storage, storedText, tabStorage } from '@/platform/storage'
import type { RoleDetail } from '@/roles'
import { isOvertaken } from '@/ui/drafts/draftContent'
import { keepUnsent, madeOf, moveUnsent } from './unsent'
import { asWanted } from './wizard/visibility'
import type { BoundBook } from './worldbooks/binding/binding'

export interface RoleTag {
  text: string
  icon?: string
  /** 2 for a tag that the author typed. */
  type?: number
}

export interface ExampleTurn {
  roleType: 'user' | 'ai'
  content: string
}

/** A role in the making. A field that is absent was never set, and stays as the service has it. */
export interface RoleDraft {
  /** Tells a draft from the one that took its place. */
  draftId?: string
  /** Known as soon as the service has the role. */
  characterRoleId?: string
  id?: string | number
  roleSex?: 'man' | 'women' | 'other'
  roleType?: string
  /** Such a role stays private. */
  isDefineByTemplate?: boolean
  roleName?: string
  /** What the role calls the user. */
  userName?: string
  roleWelcome?: string
  roleDesc?: string
  roleDetailDesc?: string
  roleAvatar?: string
  roleBackground?: string
  roleTag?: RoleTag[]
  talkExample?: ExampleTurn[]
  /** Only the first one counts. */
  worldbookIds?: string[]
  boundWorldbooks?: Partial<BoundBook>[]
  roleSpeech?: string
  /** The name of the voice. */
  roleSpeechDesc?: string
  speechSpeed?: number
  roleVisibility?: string
  isR18?: boolean
  roleOutputContract?: string
  jailbreak?: string
  reviewStatus?: string
  reviewReason?: string
  /** What its author wants to have drawn. */
  drawingPrompt?: string
  /** What the service wrote for its author, and what of their own it replaced. */
  aiTexts?: { written?: RoleDraft; replaced?: RoleDraft }
  /** What went out for a new role, until the service has told its id. */
  unanswered?: object
  /** The role as the service has it, as far as its author knows. Only what differs is sent. */
  stored?: RoleDraft
  /** What stands in the form of the settings and wasn't confirmed there. */
  typed?: RoleDraft
  /** Whose it is; a guest's is anybody's. */
  ownerId?: string
}

const key = 'roleData'
let opened: ShallowRef<RoleDraft> | undefined

/** Each tab makes its own role, and finds it again after a reload. */
function open(): ShallowRef<RoleDraft> {
  const draft = takeOlder() ?? read(tabStorage.get(key))
  const ownerId = storedText('accountId')
  const isOthers = draft?.ownerId && draft.ownerId !== ownerId
  return shallowRef({ draftId: newId(), ...(!isOthers && draft), ownerId })
}

/** Of the time when all tabs had one. */
function takeOlder(): RoleDraft | undefined {
  const older = read(storage.get(key))
  if (older && keep(older)) storage.remove(key)
  return older
}

const current = () => (opened ??= open())
const newId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`

/** The role in the making, which all steps of the wizard share. Reactive. */
export const roleDraft = (): Readonly<RoleDraft> => current().value

/** For a page that opens: whoever has signed in since finds nothing of somebody else's. */
export function ownDraft(): Readonly<RoleDraft> {
  const { ownerId } = roleDraft()
  const reader = storedText('accountId')
  if (ownerId && reader && ownerId !== reader) startDraft()
  return roleDraft()
}

/** Begins anew. Nothing that was asked for the draft before reaches this one. */
export function startDraft(fields: RoleDraft = {}) {
  write({ ...fields, draftId: newId() })
}

/** Has the author go on with a role that the service knows. */
export function editRole(role: RoleDetail) {
  const stored = fromRecord(role)
  const characterRoleId = String(role.characterRoleId ?? role.roleId ?? '')
  startDraft({ ...asWanted(stored), characterRoleId, stored })
}

/**
 * Takes over the role as it is now. What its author has changed or typed stays as it is, unless
 * something else was published in its place: then it is one of the drafts that are offered.
 */
export function refreshRole(role: RoleDetail, draftId = roleDraft().draftId) {
  const before = roleDraft()
  if (!before.stored || before.draftId !== draftId) return
  const stored = fromRecord(role)
  const [known, newest] = [asWanted(before.stored), asWanted(stored)]
  const changes = Object.entries(madeOf(before, known)).filter(
    ([name, value]) => !isOvertaken({ [name]: value }, { ...known }, { ...newest }),
  )
  write({ ...before, ...newest, ...Object.fromEntries(changes), stored })
}

/** Goes on with what was begun on an earlier visit. */
export function resumeDraft(draft: RoleDraft) {
  write({ draftId: newId(), ...draft })
  keepUnsent(roleDraft())
}

/**
 * Sets some fields and leaves the others. What was asked for a certain draft names it, and changes
 * nothing once another one has taken its place.
 */
export function changeDraft(fields: RoleDraft, draftId = roleDraft().draftId) {
  const before = roleDraft()
  if (before.draftId !== draftId) return
  // What was typed before is out of date.
  const typed = Object.entries(before.typed ?? {}).filter(([name]) => !(name in fields))
  const draft = { ...before, ...fields, typed: Object.fromEntries(typed) }
  write(draft)
  moveUnsent(before, draft)
  keepUnsent(draft, before)
}

/** Keeps what is typed in the form of the settings. Answers whether there was room for it. */
export function keepTyped(typed: RoleDraft, draft = roleDraft(), manual = false): boolean {
  if (draft.draftId === roleDraft().draftId) write({ ...roleDraft(), typed })
  return keepUnsent({ ...draft, typed }, draft, manual)
}

/** What another page chose for the form is kept before the form itself is. */
export const keepChosen = (fields: RoleDraft) => keepTyped({ ...roleDraft().typed, ...fields })

/** Sets what the service has already, so that it isn't sent again. */
export function learnOfRole(fields: RoleDraft, draftId?: string) {
  const { stored } = roleDraft()
  changeDraft({ ...fields, ...(stored && { stored: { ...stored, ...fields } }) }, draftId)
}

function write(draft: RoleDraft) {
  const ownerId = draft.ownerId || storedText('accountId')
  current().value = { ...draft, ownerId }
  keep(current().value)
}

function keep(draft: RoleDraft): boolean {
  try {
    tabStorage.set(key, draft)
    return true
  } catch (error) {
    console.warn('The role lasts only until the app closes:', error)
    return false
  }
}

const read = (stored: unknown): RoleDraft | undefined =>
  typeof stored === 'object' && stored !== null ? fromRecord(stored) : undefined

/** Some answers of the service hold lists as text, and flags as numbers. */
function fromRecord(record: object): RoleDraft {
  const { roleTag, talkExample, isR18, ...fields } = record as Record<string, unknown>
  return {
    ...fields,
    ...(roleTag !== undefined && { roleTag: listIn<RoleTag>(roleTag) }),
    ...(talkExample !== undefined && { talkExample: listIn<ExampleTurn>(talkExample) }),
    ...(isR18 !== undefined && { isR18: isR18 === true || isR18 === 1 }),
  }
}

function listIn<Item>(value: unknown): Item[] {
  if (typeof value !== 'string') return Array.isArray(value) ? value : []
  try {
    const read: unknown = JSON.parse(value)
    return Array.isArray(read) ? read : []
  } catch {
    return []
  }
}
