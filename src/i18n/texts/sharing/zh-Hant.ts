/*
 * Traditional Chinese for ranks and rewards, with the slot {n}.
 */
import type en from './en'

export default {
  'campaign.currentRank': '目前排名',
  'promoRewards.title': '宣傳有獎',
  'campaign.toTop': '衝刺 TOP {n}',
} satisfies Partial<Record<keyof typeof en, string>>
