import type { ExampleTurn, RoleDraft, RoleTag } from '../../draft'

/** What the settings step edits. The pictures come along, so that a restored form has them too. */
export type RoleForm = {
  roleName: string
  userName: string
  roleWelcome: string
  roleDesc: string
  roleDetailDesc: string
  roleTag: RoleTag[]
  roleSpeech: string
  roleSpeechDesc: string
  speechSpeed: number
  talkExample: ExampleTurn[]
  /** Empty until the author has chosen. */
  roleVisibility: string
  isR18: boolean
  roleOutputContract: string
  jailbreak: string
  roleAvatar: string
  roleBackground: string
}

export const emptyForm = (): RoleForm => formOf({})

export function formOf(draft: RoleDraft): RoleForm {
  return {
    roleName: draft.roleName ?? '',
    userName: draft.userName ?? '',
    roleWelcome: draft.roleWelcome ?? '',
    roleDesc: draft.roleDesc ?? '',
    roleDetailDesc: draft.roleDetailDesc ?? '',
    roleTag: draft.roleTag ?? [],
    roleSpeech: draft.roleSpeech ?? '',
    roleSpeechDesc: draft.roleSpeechDesc ?? '',
    speechSpeed: draft.speechSpeed || 1,
    talkExample: draft.talkExample ?? [],
    roleVisibility: draft.isDefineByTemplate ? 'private' : (draft.roleVisibility ?? ''),
    isR18: draft.isR18 ?? false,
    roleOutputContract: draft.roleOutputContract ?? '',
    jailbreak: draft.jailbreak ?? '',
    roleAvatar: draft.roleAvatar ?? '',
    roleBackground: draft.roleBackground ?? '',
  }
}

/** The fields of a form that differ from what they were. */
export function changesIn(form: RoleForm, before: RoleForm): Partial<RoleForm> {
  const names = Object.keys(before) as (keyof RoleForm)[]
  const changed = names.filter((name) => !isSame(form[name], before[name]))
  return Object.fromEntries(changed.map((name) => [name, form[name]]))
}

const isSame = (one: unknown, other: unknown) =>
  one === other || JSON.stringify(one) === JSON.stringify(other)

const required = {
  roleName: 'roleSetting.enterRoleName',
  roleWelcome: 'roleSetting.enterGreeting',
  roleDesc: 'roleSetting.enterIntroduction',
  roleDetailDesc: 'roleSetting.enterSettings',
  roleVisibility: 'roleSetting.selectVisibilityPrompt',
} as const

/** What to ask the author for first, if anything is missing. */
export const missingIn = (form: Pick<RoleForm, keyof typeof required>) =>
  Object.entries(required).find(([name]) => !form[name as keyof typeof required].trim())?.[1]
