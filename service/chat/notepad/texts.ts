/*
 * Holds the sentences, in five languages, that the notepad, directive, template and share code
 * endpoints give when they refuse a request. The codes that the app acts on are added where `fail`
 * is called.
 */
import type { Text } from '../../frame/language'

export const refused: Text = {
  en: 'This can’t be saved.',
  'zh-Hans': '无法保存。',
  'zh-Hant': '無法儲存。',
  ja: '保存できません。',
  ko: '저장할 수 없어요.',
}

export const tooLong: Text = {
  en: 'This text is too long.',
  'zh-Hans': '内容过长。',
  'zh-Hant': '內容過長。',
  ja: '文章が長すぎます。',
  ko: '내용이 너무 길어요.',
}

/**
 * Goes with the 409 of a notepad save, whose answer also carries the stored content.
 */
export const changedElsewhere: Text = {
  en: 'This notebook was changed on another device.',
  'zh-Hans': '记事本已在另一台设备上修改。',
  'zh-Hant': '記事本已在另一台裝置上修改。',
  ja: 'メモ帳は別の端末で変更されています。',
  ko: '다른 기기에서 노트를 고쳤어요.',
}

export const noTemplate: Text = {
  en: 'This template no longer exists.',
  'zh-Hans': '该模板已不存在。',
  'zh-Hant': '該範本已不存在。',
  ja: 'このテンプレートはもう存在しません。',
  ko: '찾을 수 없는 템플릿이에요.',
}

/**
 * Serves unknown and revoked codes alike.
 */
export const noCode: Text = {
  en: 'This share code is not active.',
  'zh-Hans': '分享码已失效。',
  'zh-Hant': '分享碼已失效。',
  ja: 'この共有コードは有効ではありません。',
  ko: '쓸 수 없는 공유 코드예요.',
}
