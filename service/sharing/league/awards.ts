import type { CampaignAward } from '@/sharing/campaigns/client'
import { accounts, createAccount } from '../../frame/account'
import type { Kind, Store } from '../../store/store'
import { pastPeriods } from './periods'
import { prizeOf } from './tiers'

type Award = CampaignAward & { accountId: string }

export const awards: Kind<Award> = {
  name: 'leagueAward',
  id: ({ accountId, periodKey }) => `${accountId} ${periodKey}`,
  owner: ({ accountId }) => accountId,
  time: ({ periodKey }) => Number(periodKey),
}

const member = '1001'

/** A member who has been in the league for some months, and has brought friends in this one. */
export function seedLeague(store: Store) {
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
  for (const nickName of ['Tilda', 'Bence', '小满', 'あおい'])
    createAccount(store, { nickName, invitedBy: member })
}
