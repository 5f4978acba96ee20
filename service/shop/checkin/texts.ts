/*
 * The refusal shown when a check-in or task reward can't be had.
 */
import type { Text } from '../../frame/language'

export const notClaimable: Text = {
  en: 'This reward can’t be claimed.',
  'zh-Hans': '这份奖励暂时无法领取。',
  'zh-Hant': '這份獎勵暫時無法領取。',
  ja: 'この報酬は受け取れません。',
  ko: '받을 수 없는 보상이에요.',
}
