import type { Text } from '../frame/language'

export const noRole: Text = {
  en: 'This character no longer exists.',
  'zh-Hans': '该角色已不存在。',
  'zh-Hant': '該角色已不存在。',
  ja: 'このキャラクターはもう存在しません。',
  ko: '더 이상 존재하지 않는 캐릭터입니다.',
}
