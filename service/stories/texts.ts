import type { Text } from '../frame/language'

export const noPlayThrough: Text = {
  en: 'This story run no longer exists.',
  'zh-Hans': '该故事进度已不存在。',
  'zh-Hant': '該故事進度已不存在。',
  ja: 'この物語のプレイ記録はもう存在しません。',
  ko: '찾을 수 없는 이야기 기록이에요.',
}
