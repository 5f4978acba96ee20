/*
 * Turns a stored role into the flat card that lists show, in the viewer's language and with
 * picture addresses built from their origin. `listedCard` unwraps a listed role and hands it to
 * `roleCard`, which looks up the author, names the tags and mixes in the face and the figures.
 * `faceFor` needs no store, so it also works from the three fields of a face alone.
 */
import type { LocaleCode } from '@/i18n'
import { accounts, nameOf } from '../frame/account'
import { addressOf } from '../frame/pictures'
import type { Store } from '../store/store'
import { figuresOf } from './figures'
import type { ListedRole, ShownRole } from './listedRole'
import type { Face } from './role'
import { tagNames } from './tags'
import { wordsIn } from '../frame/words'

interface Viewer {
  store: Store
  language: LocaleCode
  origin: string
}

/** A role as every list shows it. */
export const listedCard = ({ shown }: ListedRole, viewer: Viewer) => roleCard(shown, viewer)

/** By what a role is known at a glance, also one that was deleted. */
export const faceFor = ({ language, origin }: Omit<Viewer, 'store'>, role: Face) => ({
  roleName: wordsIn(language, role.roleName),
  roleAvatar: addressOf(role.roleAvatar, origin),
  roleBackground: addressOf(role.roleBackground, origin),
})

/** Of a whole role, it has all that was ever stored. */
export function roleCard(role: ShownRole, viewer: Viewer) {
  const { store, language, origin } = viewer
  // The account may be missing, so the avatar below falls back to an empty string.
  const author = store.get(accounts, role.accountId)
  // Known tags are translated, so `romance` reads 恋愛 in Japanese; one that an author typed has no
  // entry and stays as it is.
  const tags = role.tags.map((tag) => ({ text: tagNames[tag]?.[language] ?? tag }))
  return {
    characterRoleId: role.characterRoleId,
    id: role.id,
    ...faceFor(viewer, role),
    roleDesc: wordsIn(language, role.roleDesc),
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
