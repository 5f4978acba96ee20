/*
 * Holds the sentences that tell people why something didn't work, each in the same five languages.
 * Most are constants, and two functions write a limit into theirs. No language is chosen here:
 * whoever uses a text gets all five and has to pick one.
 */
import { truncateUnicodeCodePoints } from '@/ui/format/codePoints'
import type { Text } from './language'

export const unknownPath: Text = {
  en: 'This address doesn’t exist.',
  'zh-Hans': '该地址不存在。',
  'zh-Hant': '該位址不存在。',
  ja: 'このアドレスは存在しません。',
  ko: '없는 주소예요.',
}

export const fault: Text = {
  en: 'Something went wrong on our side. Please try again.',
  'zh-Hans': '服务器出了点问题，请重试。',
  'zh-Hant': '伺服器出了點問題，請重試。',
  ja: 'サーバーで問題が発生しました。もう一度お試しください。',
  ko: '서버에 문제가 생겼어요. 다시 시도해 주세요.',
}

export const notStored: Text = {
  en: 'Nothing can be saved at the moment. Please try again later.',
  'zh-Hans': '暂时无法保存，请稍后再试。',
  'zh-Hant': '暫時無法儲存，請稍後再試。',
  ja: '現在保存できません。しばらくしてからもう一度お試しください。',
  ko: '지금은 저장할 수 없어요. 잠시 후 다시 시도해 주세요.',
}

export const badFields: Text = {
  en: 'Some of the details are missing or not valid.',
  'zh-Hans': '部分信息缺失或无效。',
  'zh-Hant': '部分資訊缺少或無效。',
  ja: '入力内容に不足または誤りがあります。',
  ko: '빠졌거나 올바르지 않은 정보가 있어요.',
}

export const tooLarge: Text = {
  en: 'This is too large to be sent.',
  'zh-Hans': '内容过大，无法发送。',
  'zh-Hant': '內容過大，無法傳送。',
  ja: 'サイズが大きすぎるため送信できません。',
  ko: '용량이 너무 커서 보낼 수 없어요.',
}

export const manyCalls: Text = {
  en: 'That was too much at once. Please try again in a moment.',
  'zh-Hans': '请求过多，请稍后再试。',
  'zh-Hant': '請求過多，請稍後再試。',
  ja: '一度に多くの操作がありました。少し待ってから、もう一度お試しください。',
  ko: '한 번에 요청이 너무 많아요. 잠시 후 다시 시도해 주세요.',
}

/** Tells by its beginning which text is too long, as a form has many fields. */
export function longText(text: string, longest: number): Text {
  // The first cut keeps the work small however long the text is. It comes before the trim, so a
  // text that begins with 100 spaces leaves nothing to quote but the “…”, which is added in any
  // case.
  const begin = `${truncateUnicodeCodePoints(text.slice(0, 100).trim(), 20)}…`
  // The locale is fixed, so the result doesn't depend on the machine: 20000 becomes “20,000”. The
  // Chinese sentences take the bare number instead, without a comma.
  const most = longest.toLocaleString('en-US')
  return {
    en: `“${begin}” is too long. ${most} characters fit.`,
    'zh-Hans': `“${begin}”太长了，最多 ${longest} 个字。`,
    'zh-Hant': `「${begin}」太長了，最多 ${longest} 個字。`,
    ja: `「${begin}」は長すぎます。${most}文字まで入力できます。`,
    ko: `너무 긴 글이 있어요: “${begin}” ${most}자까지 쓸 수 있어요.`,
  }
}

/**
 * Unlike longText, this gets only the limit and quotes nothing, so two lists with the same limit
 * get the same sentence.
 */
export function longList(most: number): Text {
  // Grouped as in longText: 1500 becomes “1,500”, but stays 1500 in the Chinese sentences.
  const number = most.toLocaleString('en-US')
  return {
    en: `There are too many entries. ${number} fit.`,
    'zh-Hans': `条目太多了，最多 ${most} 个。`,
    'zh-Hant': `項目太多了，最多 ${most} 個。`,
    ja: `項目が多すぎます。${number}個まで入力できます。`,
    ko: `항목이 너무 많아요. ${number}개까지 쓸 수 있어요.`,
  }
}

export const badRequestToken: Text = {
  en: 'This request could not be verified. Check your device’s clock and try again.',
  'zh-Hans': '请求验证失败，请检查设备时间后重试。',
  'zh-Hant': '請求驗證失敗，請檢查裝置時間後重試。',
  ja: 'リクエストを確認できませんでした。端末の時刻を確認して、もう一度お試しください。',
  ko: '요청을 확인할 수 없어요. 기기의 시간을 확인한 후 다시 시도해 주세요.',
}

export const signInRequired: Text = {
  en: 'Please sign in first.',
  'zh-Hans': '请先登录。',
  'zh-Hant': '請先登入。',
  ja: '先にログインしてください。',
  ko: '먼저 로그인해 주세요.',
}

export const sessionExpired: Text = {
  en: 'Your session has expired. Please sign in again.',
  'zh-Hans': '登录已过期，请重新登录。',
  'zh-Hant': '登入已過期，請重新登入。',
  ja: 'ログインの有効期限が切れました。もう一度ログインしてください。',
  ko: '로그인이 만료됐어요. 다시 로그인해 주세요.',
}

export const suspended: Text = {
  en: 'Your account is suspended, so you can’t do this at the moment.',
  'zh-Hans': '你的账号已被封禁，暂时无法进行此操作。',
  'zh-Hant': '你的帳號已被停權，暫時無法進行此操作。',
  ja: 'アカウントが停止されているため、現在この操作はできません。',
  ko: '계정이 정지되어 지금은 할 수 없어요.',
}

export const adminsOnly: Text = {
  en: 'Only administrators can do that.',
  'zh-Hans': '仅管理员可以这样操作。',
  'zh-Hant': '僅管理員可以這樣操作。',
  ja: 'この操作は管理者だけができます。',
  ko: '관리자만 할 수 있어요.',
}
