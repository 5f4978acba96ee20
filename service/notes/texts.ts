/*
 * Messages for calls that can't be served, each given in English, Simplified and Traditional
 * Chinese, Japanese and Korean. All entries carry the same five language keys, so no message falls
 * short in one of them.
 */
import type { Text } from '../frame/language'

export const refused: Text = {
  en: 'This can’t be saved.',
  'zh-Hans': '无法保存。',
  'zh-Hant': '無法儲存。',
  ja: '保存できません。',
  ko: '저장할 수 없습니다.',
}

export const tooLong: Text = {
  en: 'This text is too long.',
  'zh-Hans': '内容过长。',
  'zh-Hant': '內容過長。',
  ja: '文章が長すぎます。',
  ko: '내용이 너무 깁니다.',
}

export const noTemplate: Text = {
  en: 'This template no longer exists.',
  'zh-Hans': '该模板已不存在。',
  'zh-Hant': '該範本已不存在。',
  ja: 'このテンプレートはもう存在しません。',
  ko: '더 이상 존재하지 않는 템플릿입니다.',
}

export const noCode: Text = {
  en: 'This share code is not active.',
  'zh-Hans': '该分享码未生效。',
  'zh-Hant': '該分享碼未生效。',
  ja: 'この共有コードは有効ではありません。',
  ko: '유효하지 않은 공유 코드입니다.',
}
