import { longestLine } from '../frame/fields'
import { pictureIn } from '../frame/pictures'
import { plainLetters } from '../frame/spellings'
import { changeWords, shortened, type Words } from '../frame/words'
import { outline } from '../store/outline'
import { keptFor, remembered } from '../store/memory'
import type { Store } from '../store/store'
import { hashOf } from '../content/random'
import { chatsOfRoles } from './conversation'
import { figuresOf } from './figures'
import { follows } from './follow'
import { lastOpenRoles, longest, roles, type Role } from './role'
import { isTheme } from './tags'

/** What is shown of a role besides its own pages. Its long texts are read with the role itself. */
export type ShownRole = Pick<
  Role,
  | 'characterRoleId'
  | 'id'
  | 'accountId'
  | 'roleName'
  | 'roleDesc'
  | 'roleAvatar'
  | 'roleBackground'
  | 'tags'
  | 'roleSpeech'
  | 'roleEntry'
  | 'projectId'
  | 'contentRating'
  | 'recommendStatus'
  | 'reviewStatus'
  | 'contentLastEditedAt'
  | 'talkNum'
>

/** A role as lists choose and order by it. All of them are looked through, so it has little else. */
export interface ListedRole extends Pick<
  Role,
  'characterRoleId' | 'accountId' | 'tags' | 'recommendStatus' | 'projectId' | 'roleVisibility'
> {
  isAdult: boolean
  publishedAt: number
  /** What searches find it by, in plain letters. Tags are those that its author typed. */
  found: { name: Words; desc: Words; tags: string[] }
  /** Orders that look random are made of it. */
  luck: number
  /** A minute old at most. */
  talkNum: number
  followNum: number
  shown: ShownRole
}

/** Lists show no more tags. */
const mostTags = 20

function rowOf(role: Role, store: Store): ListedRole {
  const shown = shownOf(role)
  const { characterRoleId, accountId, tags, recommendStatus, projectId } = shown
  const { roleType = '' } = role
  return {
    characterRoleId,
    accountId,
    // Without a theme among its tags, it has the category that its author chose.
    tags: isTheme(roleType) && !tags.some(isTheme) ? [...tags, roleType] : tags,
    recommendStatus,
    projectId,
    roleVisibility: role.roleVisibility,
    isAdult: role.contentRating === 'R18',
    publishedAt: Date.parse(role.publishedAt ?? '') || 0,
    found: {
      name: changeWords(shown.roleName, plainLetters),
      desc: changeWords(shown.roleDesc, plainLetters),
      tags: tags.filter((tag) => !isTheme(tag)).map(plainLetters),
    },
    luck: hashOf(characterRoleId),
    ...figuresOf(store, shown),
    shown,
  }
}

/** Older records may lack any text, and their authors want to see them all the same. */
const shownOf = (role: Role): ShownRole => ({
  characterRoleId: role.characterRoleId,
  id: role.id,
  accountId: role.accountId,
  roleName: changeWords(role.roleName, (text) => shortened(text, longest.roleName)),
  roleDesc: changeWords(role.roleDesc, (text) => shortened(text, longest.roleDesc)),
  roleAvatar: pictureIn(role.roleAvatar),
  roleBackground: pictureIn(role.roleBackground),
  tags: tagsOf(role),
  roleSpeech: role.roleSpeech,
  roleEntry: role.roleEntry,
  projectId: role.projectId,
  contentRating: role.contentRating,
  recommendStatus: role.recommendStatus,
  reviewStatus: role.reviewStatus,
  contentLastEditedAt: role.contentLastEditedAt,
  talkNum: role.talkNum || 0,
})

/** Those that are shown, and all themes, which it is found by. */
const tagsOf = ({ tags = [] }: Role): string[] =>
  [...new Set(tags)]
    .filter((tag, index) => index < mostTags || isTheme(tag))
    .map((tag) => shortened(tag, longestLine))

const outlines = outline(roles, rowOf)

const renew = keptFor(60_000, (store) => {
  const talks = chatsOfRoles(store)
  const followers = store.counts(follows, 'role/')
  for (const row of outlines(store)) {
    row.talkNum = row.shown.talkNum + (talks.get(row.characterRoleId) ?? 0)
    row.followNum = followers.get(row.characterRoleId) ?? 0
  }
})

/** Every role, newest first, also those that only their authors may know of. */
export function allRoles(store: Store): readonly ListedRole[] {
  renew(store)
  return outlines(store)
}

/** Every public role, the last published first. */
export function listedRoles(store: Store): readonly ListedRole[] {
  const all = allRoles(store)
  return remembered(all, 'public', () => {
    const found = all.filter(({ roleVisibility }) => roleVisibility === 'public')
    return found.sort((one, other) => other.publishedAt - one.publishedAt)
  })
}

/** One role, whoever reads. */
export const listedRole = (store: Store, roleId: string): ListedRole | undefined =>
  outlines.of(store, roleId)

const lastOpen = outline(lastOpenRoles, rowOf)

/** The role as it was when it was last open. */
export const lastOpenListed = (store: Store, roleId: string): ListedRole | undefined =>
  lastOpen.of(store, roleId)
