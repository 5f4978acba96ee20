/*
 * Holds what the voice endpoints say in each of five languages: a greeting to be spoken as a
 * preview, and the messages of failed requests.
 */
import type { Text } from '../../frame/language'

/** What a voice of the library says as its sample. */
export const greeting: Text = {
  en: 'Hello, this is how I sound. Nice to meet you.',
  'zh-Hans': '你好，这就是我的声音。很高兴认识你。',
  'zh-Hant': '你好，這就是我的聲音。很高興認識你。',
  ja: 'こんにちは。私の声はこんな感じです。よろしくお願いします。',
  ko: '안녕하세요, 제 목소리는 이래요. 만나서 반가워요.',
}

export const noVoice: Text = {
  en: 'This voice no longer exists.',
  'zh-Hans': '该声音已不存在。',
  'zh-Hant': '該聲音已不存在。',
  ja: 'このボイスはもう存在しません。',
  ko: '찾을 수 없는 목소리예요.',
}

/**
 * Goes with a 403, both for changing a voice of somebody else and for hearing one that isn't open
 * to the reader.
 */
export const notYourVoice: Text = {
  en: 'This voice belongs to somebody else.',
  'zh-Hans': '这是别人的声音。',
  'zh-Hant': '這是別人的聲音。',
  ja: 'ほかの人のボイスは使えません。',
  ko: '다른 사람의 목소리예요.',
}

export const notPrivate: Text = {
  en: 'This voice is in the Voice Library already.',
  'zh-Hans': '该声音已在声音库中。',
  'zh-Hant': '該聲音已在聲音庫中。',
  ja: 'このボイスはすでにボイスライブラリにあります。',
  ko: '이미 목소리 모음에 있는 목소리예요.',
}

/**
 * The 30 is written out in every language and must change together with `longestName` in
 * `ownVoices.ts`.
 */
export const noVoiceName: Text = {
  en: 'Give the voice a name of up to 30 characters.',
  'zh-Hans': '请输入声音名称，最多 30 个字符。',
  'zh-Hant': '請輸入聲音名稱，最多 30 個字元。',
  ja: 'ボイスの名前を30文字以内で入力してください。',
  ko: '목소리 이름을 30자 이내로 입력해 주세요.',
}
