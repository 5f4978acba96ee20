import type { Text } from '../frame/language'

export const noWorldbook: Text = {
  en: 'This world book no longer exists.',
  'zh-Hans': '该世界书已不存在。',
  'zh-Hant': '該世界書已不存在。',
  ja: 'このワールドブックはもう存在しません。',
  ko: '찾을 수 없는 월드북이에요.',
}
