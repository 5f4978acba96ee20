/*
 * The refusal, in five languages, for an id without an account.
 */
import type { Text } from '../frame/language'

export const noAuthor: Text = {
  en: 'This author can’t be found.',
  'zh-Hans': '找不到这位作者。',
  'zh-Hant': '找不到這位作者。',
  ja: 'この作者は見つかりません。',
  ko: '찾을 수 없는 작가예요.',
}
