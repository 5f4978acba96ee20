import type { PageUrl } from '@/platform/pages'
import { SITE_ORIGIN } from '@/platform/settings'
import { isVisualNovel, type RoleCard } from './roleCard'

export const ROLE_ENTRY_HOME = 'home'
export const ROLE_ENTRY_CHAT = 'chat'

type RoleReference = Pick<
  RoleCard,
  'characterRoleId' | 'roleId' | 'conversationRoleId' | 'roleEntry'
>
type Query = Record<string, string | number | boolean | null | undefined>

export const isHomeEntry = (role?: RoleReference | null): boolean =>
  role?.roleEntry === ROLE_ENTRY_HOME

/** The page that opens a role: its home page or its chat room. Empty for a role without an id. */
export const resolveRoleEntryUrl = (role: RoleReference, { extraQuery = {} } = {}) =>
  entryUrl(role, extraQuery)

/** The link that shares a role outside the app. Empty for a role without an id. */
export function resolveRoleShareUrl(role: RoleReference, { inviteCode = '' } = {}): string {
  const url = entryUrl(role, { inviteCode })
  return url && SITE_ORIGIN + url
}

/** Where a shared link leads: a visual novel is played from its home, and nothing in a chat leads there. */
export const sharedEntryOf = (role: RoleCard) =>
  isVisualNovel(role) ? ROLE_ENTRY_HOME : role.roleEntry

/** Whether a page was opened as a role's home page, whose preview is then worth preparing. */
export const shouldPrewarmHome = (query?: Query | null): boolean => query?.entry === ROLE_ENTRY_HOME

function entryUrl(role: RoleReference, own: Query): PageUrl | '' {
  const id = role.characterRoleId || role.roleId || role.conversationRoleId
  if (!id) return ''
  const isHome = isHomeEntry(role)
  const query = { ...(isHome && { entry: ROLE_ENTRY_HOME }), ...own }
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null && value !== '')
    .map(([key, value]) => `&${key}=${value}`)
  return `/pages/chat/${isHome ? 'roleDetail' : 'chat'}?roleId=${id}${pairs.join('')}`
}
