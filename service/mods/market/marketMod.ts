/*
 * Builds the public card of one mod for whoever asks. The mod is looked up by id and goes on only
 * if it is listed; otherwise the result is undefined, which callers use to leave it out or to
 * refuse. The card joins what the mod itself holds with figures worked out at the time of asking:
 * ratings, current offers, acquirers and the asker's own right to it.
 */
import type { SentMarketCard } from '@/mods/client/marketAnswers'
import { accounts, nameOf } from '../../frame/account'
import type { Asker } from '../../frame/endpoint'
import { textsOf } from '../textsOf'
import { anyMod } from '../access'
import { isListed, isOfficial, type Mod } from '../mod'
import { picturesOf } from '../pictures'
import { isInForce, rightTo } from '../right'
import { addressOf } from '../../frame/pictures'
import { acquirersOf, bucketOf } from './figures'
import { isForSale, offersOf } from './offers'
import { ratingOf } from './reviews/ratings'

/** A mod as the market shows it. */
export function marketMod(modId: string, asker: Asker) {
  const mod = anyMod(asker.store, modId)
  return mod && isListed(mod) ? { mod, card: cardOf(mod, asker) } : undefined
}

function cardOf(mod: Mod, { store, account, origin }: Asker): SentMarketCard {
  // Without an accountId, author stays undefined and the card carries no accountNumId.
  const author = mod.accountId ? store.get(accounts, mod.accountId) : undefined
  // average is missing, not 0, while nobody has rated the mod.
  const { average, ratingCount, reviewCount } = ratingOf(store, mod.modId)
  // Discounts are judged by the clock here, so a card that is kept can show an outdated price.
  const offers = offersOf(mod)
  return {
    modId: mod.modId,
    ...textsOf(mod),
    icon: mod.icon,
    ...picturesOf(mod, origin),
    category: mod.category,
    contentRating: mod.contentRating ?? 'G',
    isOfficial: isOfficial(mod),
    version: mod.versions[0].version,
    tags: mod.tags ?? [],
    owned: !!account && isInForce(rightTo(store, account.accountId, mod)),
    uniqueAcquirerBucket: bucketOf(acquirersOf(store, mod.modId)),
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
}
