import type { Role } from '../../roles/role'
import type { Translations } from '../../frame/words'

/** Name, description and first message. */
type Texts = readonly [name: string, description: string, welcome: string]

/** What is a role's own; `roleOf` adds what the seeded roles have alike. */
export type RoleSeed = Record<keyof Translations, Texts> &
  Partial<Role> & {
    tags: string[]
    talkNum: number
    /** Days since it was published. */
    age: number
  }

/** By `characterRoleId`. */
export type RoleSeeds = Record<string, RoleSeed>

const day = 24 * 3600_000
export const authorCount = 8

export function roleOf(characterRoleId: string, seed: RoleSeed, index: number): Role {
  const { age, en, 'zh-Hans': chinese, ja, ko, ...own } = seed
  const words = (part: 0 | 1 | 2) => ({
    en: en[part],
    'zh-Hans': chinese[part],
    ja: ja[part],
    ko: ko[part],
  })
  const createTime = new Date(Date.now() - age * day).toISOString()
  return {
    characterRoleId,
    id: 5001 + index,
    accountId: String(2001 + (index % authorCount)),
    roleName: words(0),
    roleDesc: words(1),
    roleWelcome: words(2),
    roleDetailDesc: words(1),
    roleAvatar: `/pictures/portraits/${characterRoleId}/avatar.svg`,
    roleBackground: `/pictures/portraits/${characterRoleId}/cover.svg`,
    // Some roles receive their visitors at home.
    roleEntry: index % 3 === 2 ? 'home' : 'chat',
    contentRating: 'PG',
    recommendStatus: 'normal',
    roleVisibility: 'public',
    createTime,
    contentLastEditedAt: createTime,
    followNum: Math.round(own.talkNum / 9),
    ...own,
  }
}
