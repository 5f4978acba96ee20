import { ref, shallowRef, watch } from 'vue'
import { loginCheck, useSession } from '@/account'
import { t } from '@/i18n'
import { onLineBack, onShow } from '@/platform/pages'
import { toast } from '@/ui/toast'
import { useLatest } from '@/ui/useLatest'
import { useOneAtATime } from '@/ui/useOneAtATime'
import {
  checkIn,
  claim,
  loadStatus,
  type CheckinStatus,
  type TaskType,
  type TreasureBox,
} from './client'

/** Whatever an answer lacks stays as it was, and begins like this. */
const nothingYet: CheckinStatus = {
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

/** What a chest holds, as it is revealed. */
export type Chest = TreasureBox & { freeChats: number }

/** The user's check-in: where it stands, today's chest, and the rewards of daily tasks. */
export function useCheckin() {
  const session = useSession()
  const status = shallowRef<CheckinStatus>()
  /** Nothing could be had so far. */
  const isMissing = ref(false)
  const chest = shallowRef<Chest>()
  const ask = useLatest()

  async function refresh() {
    const isLatest = ask()
    isMissing.value = false
    try {
      const answer = await loadStatus()
      if (!isLatest()) return
      status.value = { ...nothingYet, ...status.value, ...answer }
      note(answer.checkedInToday)
    } catch (error) {
      console.warn('The check-in status did not load', error)
      if (!isLatest()) return
      if (status.value) toast(t('checkin.loadFailedToast'))
      else isMissing.value = true
    }
  }
  /** By this record the Chat tab knows whom to remind. */
  const note = (checkedInToday: boolean) =>
    session.setUserInfo({ ...session.userInfo, checkedInToday })

  onShow(() => session.hasLogin && refresh())
  onLineBack(() => session.hasLogin && !status.value && refresh())
  watch(
    () => session.hasLogin,
    (hasLogin) => hasLogin && refresh(),
  )

  const [doCheckin, isCheckingIn] = useOneAtATime(async () => {
    if (!loginCheck('page') || !status.value || status.value.checkedInToday) return
    const { ok, data } = await checkIn()
    if (ok) {
      const { rewardTier: tier, deepseekQuota: freeChats, ...box } = data
      chest.value = { ...box, tier, freeChats }
      note(true)
      return refresh()
    }
    if (data?.error !== 'already checked in today') return toast(t('checkin.checkinFailedToast'))
    await refresh()
    const isDone = status.value.checkedInToday
    toast(t(isDone ? 'checkin.alreadyCheckedInToast' : 'checkin.retryLaterToast'))
  })

  async function claimTask(type: TaskType) {
    if (!loginCheck('page')) return
    const { ok, data } = await claim(type)
    if (!ok || !data.success) return toast(t('checkin.claimFailedToast'))
    if (data.rewardType === 'treasure_box') chest.value = { ...data.treasureBox, freeChats: 0 }
    else tellReward(data.tempScoreReward, data.deepseekReward)
    await refresh()
  }

  return { status, isMissing, refresh, chest, doCheckin, isCheckingIn, claimTask }
}

function tellReward(amount: number, count: number) {
  const parts = [
    amount > 0 && t('checkin.tempScoreAmount', { amount }),
    count > 0 && t('checkin.deepseekReward', { count }),
  ].filter(Boolean)
  const reward = parts.join('，')
  toast({
    text: reward ? t('checkin.claimSuccessToast', { reward }) : t('checkin.claimed'),
    duration: 2500,
  })
}
