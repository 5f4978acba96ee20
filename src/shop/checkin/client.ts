import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import { post } from '@/api/post'
import type { PoolType, RewardTier } from './pools'

export const taskTypes = [
  'chat_5',
  'new_card',
  'leave_comment',
  'switch_model',
  'search_role',
  'view_score',
  'favorite_role',
  'share_role',
  'all_complete',
] as const
export type TaskType = (typeof taskTypes)[number]

export interface CheckinTask {
  type: TaskType
  target: number
  progress: number
  /** Ready to be claimed. */
  completed: boolean
  claimed: boolean
}

/** Bonus credits that came together and expire together. */
export interface TempScoreBatch {
  source: string
  amount: number
  remaining: number
  expiresAt: number
}

export interface CheckinStatus {
  checkedInToday: boolean
  /** The streak. */
  cumulativeDays: number
  /** The day reached in the cycle of 28. */
  cycleDays: number
  weekProgress: boolean[]
  tasks: CheckinTask[]
  freeQuotaRemaining: number
  freeQuotaExpiryHours: number
  freeQuotaOldestBatch: number
  tempScoreInfo: { total: number; batches: TempScoreBatch[] }
}

/** Whatever an answer lacks stays as it was, and begins like this. */
export const nothingYet: CheckinStatus = {
  checkedInToday: false,
  cumulativeDays: 0,
  cycleDays: 0,
  weekProgress: Array(7).fill(false),
  tasks: [],
  freeQuotaRemaining: 0,
  freeQuotaExpiryHours: 0,
  freeQuotaOldestBatch: 0,
  tempScoreInfo: { total: 0, batches: [] },
}

export interface TreasureBox {
  tier: RewardTier
  tempScore: number
  poolType: PoolType
  tempScoreExpireAt?: number
}

type TaskReward =
  | { success: true; rewardType: 'treasure_box'; treasureBox: TreasureBox }
  | { success: true; rewardType: 'points'; tempScoreReward: number; deepseekReward: number }

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/character/checkin/status': CheckinStatus
    'POST /ai/character/checkin/daily': Omit<TreasureBox, 'tier'> & {
      rewardTier: RewardTier
      /** Free chats. */
      deepseekQuota: number
    }
    'POST /ai/character/checkin/claimTask': TaskReward
  }
}

export const loadStatus = () => load(requestUrl.checkinStatus)
export const checkIn = () => post(requestUrl.checkinDaily, {})
export const claim = (taskType: TaskType) => post(requestUrl.checkinClaimTask, { taskType })

/** The user did something that a daily task asks for. Nobody waits for the answer. */
export const reportTask = (taskType: TaskType) =>
  void post(requestUrl.checkinTaskProgress, { taskType })
