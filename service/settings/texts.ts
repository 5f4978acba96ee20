/*
 * Holds the message, in five languages, for a character without saved settings.
 */
import type { Text } from '../frame/language'

export const noSettings: Text = {
  en: 'Nothing has been chosen for this character yet.',
  'zh-Hans': '还没有为该角色保存设置。',
  'zh-Hant': '還沒有為該角色儲存設定。',
  ja: 'このキャラクターの設定はまだありません。',
  ko: '이 캐릭터에 저장된 설정이 아직 없어요.',
}
