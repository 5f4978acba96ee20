import type { TextKey } from '@/i18n'

export type RankingEntry = 'hot' | 'newcard' | 'author' | 'campaign' | 'galgame'

/** One ranking of an entry. */
export interface RankingSubMeta {
  key: string
  labelKey: TextKey
  captionKey: TextKey
  /** Follows the path of the entry. */
  endpoint: string
  /** Says that nothing is there, where the common text would not do. */
  emptyKey?: TextKey
  /** The title where adult roles are shown. */
  nsfwLabelKey?: TextKey
}

const sub = (
  entry: RankingEntry,
  key: string,
  endpoint = `/${key}`,
  texts?: Partial<RankingSubMeta>,
): RankingSubMeta => ({
  key,
  labelKey: `square.v2.rail.${entry}.${key}.label` as TextKey,
  captionKey: `square.v2.rail.${entry}.${key}.caption` as TextKey,
  endpoint,
  ...texts,
})

/** The rankings of each entry, in the order in which they are shown. */
export const ENTRY_SUBS_MAP: Record<RankingEntry, RankingSubMeta[]> = {
  hot: ['24h', '72h', 'week', 'month', 'all'].map((key) => sub('hot', key)),
  newcard: [
    sub('newcard', 'latest', '/latest', { emptyKey: 'square.v2.rail.newcard.latest.empty' }),
    ...['quality', 'hot', 'engagement', 'retention'].map((key) => sub('newcard', key)),
  ],
  author: [
    sub('author', 'rising'),
    sub('author', 'paid'),
    sub('author', 'volume'),
    sub('author', 'msgCount', '/msg-count'),
    sub('author', 'longchat'),
  ],
  campaign: [
    sub('campaign', 'current', '', { nsfwLabelKey: 'square.v2.rail.campaign.currentNsfw.label' }),
  ],
  galgame: [sub('galgame', 'all', '')],
}

export const findSubMeta = (entry: string, key: string): RankingSubMeta | undefined =>
  ENTRY_SUBS_MAP[entry as RankingEntry]?.find((meta) => meta.key === key)
