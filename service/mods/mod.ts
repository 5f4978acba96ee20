import type { ContentRating, MarketTag, ModCategory, ModPlan, ModSource } from '@/mods'
import type { LocaleCode } from '@/i18n'
import { isRecord } from '../frame/fields'
import { spokenIn, type Words } from '../roles/words'
import type { Kind } from '../store/store'

/** Every text of a source may be one, or translations of it. Names stay what they are. */
export type Told<Value> = Value extends string
  ? string extends Value
    ? Words
    : Value
  : Value extends object
    ? { [Name in keyof Value]: Name extends 'id' ? Value[Name] : Told<Value[Name]> }
    : Value

export interface ModVersion {
  version: string
  source: Told<Pick<ModSource, 'industryFields' | 'card' | 'params'>>
}

export interface Mod {
  modId: string
  /** Its author. Official mods have none. */
  accountId?: string
  name: Words
  description: Words
  category: ModCategory
  /** A short sign in place of a picture. */
  icon?: string
  avatar?: string
  background?: string
  /** Newest first. */
  versions: [ModVersion, ...ModVersion[]]
  /** Published without one. Only its author can use a mod that is not. */
  status?: 'draft' | 'review' | 'rejected' | 'unlisted'
  publishedAt?: string
  updatedAt?: string
  tags?: MarketTag[]
  contentRating?: ContentRating
  /** Everybody may read its rules, propose changes and make a mod of their own from it. */
  isOpen?: boolean
  /** What it costs. Without any it is free. */
  plans?: ModPlan[]
  /** The mod that this one was made from. */
  parentModId?: string
  /** Everybody has it from the start. */
  isGift?: boolean
  /** The platform has taken it off the market. */
  isDelisted?: boolean
}

export const mods: Kind<Mod> = {
  name: 'mod',
  id: ({ modId }) => modId,
  owner: ({ accountId = '' }) => accountId,
}

/** Whether points buy it at present. */
export const isSold = ({ plans = [], status, isDelisted }: Mod): boolean =>
  !status && !isDelisted && plans.some(({ enabled }) => enabled)

/** The version a role uses. One that is gone gives way to the newest. */
export const versionOf = ({ versions }: Mod, version?: string): ModVersion =>
  versions.find((one) => one.version === version) ?? versions[0]

export type SpokenSource = Pick<ModSource, 'industryFields' | 'card' | 'params'>

/** A source in one language. */
export const sourceIn = (language: LocaleCode, { source }: ModVersion): SpokenSource =>
  spoken(language, source) as SpokenSource

function spoken(language: LocaleCode, value: unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => spoken(language, item))
  if (!isRecord(value)) return value
  if ('zh-Hans' in value) return value[spokenIn(language)]
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, spoken(language, member)]),
  )
}
