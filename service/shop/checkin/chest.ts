import { pools, tiers, type PoolType, type RewardTier } from '@/shop/checkin/pools'

/** Of a hundred chests, so many hold each tier. */
const chances: Record<RewardTier, number> = {
  common: 44,
  good: 28,
  excellent: 16,
  rare: 8,
  jackpot: 3,
  super_jackpot: 1,
}

/** Basic chats that come with each tier of the daily chest. */
export const freeChats: Record<RewardTier, number> = {
  common: 5,
  good: 8,
  excellent: 12,
  rare: 20,
  jackpot: 30,
  super_jackpot: 50,
}

const day = 24 * 3600_000
export const bonusLifetime = 7 * day
export const freeChatLifetime = 2 * day

export function draw(poolType: PoolType) {
  let roll = Math.random() * 100
  const tier = tiers.find((one) => (roll -= chances[one]) < 0) ?? 'common'
  const tempScore = pools[poolType][tiers.indexOf(tier)]!
  return { tier, tempScore, poolType, tempScoreExpireAt: Date.now() + bonusLifetime }
}

/** The chest of a day of the cycle, as the app tells the rules. */
export function poolOfDay(cycleDay: number, isMember: boolean): PoolType {
  if (cycleDay === 28) return 'milestone_28'
  if (cycleDay === 21) return 'milestone_21'
  if (cycleDay === 14) return 'milestone_14'
  if (cycleDay === 7) return 'weekly'
  if (isMember) return 'vip'
  return cycleDay < 3 ? 'normal' : 'milestone'
}
