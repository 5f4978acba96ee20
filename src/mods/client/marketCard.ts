/*
 * Rebuilds cards, offers, world book summaries and lineage from answers of unknown shape. Each
 * reader copies a fixed list of fields and works out the rest, so a field that isn't named here
 * doesn't reach the screens. safeMarketDetail extends the card made by safeMarketCard, which in
 * turn reads its offers and the acquirer bucket through their own readers. Nothing is kept between
 * calls. Values that can't be used are mostly left out instead of raising an error.
 */
import { asFinite, isRecord, listOf, pickFields, recordOf, type Fields } from './values'
import type { ContentRating, ModCategory } from './vocabulary'

export interface ModTexts {
  name: string
  nameEn?: string
  nameJa?: string
  nameKo?: string
  description?: string
  descriptionEn?: string
  descriptionJa?: string
  descriptionKo?: string
}

export type Plan = 'day' | 'week' | 'month' | 'quarter' | 'year' | 'lifetime'

/** What an author asks for a mod, in points. */
export interface ModPlan {
  plan: Plan
  enabled: boolean
  basePointPrice: number
  discountPercent: number
  /** When the discount begins and ends. */
  startsAt?: string
  endsAt?: string
}

/** How many have a mod, as the service tells it: never the exact figure. */
export type AcquirerBucket =
  { kind: 'new' } | { kind: 'tens' | 'hundreds' | 'compact_thousands'; floor: number }

export interface MarketOffer {
  plan: Plan
  basePointPrice?: number
  effectivePrice?: number
  discountPercent?: number
  discountEndsAt?: string
  currency: 'points'
}

/** A mod as the market lists show it. */
export interface MarketModCard extends ModTexts {
  modId: string
  icon?: string
  iconUrl?: string
  avatarUrl?: string
  backgroundUrl?: string
  category: ModCategory
  contentRating?: ContentRating
  isOfficial?: boolean
  version?: string
  tags?: string[]
  owned?: boolean
  uniqueAcquirerBucket?: AcquirerBucket
  publishedAt?: string
  updatedAt?: string
  lastPublishedAt?: string
  lastUpdatedAt?: string
  rank?: number
  authorName: string
  authorAvatarUrl: string
  authorAccountNumId?: number
  ratingAverage?: number
  ratingCount: number
  reviewCount: number
  collaborationMode: 'open' | 'closed'
  /**
   * Says the same as collaborationMode; both come from one decision in safeMarketCard.
   */
  collaborationOpen: boolean
  commerceMode: 'free' | 'points'
  commercial: boolean
  offers: MarketOffer[]
  /**
   * Absent when no offer has a readable price, which differs from 0.
   */
  lowestEffectivePrice?: number
  currency: 'points'
}

/**
 * Fields copied under their own names. uniqueAcquirerBucket must stay out: when its check fails
 * nothing is spread over the copy, so a refused bucket would remain on the card. Fields that are
 * derived or have a fallback are set by safeMarketCard itself.
 */
const cardFields: (keyof MarketModCard)[] = [
  'modId',
  'icon',
  'iconUrl',
  'avatarUrl',
  'backgroundUrl',
  'name',
  'nameEn',
  'nameJa',
  'nameKo',
  'description',
  'descriptionEn',
  'descriptionJa',
  'descriptionKo',
  'category',
  'contentRating',
  'isOfficial',
  'version',
  'tags',
  'owned',
  'publishedAt',
  'updatedAt',
  'lastPublishedAt',
  'lastUpdatedAt',
  'rank',
]

/**
 * The first text wins even when it is empty: '' and 'Ann' give ''. Only a value that isn't text
 * lets the other one in.
 */
const textOr = (value: unknown, other: unknown) =>
  typeof value === 'string' ? value : typeof other === 'string' ? other : ''

/** Leaves a field out where there is nothing to say. */
const known = <Name extends string, Value>(name: Name, value: Value | undefined) =>
  value === undefined ? {} : { [name]: value }

/**
 * Accepts positive whole numbers that a number holds exactly: 12 stays, while 0, -3, 1.5 and
 * 9007199254740992 give undefined.
 */
export const wholeId = (value: unknown): number | undefined => {
  const id = asFinite(value) ?? 0
  return Number.isSafeInteger(id) && id > 0 ? id : undefined
}

export function safeMarketCard(source: unknown): MarketModCard {
  const sent = recordOf(source)
  const author = recordOf(sent.author)
  const rating = recordOf(sent.rating)
  // Either spelling is enough, flat flag or mode. Both fields of the card are set from this one
  // value, so they can't contradict each other.
  const isOpen = sent.collaborationMode === 'open' || sent.collaborationOpen === true
  const isCommercial =
    sent.commerceMode === 'points' || sent.commercial === true || sent.isCommercial === true
  const offers = listOf(sent.offers).map(safeMarketOffer)
  // An offer without a price adds nothing, while a price of 0 is kept because ?? replaces only
  // null and undefined. Prices of 30, none and 0 give [30, 0], and the lowest is 0.
  const prices = offers.flatMap(({ effectivePrice }) => effectivePrice ?? [])
  // Copied fields come first so that the derived ones override them. An accountNumId in the author
  // record is used even if it is invalid, and then the flat field isn't consulted. Without prices
  // the spread of 0 adds no field; Math.min of an empty list would give Infinity.
  return {
    ...pickFields<MarketModCard>(sent, cardFields),
    ...known('uniqueAcquirerBucket', normalizeAcquirerBucket(sent.uniqueAcquirerBucket)),
    authorName: textOr(author.displayName, sent.authorName),
    authorAvatarUrl: textOr(author.avatarUrl, ''),
    ...known(
      'authorAccountNumId',
      wholeId('accountNumId' in author ? author.accountNumId : sent.authorAccountNumId),
    ),
    ...known('ratingAverage', asFinite(rating.average) ?? asFinite(sent.ratingAverage)),
    ratingCount: asFinite(rating.ratingCount) ?? asFinite(sent.ratingCount) ?? 0,
    reviewCount: asFinite(rating.reviewCount) ?? asFinite(sent.reviewCount) ?? 0,
    collaborationMode: isOpen ? 'open' : 'closed',
    collaborationOpen: isOpen,
    commerceMode: isCommercial ? 'points' : 'free',
    commercial: isCommercial,
    offers,
    ...(prices.length && { lowestEffectivePrice: Math.min(...prices) }),
    currency: 'points',
  } as MarketModCard
}

/**
 * Each price is looked for under two names, and the first that is a finite number counts:
 * basePointPrice before listPrice, pointPrice before effectivePrice. With neither, the field is
 * absent.
 */
function safeMarketOffer(source: unknown): MarketOffer {
  const sent = recordOf(source)
  return {
    ...pickFields<MarketOffer>(sent, ['plan', 'discountPercent', 'discountEndsAt']),
    ...known('basePointPrice', asFinite(sent.basePointPrice) ?? asFinite(sent.listPrice)),
    ...known('effectivePrice', asFinite(sent.pointPrice) ?? asFinite(sent.effectivePrice)),
    currency: 'points',
  } as MarketOffer
}

/**
 * The floors each kind may have. As 'tens', 40 passes but 45 and 100 don't; 100 belongs to
 * 'hundreds'. From 1000 on no step is required, so 1500 passes.
 */
const floorRules = {
  tens: (floor: number) => floor >= 10 && floor <= 90 && floor % 10 === 0,
  hundreds: (floor: number) => floor >= 100 && floor <= 900 && floor % 100 === 0,
  compact_thousands: (floor: number) => floor >= 1000,
}

export function normalizeAcquirerBucket(source: unknown): AcquirerBucket | undefined {
  const { kind, floor } = recordOf(source)
  if (kind === 'new') return { kind }
  // hasOwn keeps out names that every object inherits, such as 'toString', which would otherwise
  // pick a function that is no rule.
  if (typeof kind !== 'string' || !Object.hasOwn(floorRules, kind)) return undefined
  const known = kind as keyof typeof floorRules
  // wholeId runs first, so the rules see only positive whole numbers. A floor that doesn't suit
  // its kind discards the whole bucket instead of being rounded.
  const count = wholeId(floor)
  return count && floorRules[known](count) ? { kind: known, floor: count } : undefined
}

/** A world book that everybody may read and nobody may change. */
export interface PublicWorldbook {
  name: string
  description?: string
  entryCount?: number
  visibility: 'public'
  readOnly: true
  language?: string
  version?: string
}

export function safePublicWorldbook(source: unknown): PublicWorldbook | undefined {
  const { visibility, readOnly } = recordOf(source)
  // Both marks are required, or there is no book at all. The detail then omits it, and
  // getPublicMarketplaceWorldbook withholds the entries too.
  if (visibility !== 'public' || readOnly !== true) return undefined
  return pickFields<PublicWorldbook>(source, [
    'name',
    'description',
    'entryCount',
    'visibility',
    'readOnly',
    'language',
    'version',
  ]) as PublicWorldbook
}

interface LineageNode {
  modId: string
  name: string
  available: boolean
}

export interface MarketModDetail extends MarketModCard {
  publicWorldbook?: PublicWorldbook
  lineage?: {
    directParent: LineageNode | null
    ancestors: LineageNode[]
    descendants: LineageNode[]
  }
}

const lineageNode = (source: Fields) =>
  pickFields<LineageNode>(source, ['modId', 'name', 'available']) as LineageNode
/**
 * Whatever is no record is dropped before it is mapped; the rest keeps its order.
 */
const lineageNodes = (list: unknown) => listOf(list).filter(isRecord).map(lineageNode)

export function safeMarketDetail(answer: unknown): MarketModDetail {
  // The card may sit under item or be the answer itself, but the book and the lineage are read
  // from the outer level in either case.
  const { item, publicWorldbook, lineage } = recordOf(answer)
  return {
    ...safeMarketCard(isRecord(item) ? item : answer),
    ...known('publicWorldbook', safePublicWorldbook(publicWorldbook)),
    ...(isRecord(lineage) && {
      lineage: {
        directParent: isRecord(lineage.directParent) ? lineageNode(lineage.directParent) : null,
        ancestors: lineageNodes(lineage.ancestors),
        descendants: lineageNodes(lineage.descendants),
      },
    }),
  }
}
