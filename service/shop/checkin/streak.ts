import { defineKind } from '../../store/kind'
import type { Store } from '../../store/store'

/** Days in a row on which an account has checked in. */
interface Streak {
  accountId: string
  /** "2024-03-07", as everywhere on the clock of UTC. */
  lastDay: string
  days: number
}

const streaks = defineKind<Streak>({
  name: 'checkinStreak',
  id: ({ accountId }) => accountId,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
})

const cycle = 28
const week = 7

export const dayOf = (time = Date.now()) => new Date(time).toISOString().slice(0, 10)
const yesterday = () => dayOf(Date.now() - 24 * 3600_000)

/** A day that was missed begins the streak anew. */
export function streakOf(store: Store, accountId: string) {
  const { lastDay = '', days = 0 } = store.get(streaks, accountId) ?? {}
  const checkedInToday = lastDay === dayOf()
  const streak = checkedInToday || lastDay === yesterday() ? days : 0
  /** The last day of a span stands until the next one has begun. */
  const dayWithin = (span: number) => (checkedInToday ? ((streak - 1) % span) + 1 : streak % span)
  return {
    checkedInToday,
    cumulativeDays: streak,
    cycleDays: dayWithin(cycle),
    weekProgress: Array.from({ length: week }, (_, day) => day < dayWithin(week)),
  }
}

export const hasCheckedIn = (store: Store, accountId: string) =>
  streakOf(store, accountId).checkedInToday

export function addDay(store: Store, accountId: string) {
  const days = streakOf(store, accountId).cumulativeDays + 1
  store.put(streaks, { accountId, lastDay: dayOf(), days })
}
