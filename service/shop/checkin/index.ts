/*
 * Serves the daily check-in: its state, the chest of the day, and the rewards for daily tasks. The
 * streak decides which pool a chest is drawn from, and the drawn tier decides how many free chats
 * come with it; both gifts go to the wallet as batches that expire. Checking in and claiming each
 * run in one transaction, so the check for an earlier claim and the gift belong together.
 */
import { taskTypes } from '@/shop/checkin/client'
import { isMember } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf } from '../../frame/fields'
import { addBonus, addFreeChats, left, walletOf } from '../points'
import { draw, freeChatLifetime, freeChats, poolOfDay } from './chest'
import { addDay, streakOf } from './streak'
import { claimTask, countTask, tasksOf } from './tasks'
import { notClaimable } from './texts'

export { countTask, newFor } from './tasks'

const folder = '/ai/character/checkin'

const status = endpoint(
  'GET',
  `${folder}/status`,
  { account: 'required' },
  ({ account: { accountId }, store }) => {
    const wallet = walletOf(store, accountId)
    // Used-up batches stay out of the answer, while expiresAt falls back to 0 for a batch without
    // an end.
    const bonus = wallet.bonus.filter(({ remaining }) => remaining)
    const [oldest] = wallet.freeChats.filter(({ remaining }) => remaining)
    // Part hours round up, so 90 minutes show as 2. Without a batch the difference is far below
    // zero, which the answer turns into 0.
    const hoursLeft = ((oldest?.expiresAt ?? 0) - Date.now()) / 3600_000
    return {
      ...streakOf(store, accountId),
      tasks: tasksOf(store, accountId),
      freeQuotaRemaining: left(wallet.freeChats),
      freeQuotaExpiryHours: Math.max(0, Math.ceil(hoursLeft)),
      freeQuotaOldestBatch: oldest?.remaining ?? 0,
      tempScoreInfo: {
        total: left(bonus),
        batches: bonus.map(({ source, amount, remaining, expiresAt = 0 }) => ({
          source,
          amount,
          remaining,
          expiresAt,
        })),
      },
    }
  },
)

/** The app knows a second check-in by these very words. */
const alreadyCheckedIn = 'already checked in today'

const daily = endpoint('POST', `${folder}/daily`, { account: 'evenBanned' }, ({ account, store }) =>
  store.transaction(() => {
    const { accountId } = account
    if (streakOf(store, accountId).checkedInToday)
      fail(400, notClaimable, { error: alreadyCheckedIn })
    // The day must be added before the cycle is read: on a seventh check-in in a row, cycleDays
    // would otherwise still be 6 and give a milestone chest in place of the weekly one.
    addDay(store, accountId)
    const { cycleDays } = streakOf(store, accountId)
    const { tier, ...chest } = draw(poolOfDay(cycleDays, isMember(account)))
    // The underscore matters: milestone_14 becomes a source of its own, while the plain milestone
    // pool counts as an ordinary check-in.
    const isMilestone = chest.poolType.startsWith('milestone_')
    const source = isMilestone ? chest.poolType : 'checkin'
    addBonus(store, accountId, chest.tempScore, source, chest.tempScoreExpireAt)
    const deepseekQuota = freeChats[tier]
    addFreeChats(store, accountId, deepseekQuota, source, Date.now() + freeChatLifetime)
    return { rewardTier: tier, ...chest, deepseekQuota }
  }),
)

/**
 * claimTask gives undefined for a task that is unfinished, already claimed or not asked for today,
 * and all three become the same refusal.
 */
const claim = endpoint(
  'POST',
  `${folder}/claimTask`,
  { account: 'evenBanned', fields: { taskType: oneOf(taskTypes) } },
  ({ fields: { taskType }, account, store }) =>
    claimTask(store, account, taskType) ?? fail(400, notClaimable, { success: false }),
)

/** Steps that only the app sees; a guest has no tasks. */
const taskProgress = endpoint(
  'POST',
  `${folder}/taskProgress`,
  { fields: { taskType: oneOf(['switch_model', 'view_score', 'search_role', 'share_role']) } },
  ({ fields: { taskType }, account, store }) => {
    // A guest's step is accepted without being counted.
    if (account) countTask(store, account.accountId, taskType)
  },
)

export const checkinEndpoints = [status, daily, claim, taskProgress]
