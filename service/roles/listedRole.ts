import { pictureIn } from '../frame/pictures'
import { changeWords, shortened, type Words } from '../frame/words'
import { outline } from '../store/outline'
import { keptFor, remembered } from '../store/memory'
import type { Store } from '../store/store'
import { hashOf } from '../content/random'
import { conversations } from './conversation'
import { figuresOf } from './figures'
import { follows } from './follow'
import { roles, type Role } from './role'
import { tagNames } from './tags'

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
  | 'roleVisibility'
  | 'reviewStatus'
  | 'contentLastEditedAt'
  | 'talkNum'
  | 'followNum'
>

/** A role as far as lists show it, choose and order by it. */
export interface ListedRole extends ShownRole {
  isAdult: boolean
  createTime: number
  /** What searches find it by, in small letters. */
  found: { name: Words; desc: Words }
  /** Orders that look random are made of it. */
  luck: number
  /** A minute old at most. */
  talkNum: number
  followNum: number
  /** What it had before this service counted for itself. */
  past: { talkNum: number; followNum: number }
}

/** How long texts may be today, and how many tags lists show. */
const longest = { roleName: 200, roleDesc: 500, tag: 200, tags: 20 }

const small = (text: string) => text.toLowerCase()

/** Older records may lack any text, and their authors want to see them all the same. */
function rowOf(role: Role, store: Store): ListedRole {
  const roleName = changeWords(role.roleName, (text) => shortened(text, longest.roleName))
  const roleDesc = changeWords(role.roleDesc, (text) => shortened(text, longest.roleDesc))
  const { characterRoleId, talkNum = 0, followNum = 0 } = role
  return {
    characterRoleId,
    id: role.id,
    accountId: role.accountId,
    roleName,
    roleDesc,
    roleAvatar: pictureIn(role.roleAvatar),
    roleBackground: pictureIn(role.roleBackground),
    tags: tagsOf(role),
    roleSpeech: role.roleSpeech,
    roleEntry: role.roleEntry,
    projectId: role.projectId,
    contentRating: role.contentRating,
    recommendStatus: role.recommendStatus,
    roleVisibility: role.roleVisibility,
    reviewStatus: role.reviewStatus,
    contentLastEditedAt: role.contentLastEditedAt,
    isAdult: role.contentRating === 'R18',
    createTime: Date.parse(role.createTime) || 0,
    found: { name: changeWords(roleName, small), desc: changeWords(roleDesc, small) },
    luck: hashOf(characterRoleId),
    ...figuresOf(store, { characterRoleId, talkNum, followNum }),
    past: { talkNum, followNum },
  }
}

/** Those that are shown, and all themes, which it is found by. */
const tagsOf = ({ tags = [] }: Role): string[] =>
  [...new Set(tags)]
    .filter((tag, index) => index < longest.tags || Object.hasOwn(tagNames, tag))
    .map((tag) => shortened(tag, longest.tag))

const outlines = outline(roles, rowOf)

const countAnew = keptFor(60_000, (store) => {
  const talks = store.counts(conversations)
  const followers = store.counts(follows, 'role/')
  for (const row of outlines(store)) {
    row.talkNum = row.past.talkNum + (talks.get(row.characterRoleId) ?? 0)
    row.followNum = row.past.followNum + (followers.get(row.characterRoleId) ?? 0)
  }
})

/** Every role, newest first, also those that only their authors may know of. */
export function allRoles(store: Store): readonly ListedRole[] {
  countAnew(store)
  return outlines(store)
}

/** Every public role, newest first. */
export function listedRoles(store: Store): readonly ListedRole[] {
  const all = allRoles(store)
  return remembered(all, 'public', () =>
    all.filter(({ roleVisibility }) => roleVisibility === 'public'),
  )
}

/** One role, whoever reads. */
export const listedRole = (store: Store, roleId: string): ListedRole | undefined =>
  outlines.of(store, roleId)
