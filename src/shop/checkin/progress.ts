/*
 * Derives what the check-in page says from the user's progress: the state of the four milestones,
 * the row of seven days and the subtitle. All of it is computed afresh from the status and the
 * current time, and nothing is stored.
 */
import { t, tc, type TextKey } from '@/i18n'
import type { CheckinStatus } from './client'

type Progress = Pick<
  CheckinStatus,
  'checkedInToday' | 'cumulativeDays' | 'cycleDays' | 'weekProgress'
>

const milestoneNames = {
  7: 'checkin.ms_d7',
  14: 'checkin.ms_d14',
  21: 'checkin.ms_d21',
  28: 'checkin.ms_d28',
} as const satisfies Record<number, TextKey>
const milestoneDays = [7, 14, 21, 28] as const

export function milestonesOf({ cycleDays }: Progress) {
  // Skips a milestone that today's check-in would reach, since that one is active: after 6 days
  // day 7 is active and day 14 is next.
  const next = milestoneDays.find((day) => day > cycleDays + 1)
  return milestoneDays.map((day) => {
    if (cycleDays >= day) return { day, state: 'done', label: t('checkin.ms_unlocked') } as const
    if (cycleDays + 1 === day)
      return { day, state: 'active', label: t('checkin.ms_today_unlock') } as const
    const state = day === next ? ('next' as const) : ('locked' as const)
    return { day, state, label: t(milestoneNames[day]) }
  })
}

/** From Monday. */
const letters = ['M', 'T', 'W', 'T', 'F', 'S', 'S']

/** The seven days of a streak's week, which may begin on any day. */
export function weekOf({ weekProgress, checkedInToday }: Progress, now = new Date()) {
  const done = weekProgress.filter(Boolean).length
  // The place of today in the row: the last ticked day once checked in, otherwise the first one
  // without a tick.
  const today = checkedInToday ? done - 1 : done
  // getUTCDay starts with Sunday as 0; this shift makes Monday 0 and Sunday 6, to match the
  // letters.
  const weekday = (now.getUTCDay() + 6) % 7
  return {
    /** How much of the line between the first day and the last is filled. */
    filled: `${(Math.max(0, done - 1) / 6) * 100}%`,
    days: weekProgress.map((isDone, day) => ({
      letter: letters[(weekday + day - today + 7) % 7]!,
      state: isDone ? ('done' as const) : day === today ? ('today' as const) : ('future' as const),
    })),
  }
}

export function subtitleOf(progress: Progress, now = new Date()): string {
  const { checkedInToday, cumulativeDays, cycleDays } = progress
  if (!checkedInToday && !cumulativeDays) return t('checkin.heroSubFresh')
  if (!checkedInToday) return t('checkin.heroSubPending', { next: cumulativeDays + 1 })
  // Today already counts here, so a milestone reached today is passed over.
  const n = milestoneDays.find((day) => day > cycleDays)
  if (!n) return t('checkin.heroSubAllDone')
  const date = `${now.getMonth() + 1}/${now.getDate()}`
  const d = n - cycleDays
  return tc('checkin.heroSubAfterSign', d, { date, n, d })
}
