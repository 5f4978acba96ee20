/*
 * Turns the raw figures of ranked authors and campaign roles into short texts in the reader's
 * language. A figure that is missing becomes an empty string, so callers can leave its place
 * blank.
 */
import { t } from '@/i18n'
import { formatCountForCurrentLocale as short } from '@/ui/format/counts'

/** A person in a ranking of authors. */
export interface RankedAuthor {
  id?: string | number
  accountId?: string | number
  authorNickname?: string
  nickName?: string
  nickname?: string
  name?: string
  authorAvatar?: string
  avatar?: string
  qualifiedCount?: number | null
  uniqueUsers?: number | null
  totalMsg?: number | null
  score?: number | null
}

/**
 * Uses `||` rather than `??`, so that an empty nickname gives way to the next field as well.
 */
export const authorName = (author: RankedAuthor): string =>
  author.authorNickname || author.nickName || author.nickname || author.name || ''

/** The figure that a ranking of authors is about, in words. */
export function formatAuthorStat(author: RankedAuthor, ranking: string): string {
  const { uniqueUsers, score, totalMsg, qualifiedCount } = author
  // Zero is a known figure: a `qualifiedCount` of 0 reads "0 card(s)" in English, where a plain
  // truth test would leave it blank.
  const known = (value: number | null | undefined): value is number =>
    value !== undefined && value !== null
  // Numbers of users and cards are given in full, scores and messages shortened: 12500 becomes
  // "12500 chatter(s)" but "12.5K buzz".
  switch (ranking) {
    case 'rising':
      return known(uniqueUsers) ? t('square.v2.rail.author.rising.stat', { n: uniqueUsers }) : ''
    case 'paid':
      return known(score) ? t('square.v2.rail.author.paid.stat', { n: short(score) }) : ''
    case 'volume':
      return known(uniqueUsers) ? t('square.v2.rail.author.volume.stat', { n: uniqueUsers }) : ''
    case 'msgCount':
      return known(totalMsg) ? t('square.v2.rail.author.msgCount.stat', { n: short(totalMsg) }) : ''
    case 'longchat':
      return known(qualifiedCount)
        ? t('square.v2.rail.author.longchat.stat', { n: qualifiedCount })
        : ''
    default:
      return ''
  }
}

/** How well a role does in a campaign; empty without a score. */
export function formatCampaignHeatText(finalScore: unknown): string {
  // The score may be a number or text, so "12500" counts as 12500. `undefined` and "x" become NaN
  // and null becomes 0, which the next line turns away along with negative and infinite values.
  const score = Number(finalScore)
  const isScore = Number.isFinite(score) && score > 0
  return isScore ? t('square.v2.rail.author.paid.stat', { n: short(score) }) : ''
}
