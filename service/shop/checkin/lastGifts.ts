import type { Store } from '../../store/store'
import { addDay, dayOf, hasCheckedIn } from './streak'
import { closeTasksOfToday, hasClaimedToday } from './tasks'

/** Today, if the account has had daily gifts today: those of other days don’t matter. */
export const dayOfGifts = (store: Store, accountId: string): string =>
  hasCheckedIn(store, accountId) || hasClaimedToday(store, accountId) ? dayOf() : ''

/** A new account gets no gifts on the day on which its owner had them with a deleted one. */
export function countGiftsOf(store: Store, accountId: string, day: string) {
  if (day !== dayOf()) return
  addDay(store, accountId)
  closeTasksOfToday(store, accountId)
}
