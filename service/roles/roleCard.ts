import type { LocaleCode } from '@/i18n'
import { accounts, nameOf } from '../frame/account'
import { addressOf } from '../frame/pictures'
import type { Store } from '../store/store'
import { requireAnyRole } from './access'
import { figuresOf } from './figures'
import type { ListedRole } from './listedRole'
import type { Role } from './role'
import { tagNames } from './tags'
import { shortened, wordsIn } from '../frame/words'

interface Viewer {
  store: Store
  language: LocaleCode
  origin: string
}

/** How long texts may be today, and how many tags a card has. */
const limits = { roleName: 200, roleDesc: 500, tag: 200, tags: 20 }

export const listedCard = ({ characterRoleId }: ListedRole, viewer: Viewer) =>
  roleCard(requireAnyRole(viewer.store, characterRoleId), viewer)

/** A role as every list shows it. Whoever needs all that was ever stored passes no limits. */
export function roleCard(
  role: Role,
  { store, language, origin }: Viewer,
  longest: Partial<typeof limits> = limits,
) {
  const author = store.get(accounts, role.accountId)
  const tags = role.tags
    .slice(0, longest.tags)
    .map((tag) => ({ text: tagNames[tag]?.[language] ?? shortened(tag, longest.tag) }))
  return {
    characterRoleId: role.characterRoleId,
    id: role.id,
    roleName: wordsIn(language, role.roleName, longest.roleName),
    roleDesc: wordsIn(language, role.roleDesc, longest.roleDesc),
    roleAvatar: addressOf(role.roleAvatar, origin),
    roleBackground: addressOf(role.roleBackground, origin),
    roleTag: JSON.stringify(tags),
    ...figuresOf(store, role),
    roleEntry: role.roleEntry,
    ...(role.projectId && { cardType: 'galgame', projectId: role.projectId }),
    contentRating: role.contentRating,
    isR18: role.contentRating === 'R18' ? 1 : 0,
    recommendStatus: role.recommendStatus,
    authorName: nameOf(author),
    authorNickname: nameOf(author),
    authorAvatar: addressOf(author?.avatar ?? '', origin),
    authorId: role.accountId,
    accountId: role.accountId,
    lastUpdateTime: role.contentLastEditedAt,
    contentLastEditedAt: role.contentLastEditedAt,
  }
}
