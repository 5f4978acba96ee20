import { changeWords, type Words } from '../frame/words'
import { outline } from '../store/outline'
import { keptFor } from '../store/memory'
import type { Store } from '../store/store'
import { hashOf } from '../content/random'
import { conversations } from './conversation'
import { figuresOf } from './figures'
import { follows } from './follow'
import { roles, type Role } from './role'

/** A public role as far as lists choose and order by it. */
export interface ListedRole extends Pick<
  Role,
  'characterRoleId' | 'accountId' | 'roleName' | 'tags' | 'recommendStatus' | 'projectId'
> {
  isAdult: boolean
  createTime: number
  /** What searches find it by, in small letters: its name, and how its description begins. */
  found: { name: Words; desc: Words }
  /** Orders that look random are made of it. */
  luck: number
  /** A minute old at most. */
  talkNum: number
  followNum: number
  /** What it had before this service counted for itself. */
  past: { talkNum: number; followNum: number }
}

const small = (text = '') => text.slice(0, 500).toLowerCase()

function rowOf(role: Role, store: Store): ListedRole | undefined {
  if (role.roleVisibility !== 'public') return undefined
  const { characterRoleId, accountId, roleName, tags, recommendStatus, projectId } = role
  return {
    characterRoleId,
    accountId,
    roleName,
    tags,
    recommendStatus,
    projectId,
    isAdult: role.contentRating === 'R18',
    createTime: Date.parse(role.createTime) || 0,
    found: { name: changeWords(roleName, small), desc: changeWords(role.roleDesc, small) },
    luck: hashOf(characterRoleId),
    ...figuresOf(store, role),
    past: { talkNum: role.talkNum, followNum: role.followNum },
  }
}

const outlines = outline(roles, rowOf)

const countAnew = keptFor(60_000, (store) => {
  const talks = store.counts(conversations)
  const followers = store.counts(follows, 'role/')
  for (const row of outlines(store)) {
    row.talkNum = row.past.talkNum + (talks.get(row.characterRoleId) ?? 0)
    row.followNum = row.past.followNum + (followers.get(row.characterRoleId) ?? 0)
  }
})

/** Every public role, newest first. */
export function listedRoles(store: Store): readonly ListedRole[] {
  countAnew(store)
  return outlines(store)
}
