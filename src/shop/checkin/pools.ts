/**
 * Ranks the reward tiers and pairs them with the scores of each pool by position, so a pool needs
 * its scores in this order, one for each tier. In "weekly", for example, 120 is common and 3000 is
 * super_jackpot.
 */
export const tiers = ['common', 'good', 'excellent', 'rare', 'jackpot', 'super_jackpot'] as const
export type RewardTier = (typeof tiers)[number]

/** What the tiles of a chest say, from the lowest tier to the highest. */
export const pools = {
  normal: [30, 60, 120, 300, 600, 1500],
  milestone: [60, 120, 180, 300, 600, 1200],
  task_normal: [30, 60, 120, 300, 600, 1500],
  task_milestone: [60, 120, 180, 300, 600, 1200],
  weekly: [120, 180, 300, 600, 1200, 3000],
  vip: [60, 120, 180, 300, 600, 1200],
  milestone_14: [200, 400, 800, 2000, 5000, 8000],
  milestone_21: [300, 600, 1200, 3000, 8000, 12000],
  milestone_28: [500, 1000, 2000, 5000, 12000, 30000],
} as const

export type PoolType = keyof typeof pools

export interface Prize {
  tier: RewardTier
  score: number
}

/**
 * A pool name that the table lacks gets the normal scores.
 */
export const prizesOf = (pool: PoolType): Prize[] =>
  (pools[pool] ?? pools.normal).map((score, index) => ({ tier: tiers[index]!, score }))
