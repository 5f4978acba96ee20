/*
 * Refusals to show people who send or ask for a file, worded in five languages. keepUpload in
 * upload.ts picks one by what failed and hands it to fail with a 400 or 413.
 */
import type { Text } from '../frame/language'

/**
 * Goes out with 413 before the bytes of the file are read. The limit is written into each wording,
 * so it has to change along with largestFile.
 */
export const tooLarge: Text = {
  en: 'This file is larger than 10 MB.',
  'zh-Hans': '文件超过 10 MB。',
  'zh-Hant': '檔案超過 10 MB。',
  ja: 'ファイルが 10 MB を超えています。',
  ko: '파일이 10MB를 넘어요.',
}

/**
 * States mostPixels from upload.ts: 6000 万 and 6천만 are the same 60 million.
 */
export const tooManyPixels: Text = {
  en: 'This picture has more than 60 million pixels. Choose a smaller one.',
  'zh-Hans': '图片超过 6000 万像素，请换一张小一些的。',
  'zh-Hant': '圖片超過 6000 萬畫素，請換一張小一些的。',
  ja: 'この画像は6000万画素を超えています。もっと小さい画像を選んでください。',
  ko: '이미지가 6천만 화소를 넘어요. 더 작은 이미지를 골라 주세요.',
}

export const noPicture: Text = {
  en: 'This file is not a picture that can be shown here. Choose a PNG, JPEG, WebP or GIF.',
  'zh-Hans': '无法识别该图片，请选择 PNG、JPEG、WebP 或 GIF 格式。',
  'zh-Hant': '無法辨識這張圖片，請選擇 PNG、JPEG、WebP 或 GIF 格式。',
  ja: 'この画像は使えません。PNG、JPEG、WebP、GIF のいずれかを選んでください。',
  ko: '쓸 수 없는 이미지예요. PNG, JPEG, WebP, GIF 중에서 골라 주세요.',
}

/**
 * Answers for any sort but 'image'.
 */
export const noSound: Text = {
  en: 'This file is not a recording that can be played here. Choose a WAV, MP3 or FLAC.',
  'zh-Hans': '无法识别该音频，请选择 WAV、MP3 或 FLAC 格式。',
  'zh-Hant': '無法辨識這段音訊，請選擇 WAV、MP3 或 FLAC 格式。',
  ja: 'この音声は使えません。WAV、MP3、FLAC のいずれかを選んでください。',
  ko: '쓸 수 없는 음성 파일이에요. WAV, MP3, FLAC 중에서 골라 주세요.',
}

export const noFile: Text = {
  en: 'This file no longer exists.',
  'zh-Hans': '该文件已不存在。',
  'zh-Hant': '該檔案已不存在。',
  ja: 'このファイルはもう存在しません。',
  ko: '찾을 수 없는 파일이에요.',
}
