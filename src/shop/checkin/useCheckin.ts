import { reactive, ref, shallowRef, watch } from 'vue'
import { loginCheck, useSession } from '@/account'
import { t, tc, type TextKey } from '@/i18n'
import { onReconnect, onShow } from '@/platform/pages'
import { toast } from '@/ui/dialogs/toast'
import { useLatest } from '@/ui/lazy/useLatest'
import { loadStatus, nothingYet, type CheckinStatus } from './client'
import { createReceiver, isReceived, type Reward, type Source } from './receive'

/** The user's check-in: where it stands, today's chest, and the rewards of daily tasks. */
export function useCheckin() {
  const session = useSession()
  const status = shallowRef<CheckinStatus>()
  /** Nothing could be had so far. */
  const isMissing = ref(false)
  const chest = shallowRef<Reward>()
  const receive = createReceiver()
  /** Rewards that are on their way. */
  const receiving = reactive(new Set<Source>())
  /** Nobody knows yet whether they were received. */
  const unclear = new Set<Source>()
  const ask = useLatest()

  /** True when it is known how things stand. Only who asked is told that it isn't. */
  async function refresh(isAsked = true): Promise<boolean> {
    const isLatest = ask()
    isMissing.value = false
    try {
      const answer = await loadStatus()
      if (!isLatest()) return true
      status.value = { ...nothingYet, ...status.value, ...answer }
      note(answer.checkedInToday)
      for (const source of unclear) if (isReceived(status.value, source)) take(source)
      return true
    } catch (error) {
      console.warn('The check-in status did not load', error)
      if (!isLatest()) return false
      if (!status.value) isMissing.value = true
      else if (isAsked) toast(t('checkin.loadFailedToast'))
      return false
    }
  }
  /** By this record the Chat tab knows whom to remind. */
  const note = (checkedInToday: boolean) =>
    session.setUserInfo({ ...session.userInfo, checkedInToday })

  // Another day may have begun meanwhile.
  onReconnect(() => session.hasLogin && refresh(false))
  onShow(() => session.hasLogin && refresh())
  watch(
    () => session.hasLogin,
    (hasLogin) => hasLogin && refresh(),
  )

  /** One after another, so that each is told for itself. */
  let turn = Promise.resolve()
  function take(source: Source) {
    if (receiving.has(source) || !loginCheck('page') || !status.value) return
    receiving.add(source)
    turn = turn
      .then(() => receiveNow(source))
      // What can't be shown of one reward must not keep the next one back.
      .catch((error: unknown) => console.warn('A reward could not be shown', error))
      .finally(() => receiving.delete(source))
  }

  async function receiveNow(source: Source) {
    unclear.delete(source)
    const { ok, statusCode = 0, data } = await receive(source)
    if (ok) {
      void refresh()
      return source === 'daily' || source === 'all_complete' ? openChest(data) : tellReward(data)
    }
    const isRefused = statusCode >= 400 && statusCode < 500
    if (!isRefused) unclear.add(source)
    if (!(await refresh())) return
    const isThere = isReceived(status.value, source)
    if (isThere && !isRefused) return receiveNow(source)
    toast(t(refusalOf(source, isThere, data?.error)))
  }

  /** The one before is looked at first. */
  async function openChest(reward: Reward) {
    if (chest.value)
      await new Promise((closed) => watch(chest, closed, { once: true, flush: 'post' }))
    chest.value = reward
  }

  return { status, isMissing, refresh, chest, take, receiving }
}

function refusalOf(source: Source, isThere: boolean, error?: string): TextKey {
  if (source !== 'daily') return isThere ? 'checkin.claimed' : 'checkin.claimFailedToast'
  if (isThere) return 'checkin.alreadyCheckedInToast'
  return error === 'already checked in today'
    ? 'checkin.retryLaterToast'
    : 'checkin.checkinFailedToast'
}

function tellReward({ tempScore: amount, freeChats: count }: Reward) {
  const parts = [
    amount > 0 && t('checkin.tempScoreAmount', { amount }),
    count > 0 && tc('checkin.deepseekReward', count),
  ].filter(Boolean)
  const reward = parts.join('，')
  toast({
    text: reward ? t('checkin.claimSuccessToast', { reward }) : t('checkin.claimed'),
    duration: 2500,
  })
}
