import type { Asker } from '../frame/endpoint'
import { conversations } from '../roles/conversation'
import { withIds, withTag } from '../roles/groups'
import type { ListedRole } from '../roles/listedRole'
import { isTheme } from '../roles/tags'
import { byChance } from './order'

const lastChats = 20
const mostThemes = 3

/** What the roles that somebody last chatted with are about, the most frequent first. */
export function themesOf({ store, account }: Asker, roles: readonly ListedRole[]): string[] {
  if (!account) return []
  const chats = store
    .list(conversations, { owner: account.accountId, limit: lastChats })
    .filter(({ isChat }) => isChat)
  const liked = withIds(
    roles,
    chats.map(({ roleId }) => roleId),
  )
  const found = new Map<string, number>()
  for (const theme of liked.flatMap(({ tags }) => tags.filter(isTheme)))
    found.set(theme, (found.get(theme) ?? 0) + 1)
  return [...found]
    .sort(([, one], [, other]) => other - one)
    .slice(0, mostThemes)
    .map(([theme]) => theme)
}

/**
 * The beginning of an order that is the same for the same session, and in which every other role has
 * one of the themes that stand behind the session’s id. Each role comes once, and all do.
 */
export function leaning(
  roles: readonly ListedRole[],
  session: string,
  count: number,
): ListedRole[] {
  const themes = session.split(' ').slice(1, 1 + mostThemes)
  const liked = themes.map((theme) => byChance(withTag(roles, theme), session, count))
  const mixed = byChance(roles, session, count).flatMap((role, place) => {
    const next = liked[place % themes.length]?.[Math.floor(place / themes.length)]
    return next ? [next, role] : [role]
  })
  return [...new Set(mixed)]
}
