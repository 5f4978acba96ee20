import { accounts, nameOf } from '../../frame/account'
import { sortedBy } from '../../frame/sorting'
import type { Store } from '../../store/store'

interface Player {
  accountId: string
  userName: string
  referrals: number
}

/** Accounts by whom others came to the app in a month, the best first. */
export function boardOf(store: Store, period: string): Player[] {
  const players = [...store.counts(accounts, `${period} `)].flatMap(([accountId, referrals]) => {
    const account = store.get(accounts, accountId)
    return account ? [{ accountId, userName: nameOf(account), referrals }] : []
  })
  return sortedBy(players, ({ referrals }) => referrals)
}
