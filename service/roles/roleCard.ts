import type { LocaleCode } from '@/i18n'
import { accounts, nameOf } from '../frame/account'
import { addressOf } from '../frame/pictures'
import type { Store } from '../store/store'
import { figuresOf } from './figures'
import type { ListedRole, ShownRole } from './listedRole'
import { tagNames } from './tags'
import { wordsIn } from '../frame/words'

interface Viewer {
  store: Store
  language: LocaleCode
  origin: string
}

/** A role as every list shows it. */
export const listedCard = ({ shown }: ListedRole, viewer: Viewer) => roleCard(shown, viewer)

/** Of a whole role, it has all that was ever stored. */
export function roleCard(role: ShownRole, { store, language, origin }: Viewer) {
  const author = store.get(accounts, role.accountId)
  const tags = role.tags.map((tag) => ({ text: tagNames[tag]?.[language] ?? tag }))
  return {
    characterRoleId: role.characterRoleId,
    id: role.id,
    roleName: wordsIn(language, role.roleName),
    roleDesc: wordsIn(language, role.roleDesc),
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
