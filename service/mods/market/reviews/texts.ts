/*
 * Holds the refusals of the review endpoints and the notices about reviews, each in several
 * languages; the refusals have a zh-Hant text, the notices do not.
 */
import type { Text } from '../../../frame/language'
import type { Translations } from '../../../frame/words'

export const noReview: Text = {
  en: 'This review no longer exists.',
  'zh-Hans': '这条评价已不存在。',
  'zh-Hant': '這則評價已不存在。',
  ja: 'このレビューはもうありません。',
  ko: '찾을 수 없는 리뷰예요.',
}

export const mayNotReview: Text = {
  en: 'You can’t review this module yet.',
  'zh-Hans': '你还不能评价这个模组。',
  'zh-Hant': '你還不能評價這個模組。',
  ja: 'このMODはまだレビューできません。',
  ko: '아직 이 MOD에 리뷰를 쓸 수 없어요.',
}

export const notYours: Text = {
  en: 'Only whoever wrote it can do that.',
  'zh-Hans': '只有本人可以这样做。',
  'zh-Hant': '只有本人可以這樣做。',
  ja: 'この操作は本人だけができます。',
  ko: '본인만 할 수 있어요.',
}

/**
 * tellOfReview fills in {who} and {mod}, replacing just the first of each, so a translation must
 * spell them exactly and use neither twice.
 */
export const wasReviewed: Translations = {
  en: '{who} reviewed your MOD “{mod}”.',
  'zh-Hans': '{who} 评价了你的模组“{mod}”。',
  ja: '{who}さんがあなたのMOD「{mod}」をレビューしました。',
  ko: '{who} 님이 내 MOD ‘{mod}’에 리뷰를 남겼어요.',
}

/**
 * Without {who} in it, that replacement finds nothing and leaves the sentence as it is.
 */
export const wasAnswered: Translations = {
  en: 'The author of “{mod}” answered your review.',
  'zh-Hans': '“{mod}”的作者回复了你的评价。',
  ja: '「{mod}」の作者があなたのレビューに返信しました。',
  ko: '‘{mod}’의 작가가 내 리뷰에 답글을 남겼어요.',
}
