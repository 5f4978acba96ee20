import { buildScopedThemeCSS } from './buildScopedThemeCSS'
import { readRoleComponents } from './roleComponents'
import type { RoleTheme } from './roleTheme'

/** Everything that replies take from a role's theme. It is read once; replies only use it. */
export const prepareTheme = (scopeId: string, theme: RoleTheme) => ({
  ...buildScopedThemeCSS(scopeId, theme),
  ...readRoleComponents(theme.tagConfig),
})

export type PreparedTheme = ReturnType<typeof prepareTheme>
