/*
 * Traditional Chinese for four general texts; other campaign texts are in the sharing area.
 */
import type en from './en'

export default {
  'common.listLoadFailed.title': '沒能載入',
  'list.release': '放開立即更新',
  'imageUpload.missingServerUrl': '未提供上傳伺服器位址。',
  'campaign.floatBtnText': '邀請排行賽',
} satisfies Partial<Record<keyof typeof en, string>>
