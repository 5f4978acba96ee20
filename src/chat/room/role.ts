import type { RoleCard } from '@/roles'
import type { RoleThemeRecord } from '@/cards'

/** The look of a role's HTML cards. */
export interface HtmlTheme {
  themeId: string
  style?: string
  componentLibs?: { libId: string; css?: string }[]
}

/** The role as its own record tells of it. */
export interface RoleRecord extends RoleCard {
  roleDetailDesc?: string
  welcome?: string
  roleWelcome?: string
  roleSpeech?: string
  speechSpeed?: number
  talkExample?: { roleType: 'user' | 'ai'; content: string }[]
  themeId?: string
  theme?: HtmlTheme
}

export type { RoleThemeRecord }
