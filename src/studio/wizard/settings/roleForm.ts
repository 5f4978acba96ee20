import type { ExampleTurn, RoleDraft, RoleTag } from '../../draft'

/**
 * What the settings step edits. The pictures come along, so that a restored form has them too, and so
 * do the texts that its author can have back.
 */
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
  aiTexts: NonNullable<RoleDraft['aiTexts']>
}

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
    aiTexts: draft.aiTexts ?? {},
  }
}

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
