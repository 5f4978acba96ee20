/*
 * Default-exports a small map of Traditional Chinese text as an object.
 */
import type en from './en'

export default {
  'campaign.floatBtnText': '邀請排行賽',
} satisfies Partial<Record<keyof typeof en, string>>
