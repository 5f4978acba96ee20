/*
 * Reasons for which the role task endpoints refuse a request, in five languages.
 */
import type { Text } from '../../frame/language'

export const membersDream: Text = {
  en: 'Drawing pictures of a character is for members.',
  'zh-Hans': '为角色绘制图片是会员功能。',
  'zh-Hant': '為角色繪製圖片是會員功能。',
  ja: 'キャラクターの画像生成は、メンバー限定の機能です。',
  ko: '캐릭터 이미지 생성은 멤버십 기능이에요.',
}

export const oneDrawing: Text = {
  en: 'A picture is being drawn for you already. Please wait until it is done.',
  'zh-Hans': '还有一张图片正在生成，请稍候。',
  'zh-Hant': '還有一張圖片正在生成，請稍候。',
  ja: 'ほかの画像を生成しています。終わるまでお待ちください。',
  ko: '이미 생성 중인 이미지가 있어요. 끝날 때까지 기다려 주세요.',
}

/**
 * Also the answer for a drawing of somebody else, so that it doesn’t give away that there is one.
 */
export const noDrawing: Text = {
  en: 'This drawing no longer exists.',
  'zh-Hans': '该图片任务已不存在。',
  'zh-Hant': '該圖片任務已不存在。',
  ja: 'この画像生成はもう存在しません。',
  ko: '찾을 수 없는 이미지 작업이에요.',
}
