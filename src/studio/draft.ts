import { shallowRef, type ShallowRef } from 'vue'
import type { RoleDetail } from '@/roles'
import { onStoredElsewhere, storage } from '@/platform/storage'
import { draftManager } from '@/ui/drafts/draftManager'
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
  /** The name of the voice. The service tells none with a role. */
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
  /** What went out for a new role, until the service has told its id. */
  unanswered?: object
}

const key = 'roleData'
let opened: ShallowRef<RoleDraft> | undefined

function open() {
  const draft = shallowRef(read())
  onStoredElsewhere(key, () => (draft.value = read()))
  return draft
}

const current = () => (opened ??= open())

/** The role in the making, which all steps of the wizard share. Reactive. */
export const roleDraft = (): Readonly<RoleDraft> => current().value

/** Begins anew: the draft before is gone, and nothing that was asked for it reaches this one. */
export function startDraft(fields: RoleDraft = {}) {
  write({ ...fields, draftId: `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}` })
}

/** Has the author go on with a role that the service knows. */
export function editRole(role: RoleDetail) {
  const characterRoleId = String(role.characterRoleId ?? role.roleId ?? '')
  startDraft({ ...fromRecord(role), characterRoleId })
}

/**
 * Sets some fields and leaves the others. What was asked for a certain draft names it, and changes
 * nothing once another one has taken its place.
 */
export function changeDraft(fields: RoleDraft, draftId = roleDraft().draftId) {
  const draft = roleDraft()
  if (draft.draftId !== draftId) return
  const before = formDraftKey()
  write({ ...draft, ...fields })
  followWithFormDraft(before, fields)
}

/**
 * Where the form of the settings step keeps what is typed there. It outlives the role in the making,
 * which makes room for the next one, until the service has all of it.
 */
export function formDraftKey(): string {
  const { characterRoleId } = roleDraft()
  return characterRoleId ? `role_draft:${characterRoleId}` : 'role_draft'
}

/** What was chosen since in another step isn't offered to be undone. */
function followWithFormDraft(before: string, fields: RoleDraft) {
  const form = draftManager.loadDraft<RoleDraft>(before)
  if (!form) return
  const known = Object.entries(fields).filter(([name]) => name in form)
  const key = formDraftKey()
  if (key !== before) draftManager.clearDraft(before)
  else if (!known.length) return
  draftManager.saveDraft(key, { ...form, ...Object.fromEntries(known) })
}

/** What another page chose for the form isn't offered to be undone either. */
export const changeFormDraft = (fields: RoleDraft) => followWithFormDraft(formDraftKey(), fields)

export const dropFormDraft = () => draftManager.clearDraft(formDraftKey())

function write(draft: RoleDraft) {
  current().value = draft
  try {
    storage.set(key, draft)
  } catch (error) {
    console.warn('The role lasts only until the app closes:', error)
  }
}

function read(): RoleDraft {
  const stored = storage.get(key)
  return typeof stored === 'object' && stored !== null ? fromRecord(stored) : {}
}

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
