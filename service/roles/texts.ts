import type { Text } from '../frame/language'

export const noRole: Text = {
  en: 'This character no longer exists.',
  'zh-Hans': '该角色已不存在。',
  'zh-Hant': '該角色已不存在。',
  ja: 'このキャラクターはもう存在しません。',
  ko: '찾을 수 없는 캐릭터예요.',
}
