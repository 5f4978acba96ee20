import type { Text } from '../frame/language'

export const noRole: Text = {
  en: 'This character no longer exists.',
  'zh-Hans': '该角色已不存在。',
  'zh-Hant': '該角色已不存在。',
  ja: 'このキャラクターはもう存在しません。',
  ko: '찾을 수 없는 캐릭터예요.',
}

/** What holds for a role whose author wrote no rules about content. */
export const usualRules: Text = {
  en: 'Stay in character. Keep to what the user has agreed to.',
  'zh-Hans': '始终保持角色身份，不超出用户同意的范围。',
  'zh-Hant': '始終保持角色身分，不超出使用者同意的範圍。',
  ja: '役になりきり、ユーザーが同意した範囲を守ること。',
  ko: '캐릭터를 유지하고, 사용자가 동의한 범위를 지키세요.',
}
