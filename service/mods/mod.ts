import type { ContentRating, MarketTag, ModCategory, ModPlan, ModSource } from '@/mods'
import { isLocale, type LocaleCode } from '@/i18n/languages'
import { isRecord } from '../frame/fields'
import { spokenIn, type Words } from '../frame/words'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { detach } from '../worldbooks/orphanBook'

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

/** What its author writes, and a release brings to everybody. */
export interface ModContent {
  name: Words
  description: Words
  category: ModCategory
  /** A short sign in place of a picture. */
  icon?: string
  avatar?: string
  background?: string
  /** Of the author's own pictures. */
  avatarImageId?: number
  backgroundImageId?: number
  tags?: MarketTag[]
  /** Everybody may read its rules, propose changes and make a mod of their own from it. */
  isOpen?: boolean
}

/** Some time off the market, in milliseconds since 1970. Without an end it lasts. */
export interface Rest {
  from: number
  until?: number
}

export interface Mod extends ModContent {
  modId: string
  /** Its author. Official mods have none, and those whose author has left. */
  accountId?: string
  /** Newest first. */
  versions: [ModVersion, ...ModVersion[]]
  /** What was saved since the last release. Only the author sees it. */
  candidate?: ModContent & { version: ModVersion }
  /** Published without one. Only its author can use a mod that is not. */
  status?: 'draft' | 'review' | 'rejected' | 'unlisted'
  rejectReason?: string
  /** When its author had taken it off the market. The time of its buyers stood still. */
  rests?: Rest[]
  /** When an older version sent it to review. The sample that stays there has none. */
  submittedAt?: string
  publishedAt?: string
  updatedAt?: string
  contentRating?: ContentRating
  /** What it costs. Without any it is free. */
  plans?: ModPlan[]
  /** The mod that this one was made from. */
  parentModId?: string
  /** One of those that it descends from was open, so it stays open and free. */
  hasOpenAncestor?: boolean
  /** Everybody has it from the start. */
  isGift?: boolean
  /** The platform has taken it off the market. */
  isDelisted?: boolean
  /** What the platform tells the author about it. */
  delistedNotice?: string
  /** Its author has left. Whoever has it keeps it, and nobody else gets it. */
  isOrphan?: boolean
}

export const mods = defineKind<Mod>({
  name: 'mod',
  id: ({ modId }) => modId,
  owner: { kind: 'account', id: ({ accountId = '' }) => accountId },
})

/** Its book would else count as one that somebody has, and outlive its author. */
export function deleteMod(store: Store, modId: string) {
  detach(store, { targetType: 'mod', targetId: modId })
  store.delete(mods, modId)
}

export const isOfficial = ({ accountId, isOrphan }: Mod) => !accountId && !isOrphan

/** Whether it is on the market, for everybody to get. */
export const isListed = ({
  status,
  isDelisted,
  isOrphan,
}: Pick<Mod, 'status' | 'isDelisted' | 'isOrphan'>) => !status && !isDelisted && !isOrphan

/** What its author has taken off the market rests for everybody else. */
export const isRestingFor = (
  reader: string,
  { status, accountId }: Pick<Mod, 'status' | 'accountId'>,
) => !!status && accountId !== reader

/** More than anybody has time left for. */
const mostRests = 100

export const beginRest = ({ rests = [] }: Mod): Rest[] =>
  [...rests, { from: Date.now() }].slice(-mostRests)

export const endRest = ({ rests }: Mod) =>
  rests?.map((rest): Rest => ({ until: Date.now(), ...rest }))

/** Whether points buy it at present. */
export const isSold = (mod: Mod): boolean =>
  isListed(mod) && !!mod.plans?.some(({ enabled }) => enabled)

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
  const members = Object.entries(value)
  // Authors may call a member of their own like a language.
  if ('zh-Hans' in value && members.every(([name]) => isLocale(name)))
    return value[spokenIn(language)]
  return Object.fromEntries(members.map(([name, member]) => [name, spoken(language, member)]))
}
