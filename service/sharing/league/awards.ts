/*
 * Pays for past months of the league at the time a player asks for the awards. The months without
 * an award are looked up first, then each gets its award and its points in one transaction, and at
 * last the stored awards are read. An award's id joins account and month, and its presence is what
 * keeps a month from being paid twice.
 */
import type { CampaignAward } from '@/sharing/campaigns/client'
import { accounts, type Account } from '../../frame/account'
import { addPoints } from '../../shop/points'
import { defineKind } from '../../store/kind'
import { NotStored, type Store } from '../../store/store'
import { boardOf } from './board'
import { periodsSince } from './periods'
import { prizeOf } from './tiers'

type Award = CampaignAward & { accountId: string }

const idOf = ({ accountId, periodKey }: Pick<Award, 'accountId' | 'periodKey'>) =>
  `${accountId} ${periodKey}`

export const awards = defineKind<Award>({
  name: 'leagueAward',
  id: idOf,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  // "202701" becomes 202701, which grows from month to month but is no timestamp.
  time: ({ periodKey }) => Number(periodKey),
})

/** A month that is over is settled for each player who asks. */
export function settledAwards(store: Store, account: Account): Award[] {
  const { accountId } = account
  try {
    // Award and points belong together: an award stored without its points would mark the month as
    // settled.
    store.transaction(() => {
      for (const periodKey of unsettled(store, account)) settle(store, accountId, periodKey)
    })
  } catch (error) {
    // The points come once there is room for them. Until then the others can be read.
    if (!(error instanceof NotStored)) throw error
    console.error(error)
  }
  return store.list(awards, { owner: accountId })
}

const unsettled = (store: Store, { accountId, createTime }: Account) =>
  periodsSince(new Date(createTime)).filter(
    (periodKey) =>
      store.count(accounts, `${periodKey} ${accountId}`) > 0 &&
      !store.has(awards, idOf({ accountId, periodKey })),
  )

function settle(store: Store, accountId: string, periodKey: string) {
  const board = boardOf(store, periodKey)
  const place = board.findIndex((player) => player.accountId === accountId)
  // The fourth place has index 3 and rank 4, which brings 2000. A rank past 100 brings 0, yet its
  // award is stored, so the month is not settled again.
  const score = prizeOf(place + 1)
  const referralCount = board[place]!.referrals
  store.put(awards, {
    accountId,
    periodKey,
    rank: place + 1,
    referralCount,
    score,
    status: 'issued',
  })
  addPoints(store, accountId, score, 'league')
}
