import type { ContentRating, MarketTag, ModCategory, ModPlan } from '@/mods'
import { accounts, nameOf } from '../../frame/account'
import { plainLetters } from '../../frame/spellings'
import { changeWords, shortened, type Words } from '../../frame/words'
import { keptFor } from '../../store/memory'
import { outline } from '../../store/outline'
import type { Store } from '../../store/store'
import { isListed, isOfficial, mods, type Mod } from '../mod'
import { recentFigures } from './figures'
import { ratingOf } from './reviews/ratings'

/** A mod on the market as far as searches choose and order by it. */
export interface ListedMod {
  modId: string
  accountId?: string
  name: Words
  /** In plain letters, as all that searches compare. */
  names: string[]
  about: string
  category: ModCategory
  contentRating: ContentRating
  tags: MarketTag[]
  plans?: ModPlan[]
  isOpen: boolean
  isOfficial: boolean
  publishedAt: number
  updatedAt: number
  /** A minute old at most, as what follows. */
  authorName: string
  rating: number
  /** How far the rating is from the middle of the stars, the further the more have rated. */
  standing: number
  acquirers: number
  weekly: number
  monthly: number
}

/** Searches look no further into a description. */
const mostAbout = 2000

const lettersOf = (words: Words) =>
  (typeof words === 'string' ? [words] : Object.values(words)).map(plainLetters)

const timeOf = (time?: string) => (time ? Date.parse(time) : 0)

function rowOf(mod: Mod, store: Store): ListedMod | undefined {
  if (!isListed(mod)) return undefined
  const { modId, accountId, name, category, contentRating = 'G', tags = [], plans } = mod
  return {
    modId,
    accountId,
    name,
    names: lettersOf(name),
    about: lettersOf(changeWords(mod.description, (text) => shortened(text, mostAbout))).join('\n'),
    category,
    contentRating,
    tags,
    plans,
    isOpen: !!mod.isOpen,
    isOfficial: isOfficial(mod),
    publishedAt: timeOf(mod.publishedAt),
    updatedAt: timeOf(mod.updatedAt ?? mod.publishedAt),
    ...figuresOf(store, { modId, accountId }),
  }
}

function figuresOf(store: Store, { modId, accountId = '' }: Pick<Mod, 'modId' | 'accountId'>) {
  const author = store.get(accounts, accountId)
  const { average = 0, ratingCount } = ratingOf(store, modId)
  return {
    authorName: plainLetters(nameOf(author)),
    rating: average,
    standing: ((average - 3) * ratingCount) / (ratingCount + 5),
    ...recentFigures(store)(modId),
  }
}

const outlines = outline(mods, rowOf)

const renew = keptFor(60_000, (store) => {
  for (const row of outlines(store)) Object.assign(row, figuresOf(store, row))
})

/** Everything that is on the market, the newest record first. */
export function listedMods(store: Store): readonly ListedMod[] {
  renew(store)
  return outlines(store)
}
