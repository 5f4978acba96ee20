import type { CampaignTier } from '@/sharing/campaigns/client'

/** What each rank gets at the end of a month, the best first. */
export const tiers = [
  { rankStart: 1, rankEnd: 1, score: 10_000 },
  { rankStart: 2, rankEnd: 3, score: 5000 },
  { rankStart: 4, rankEnd: 10, score: 2000 },
  { rankStart: 11, rankEnd: 50, score: 500 },
  { rankStart: 51, rankEnd: 100, score: 100 },
] as const satisfies CampaignTier[]

export const tierOf = (rank: number) =>
  tiers.findIndex(({ rankStart, rankEnd }) => rankStart <= rank && rank <= rankEnd)

export const prizeOf = (rank: number): number => tiers[tierOf(rank)]?.score ?? 0
