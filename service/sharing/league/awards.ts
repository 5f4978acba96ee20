import type { CampaignAward } from '@/sharing/campaigns/client'
import type { Kind } from '../../store/store'

type Award = CampaignAward & { accountId: string }

export const awards: Kind<Award> = {
  name: 'leagueAward',
  id: ({ accountId, periodKey }) => `${accountId} ${periodKey}`,
  owner: ({ accountId }) => accountId,
  time: ({ periodKey }) => Number(periodKey),
}
