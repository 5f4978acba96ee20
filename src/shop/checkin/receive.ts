import { createOnce } from '@/api/createOnce'
import type { Outcome } from '@/api/post'
import { checkIn, claim, loadStatus, nothingYet, type CheckinStatus, type TaskType } from './client'
import type { PoolType, RewardTier } from './pools'

/** Where a reward comes from. */
export type Source = 'daily' | TaskType

/** What the user has more than before. */
export interface Reward {
  tempScore: number
  tempScoreExpireAt?: number
  freeChats: number
  /** Where the reel of a chest stops. Only the answer to its opening knows. */
  drawn?: { tier: RewardTier; poolType: PoolType }
}

export const isReceived = (status: CheckinStatus | undefined, source: Source): boolean =>
  source === 'daily'
    ? !!status?.checkedInToday
    : !!status?.tasks.some(({ type, claimed }) => type === source && claimed)

/** Takes a reward. One whose answer was lost is what the user has more than before. */
export function createReceiver() {
  /** What the user was last known to have. */
  let latest = nothingYet
  /** The same when the reward was asked for. */
  let before = nothingYet
  return createOnce(
    (source: Source) => {
      before = latest
      return source === 'daily' ? openDailyChest() : claimTask(source)
    },
    async (source) => {
      latest = { ...latest, ...(await loadStatus()) }
      return isReceived(latest, source) ? [difference(before, latest)] : []
    },
  )
}

async function openDailyChest(): Promise<Outcome<Reward>> {
  const answer = await checkIn()
  if (!answer.ok) return { ...answer, data: { error: answer.data?.error } }
  const { rewardTier: tier, poolType, deepseekQuota: freeChats, ...credits } = answer.data
  return { ...answer, data: { ...credits, freeChats, drawn: { tier, poolType } } }
}

async function claimTask(type: TaskType): Promise<Outcome<Reward>> {
  const answer = await claim(type)
  if (!answer.ok) return { ...answer, data: { error: answer.data?.error } }
  if (!answer.data.success) return { ok: false, statusCode: 400 }
  if (answer.data.rewardType === 'points') {
    const { tempScoreReward: tempScore, deepseekReward: freeChats } = answer.data
    return { ...answer, data: { tempScore, freeChats } }
  }
  const { tier, poolType, ...credits } = answer.data.treasureBox
  return { ...answer, data: { ...credits, freeChats: 0, drawn: { tier, poolType } } }
}

function difference(before: CheckinStatus, after: CheckinStatus): Reward {
  const known = before.tempScoreInfo.batches.map(({ expiresAt }) => expiresAt)
  const batch = after.tempScoreInfo.batches.find(({ expiresAt }) => !known.includes(expiresAt))
  return {
    tempScore: Math.max(0, after.tempScoreInfo.total - before.tempScoreInfo.total),
    tempScoreExpireAt: batch?.expiresAt,
    freeChats: Math.max(0, after.freeQuotaRemaining - before.freeQuotaRemaining),
  }
}
