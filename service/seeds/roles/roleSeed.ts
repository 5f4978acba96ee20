import type { LookName } from '../../content/looks'
import type { Role } from '../../roles/role'
import type { PresetId } from '../../studio/voices/presets'
import type { Translations } from '../../frame/words'

/** Name, description and first message, then lines that show how the role goes on talking. */
type Texts<Talk extends string[]> = readonly [
  name: string,
  description: string,
  welcome: string,
  ...talk: Talk,
]

interface Own extends Partial<Role> {
  tags: string[]
  /** Days since it was published. */
  age: number
}

/** Who somebody is, as a model reads it: in English and the third person. */
interface Character {
  manner: string
  wish: string
  secret: string
  /** What ties them to the user. */
  user: string
}

/** What is a role's own; `roleOf` adds what the seeded roles have alike. */
export type RoleSeed = Own & Record<keyof Translations, Texts<string[]>> & { character?: Character }

/** A role that is somebody, and no tool or novel. */
export type CharacterSeed = Own &
  Record<keyof Translations, Texts<[string, string]>> & {
    character: Character
    roleSpeech: PresetId
  }

/** By `characterRoleId`, which their portraits are called by, too. */
export type RoleSeeds = { [Id in LookName]?: RoleSeed }

const day = 24 * 3600_000
export const authorCount = 8

export function roleOf(characterRoleId: string, seed: RoleSeed, index: number): Role {
  const { age, character, en, 'zh-Hans': chinese, ja, ko, ...own } = seed
  const words = (part: number) => ({
    en: en[part]!,
    'zh-Hans': chinese[part]!,
    ja: ja[part]!,
    ko: ko[part]!,
  })
  const createTime = new Date(Date.now() - age * day).toISOString()
  return {
    characterRoleId,
    id: 5001 + index,
    accountId: String(2001 + (index % authorCount)),
    roleName: words(0),
    roleDesc: words(1),
    roleWelcome: words(2),
    roleDetailDesc: character ? toldOf(character) : words(1),
    talkExample: en.slice(3).map((_, line) => ({ roleType: 'ai', content: words(3 + line) })),
    roleAvatar: `/pictures/portraits/${characterRoleId}/avatar.svg`,
    roleBackground: `/pictures/portraits/${characterRoleId}/cover.svg`,
    // Some roles receive their visitors at home.
    roleEntry: index % 3 === 2 ? 'home' : 'chat',
    contentRating: 'PG',
    recommendStatus: 'normal',
    roleVisibility: 'public',
    createTime,
    publishedAt: createTime,
    contentLastEditedAt: createTime,
    talkNum: 0,
    ...own,
  }
}

const toldOf = ({ manner, wish, secret, user }: Character) =>
  [manner, wish, secret, user].join('\n')
