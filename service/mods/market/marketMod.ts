import type { SentMarketCard } from '@/mods/client/marketAnswers'
import { accounts, nameOf } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { textsOf } from '../textsOf'
import { anyMod } from '../access'
import { isListed, isOfficial, mods, type Mod } from '../mod'
import { isInForce, rightTo } from '../right'
import { addressOf } from '../../frame/pictures'
import { bucketOf, countAcquirers } from './figures'
import { isForSale, offersOf } from './offers'
import { ratingOf } from './reviews/ratings'

/** A mod with all that searches ask of it. */
export interface MarketMod {
  mod: Mod
  card: SentMarketCard
  acquirers: number
  weekly: number
  monthly: number
}

/** Everything that is on the market, the newest record first. */
export function listedMods(asker: Asker): MarketMod[] {
  const countOf = countAcquirers(asker.store)
  return asker.store
    .list(mods)
    .filter(isListed)
    .map((mod) => describe(mod, asker, countOf(mod.modId)))
}

export function marketMod(modId: string, asker: Asker): MarketMod | undefined {
  const mod = anyMod(asker.store, modId)
  if (!mod || !isListed(mod)) return undefined
  return describe(mod, asker, countAcquirers(asker.store)(modId))
}

type Counts = ReturnType<ReturnType<typeof countAcquirers>>

function describe(mod: Mod, { store, account, origin }: Asker, counts: Counts): MarketMod {
  const author = mod.accountId ? store.get(accounts, mod.accountId) : undefined
  const { average, ratingCount, reviewCount } = ratingOf(store, mod.modId)
  const offers = offersOf(mod)
  const card: SentMarketCard = {
    modId: mod.modId,
    ...textsOf(mod),
    icon: mod.icon,
    avatarUrl: mod.avatar && addressOf(mod.avatar, origin),
    backgroundUrl: mod.background && addressOf(mod.background, origin),
    category: mod.category,
    contentRating: mod.contentRating ?? 'G',
    isOfficial: isOfficial(mod),
    version: mod.versions[0].version,
    tags: mod.tags ?? [],
    owned: !!account && isInForce(rightTo(store, account.accountId, mod)),
    uniqueAcquirerBucket: bucketOf(counts.acquirers),
    publishedAt: mod.publishedAt,
    updatedAt: mod.updatedAt,
    author: {
      displayName: nameOf(author),
      avatarUrl: addressOf(author?.avatar ?? '', origin),
      ...(author && { accountNumId: Number(author.accountId) }),
    },
    rating: { average, ratingCount, reviewCount },
    collaborationMode: mod.isOpen ? 'open' : 'closed',
    commerceMode: isForSale(mod) ? 'points' : 'free',
    offers,
  }
  return { mod, card, ...counts }
}
