/*
 * Gives one account three league awards, one for each status used here, with the score worked out
 * from the rank by prizeOf.
 */
import { accounts } from '../frame/account'
import { awards } from '../sharing/league/awards'
import { pastPeriods } from '../sharing/league/periods'
import { prizeOf } from '../sharing/league/tiers'
import type { Store } from '../store/store'

const member = '1001'

/** The member has been in the league for some months. */
export function seedLeague(store: Store) {
  // The account has to be stored before this runs; otherwise no award is written.
  if (!store.get(accounts, member)) return
  const [last = '', before = '', first = ''] = pastPeriods()
  for (const [periodKey, rank, referralCount, status] of [
    [last, 8, 31, 'pending'],
    [before, 23, 14, 'issued'],
    [first, 64, 1, 'failed'],
  ] as const)
    store.put(awards, {
      accountId: member,
      periodKey,
      rank,
      referralCount,
      status,
      score: prizeOf(rank),
    })
}
