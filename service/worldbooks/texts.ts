/*
 * Holds the messages for calls on world books and entries that are refused, each in English,
 * Simplified and Traditional Chinese, Japanese and Korean.
 */
import type { Text } from '../frame/language'

export const noWorldbook: Text = {
  en: 'This world book no longer exists.',
  'zh-Hans': '该世界书已不存在。',
  'zh-Hant': '該世界書已不存在。',
  ja: 'このワールドブックはもう存在しません。',
  ko: '찾을 수 없는 월드북이에요.',
}

export const noEntry: Text = {
  en: 'This entry no longer exists.',
  'zh-Hans': '该条目已不存在。',
  'zh-Hant': '該條目已不存在。',
  ja: 'この項目はもう存在しません。',
  ko: '찾을 수 없는 항목이에요.',
}

export const privateWorldbook: Text = {
  en: 'This world book is private.',
  'zh-Hans': '该世界书未公开。',
  'zh-Hant': '該世界書未公開。',
  ja: 'このワールドブックは非公開です。',
  ko: '비공개 월드북이에요.',
}

export const notYours: Text = {
  en: 'Only its author can change this.',
  'zh-Hans': '只有作者可以修改。',
  'zh-Hant': '只有作者可以修改。',
  ja: '変更できるのは作者だけです。',
  ko: '작가만 바꿀 수 있어요.',
}

/**
 * Goes out with status 400 when an entry grows and its book would then pass the limit on letters.
 * Saving an entry that grows no longer doesn't lead here.
 */
export const fullBook: Text = {
  en: 'This world book is full. Make entries shorter, or begin another book.',
  'zh-Hans': '这本世界书已经写满了。请精简条目，或新建一本。',
  'zh-Hant': '這本世界書已經寫滿了。請精簡條目，或新增一本。',
  ja: 'このワールドブックはいっぱいです。項目を短くするか、新しいワールドブックを作ってください。',
  ko: '이 월드북은 가득 찼어요. 항목을 줄이거나 새 월드북을 만들어 주세요.',
}
