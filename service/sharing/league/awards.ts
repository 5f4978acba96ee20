import type { CampaignAward } from '@/sharing/campaigns/client'
import { defineKind } from '../../store/kind'

type Award = CampaignAward & { accountId: string }

export const awards = defineKind<Award>({
  name: 'leagueAward',
  id: ({ accountId, periodKey }) => `${accountId} ${periodKey}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  time: ({ periodKey }) => Number(periodKey),
})
