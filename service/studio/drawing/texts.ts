/*
 * Messages for readers whose drawing came to nothing or has to wait, in five languages.
 */
import type { Text } from '../../frame/language'

/**
 * Sent as `taskErrMsg` along with the state `ERROR`.
 */
export const drawingFailed: Text = {
  en: 'The picture could not be drawn.',
  'zh-Hans': '图片生成失败。',
  'zh-Hant': '圖片生成失敗。',
  ja: '画像を描けませんでした。',
  ko: '이미지를 그리지 못했어요.',
}

export const manyDrawings: Text = {
  en: 'Many pictures are being drawn for you already. Please wait until some of them are done.',
  'zh-Hans': '正在为你生成的图片已经很多了，请等其中一些完成。',
  'zh-Hant': '正在為你生成的圖片已經很多了，請等其中一些完成。',
  ja: 'すでに多くの画像を生成しています。いくつか終わるまでお待ちください。',
  ko: '이미 많은 이미지를 생성하고 있어요. 몇 장이 끝날 때까지 기다려 주세요.',
}
