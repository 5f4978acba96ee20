/*
 * Describes the raw answers of the market, review and favourite calls, for the compiler alone:
 * nothing here runs or checks an answer. The entries merge into the shared Answers interface under
 * method and path, and sendModRequest looks its payload type up there by the same text. A key must
 * therefore match the call exactly, or the payload is typed as unknown. The readers of
 * marketCard.ts turn cards, offers and details into what the screens use.
 */
import type { WorldbookEntry } from './market'
import type { AcquirerBucket, ModTexts, Plan, PublicWorldbook } from './marketCard'
import type { MarketReview, ReviewAggregate, ReviewViewerState } from './reviews'
import type { ContentRating, MarketTag, ModCategory } from './vocabulary'

/** A plan on sale, as the service tells it. */
export interface SentOffer {
  plan: Plan
  basePointPrice: number
  /** After the discount. */
  pointPrice: number
  /**
   * Absent when there is no discount to tell of.
   */
  discountPercent?: number
  discountEndsAt?: string
}

/** A mod of the market as the service tells it. What it doesn't know is absent, never null. */
export interface SentMarketCard extends ModTexts {
  modId: string
  icon?: string
  avatarUrl?: string
  backgroundUrl?: string
  category: ModCategory
  contentRating: ContentRating
  isOfficial: boolean
  version: string
  tags: MarketTag[]
  owned: boolean
  uniqueAcquirerBucket: AcquirerBucket
  publishedAt?: string
  updatedAt?: string
  /**
   * Nested here; safeMarketCard flattens it into authorName, authorAvatarUrl and
   * authorAccountNumId.
   */
  author: { displayName: string; avatarUrl: string; accountNumId?: number }
  /**
   * The average may be missing, but both counts are expected even at zero.
   */
  rating: { average?: number; ratingCount: number; reviewCount: number }
  collaborationMode: 'open' | 'closed'
  commerceMode: 'free' | 'points'
  offers: SentOffer[]
}

interface Lineage {
  modId: string
  name: string
  available: boolean
}

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/mod/market/search': {
      data?: {
        items: SentMarketCard[]
        suggestions: string[]
        /**
         * An empty text ends the list, and readPage goes by that.
         */
        nextCursor: string
        hasMore: boolean
      }
    }
    'GET /ai/mod/market/detail': {
      data?: {
        item: SentMarketCard
        publicWorldbook?: PublicWorldbook
        /**
         * Here null does occur: it says that the mod has no direct parent to show.
         */
        lineage?: { directParent: Lineage | null; ancestors: Lineage[]; descendants: Lineage[] }
      }
    }
    'GET /ai/mod/market/worldbook': {
      data?: { summary: PublicWorldbook; entries: WorldbookEntry[] }
    }
    'PUT /ai/mod/market/favorite': { data?: { modId: string; active: boolean } }
    'GET /ai/mod/market/reviews': { data?: { items: MarketReview[]; nextCursor: string } }
    'GET /ai/mod/market/reviews/aggregate': { data?: ReviewAggregate }
    'GET /ai/mod/market/review/me': { data?: ReviewViewerState }
    'PUT /ai/mod/market/review': { data?: { reviewId: string } }
    'PUT /ai/mod/market/review/reply': { data?: { reviewId: string; replyId: string } }
    'GET /ai/mod/favorites': {
      data?: {
        items: {
          modId: string
          name: string
          summary: string
          iconUrl?: string
          category: ModCategory
          version: string
        }[]
        nextCursor: string
      }
    }
  }
}
