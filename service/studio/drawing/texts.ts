import type { Text } from '../../frame/language'

export const drawingFailed: Text = {
  en: 'The picture could not be drawn.',
  'zh-Hans': '图片生成失败。',
  'zh-Hant': '圖片生成失敗。',
  ja: '画像を描けませんでした。',
  ko: '이미지를 그리지 못했어요.',
}
