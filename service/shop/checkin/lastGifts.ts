import type { Store } from '../../store/store'
import { addDay, dayOf, hasCheckedIn } from './streak'
import { closeTasksOfToday, hasClaimedToday } from './tasks'

/** The day on which the account had daily gifts, where that is today: those of other days don't matter. */
export const dayOfGifts = (store: Store, accountId: string): string =>
  hasCheckedIn(store, accountId) || hasClaimedToday(store, accountId) ? dayOf() : ''

/** For a new account whose owner had them on that day with another. */
export function countGiftsOf(store: Store, accountId: string, day: string) {
  if (day !== dayOf()) return
  addDay(store, accountId)
  closeTasksOfToday(store, accountId)
}
