import type { LocaleCode } from '@/i18n'
import { accounts } from '../frame/account'
import type { Store } from '../store/store'
import type { Role } from './role'
import { tagNames } from './tags'
import { wordsIn } from '../frame/words'

interface Viewer {
  store: Store
  language: LocaleCode
  origin: string
}

/** A role as every list shows it. */
export function roleCard(role: Role, { store, language, origin }: Viewer) {
  const author = store.get(accounts, role.accountId)
  return {
    characterRoleId: role.characterRoleId,
    id: role.id,
    roleName: wordsIn(language, role.roleName),
    roleDesc: wordsIn(language, role.roleDesc),
    roleAvatar: addressOf(role.roleAvatar, origin),
    roleBackground: addressOf(role.roleBackground, origin),
    roleTag: JSON.stringify(role.tags.map((tag) => ({ text: tagNames[tag]?.[language] ?? tag }))),
    talkNum: role.talkNum,
    followNum: role.followNum,
    roleEntry: role.roleEntry,
    ...(role.projectId && { cardType: 'galgame', projectId: role.projectId }),
    contentRating: role.contentRating,
    isR18: role.contentRating === 'R18' ? 1 : 0,
    recommendStatus: role.recommendStatus,
    authorName: author?.nickName ?? '',
    authorNickname: author?.nickName ?? '',
    authorAvatar: addressOf(author?.avatar ?? '', origin),
    authorId: role.accountId,
    accountId: role.accountId,
    lastUpdateTime: role.contentLastEditedAt,
    contentLastEditedAt: role.contentLastEditedAt,
  }
}

/** Pictures of this service are stored without its address, which callers know by several names. */
export const addressOf = (picture: string, origin: string) =>
  picture.startsWith('/') ? origin + picture : picture

/** What a caller sends back of an address that it was given. */
export const storedPicture = (address: string, origin: string) =>
  address.startsWith(`${origin}/`) ? address.slice(origin.length) : address
