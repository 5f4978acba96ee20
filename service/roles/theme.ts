export type { RoleTheme } from '@/cards/theme/roleTheme'

/** How a role's HTML replies look. */
export interface HtmlTheme {
  themeId: string
  style: string
  componentLibs: { libId: string; css: string }[]
}
