/*
 * Holds what people are told about signing in and about their profile, each sentence in the same
 * five languages. Most are plain constants, and the one that depends on a number is a function.
 * Other modules hand them on whole: userInfo.ts gives longName and longBio to its field checks,
 * and webJump.ts gives refusedLink to fail. againstRules is picked by language in userInfo.ts and
 * stands inside a sentence, so it has neither a capital nor a full stop.
 */
import type { Text } from '../frame/language'

export const badAddress: Text = {
  en: 'Please enter a valid email address.',
  'zh-Hans': '请输入有效的邮箱地址。',
  'zh-Hant': '請輸入有效的信箱地址。',
  ja: '有効なメールアドレスを入力してください。',
  ko: '올바른 이메일 주소를 입력해 주세요.',
}

/**
 * The number goes into each language as it is, so callers pass whole minutes. Only English has a
 * form of its own for one: 1 gives "ask again in a minute", 3 gives "ask again in 3 minutes".
 */
export const codeSentJustNow = (minutes: number): Text => ({
  en: `A code was sent to this address just now. Check your inbox, or ask again in ${minutes === 1 ? 'a minute' : `${minutes} minutes`}.`,
  'zh-Hans': `验证码刚刚发送到这个邮箱，请先查收，或 ${minutes} 分钟后再试。`,
  'zh-Hant': `驗證碼剛剛寄到這個信箱，請先查看，或 ${minutes} 分鐘後再試。`,
  ja: `認証コードはこのアドレスに送信したばかりです。メールを確認するか、${minutes}分ほど待ってからもう一度お試しください。`,
  ko: `방금 이 주소로 인증 코드를 보냈어요. 메일함을 확인하거나 ${minutes}분 후에 다시 요청해 주세요.`,
})

/**
 * The hour is written out in all five languages, so a different waiting time has to be changed in
 * each of them.
 */
export const tooManyLetters: Text = {
  en: 'Too many codes were asked for from your network. Please try again in an hour.',
  'zh-Hans': '你所在的网络请求验证码过多，请一小时后再试。',
  'zh-Hant': '你所在的網路要求驗證碼的次數過多，請一小時後再試。',
  ja: 'ご利用のネットワークから認証コードが何度もリクエストされています。1時間ほど待ってからもう一度お試しください。',
  ko: '사용 중인 네트워크에서 인증 코드를 너무 많이 요청했어요. 1시간 후에 다시 시도해 주세요.',
}

export const letterNotSent: Text = {
  en: 'The email with your code couldn’t be sent. Please try again in a few minutes.',
  'zh-Hans': '验证码邮件发送失败，请几分钟后再试。',
  'zh-Hant': '驗證碼郵件無法寄出，請幾分鐘後再試。',
  ja: '認証コードのメールを送信できませんでした。数分後にもう一度お試しください。',
  ko: '인증 코드 메일을 보내지 못했어요. 몇 분 후에 다시 시도해 주세요.',
}

export const addressRefused: Text = {
  en: 'This address doesn’t take emails. Check it for mistakes.',
  'zh-Hans': '这个邮箱无法接收邮件，请检查地址是否有误。',
  'zh-Hant': '這個信箱無法接收郵件，請檢查地址是否有誤。',
  ja: 'このアドレスにはメールが届きません。入力に誤りがないか確認してください。',
  ko: '이 주소로는 메일을 보낼 수 없어요. 주소가 맞는지 확인해 주세요.',
}

/** The subject of a letter, behind the code. */
export const isYourCode: Text = {
  en: 'is your Velmora code',
  'zh-Hans': '是你的 Velmora 验证码',
  'zh-Hant': '是你的 Velmora 驗證碼',
  ja: 'はVelmoraの認証コードです',
  ko: 'Velmora 인증 코드예요',
}

/**
 * Stands ahead of the code, so each language ends in a way that lets the code follow.
 */
export const enterCode: Text = {
  en: 'Enter this code in Velmora to sign in:',
  'zh-Hans': '在 Velmora 中输入这个验证码即可登录：',
  'zh-Hant': '在 Velmora 中輸入這個驗證碼即可登入：',
  ja: 'Velmoraで次の認証コードを入力すると、ログインできます。',
  ko: 'Velmora에 아래 인증 코드를 입력하면 로그인할 수 있어요.',
}

/**
 * Ten minutes and the single use are promises in plain words, tied to no constant here. Whoever
 * changes how long a code lasts has to change all five.
 */
export const codeLasts: Text = {
  en: 'It works once, within ten minutes. If you didn’t ask for it, ignore this email: nobody can sign in without the code.',
  'zh-Hans':
    '验证码 10 分钟内有效，只能使用一次。如果不是你本人操作，请忽略这封邮件：没有验证码，谁都无法登录。',
  'zh-Hant':
    '驗證碼 10 分鐘內有效，只能使用一次。如果不是你本人操作，請忽略這封郵件：沒有驗證碼，誰都無法登入。',
  ja: '認証コードは10分間有効で、1回だけ使えます。心当たりがない場合は、このメールを無視してください。コードがなければ、誰もログインできません。',
  ko: '10분 안에 한 번만 쓸 수 있어요. 요청한 적이 없다면 이 메일을 무시하세요. 코드가 없으면 아무도 로그인할 수 없어요.',
}

/**
 * One answer for both cases, so the reader isn't told which it was, and the advice has to fit
 * either.
 */
export const wrongCode: Text = {
  en: 'This code is wrong or has expired. Use the one in your newest email, or get another.',
  'zh-Hans': '验证码错误或已过期。请使用最新邮件中的验证码，或重新获取。',
  'zh-Hant': '驗證碼錯誤或已過期。請使用最新郵件中的驗證碼，或重新取得。',
  ja: '認証コードが正しくないか、有効期限が切れています。最新のメールのコードを入力するか、もう一度コードを受け取ってください。',
  ko: '인증 코드가 틀렸거나 만료됐어요. 가장 최근에 받은 메일의 코드를 입력하거나 새 코드를 받아 주세요.',
}

export const refusedIdentity: Text = {
  en: 'This sign-in could not be confirmed. Please try again.',
  'zh-Hans': '无法确认此次登录，请重试。',
  'zh-Hant': '無法確認此次登入，請重試。',
  ja: 'ログインを確認できませんでした。もう一度お試しください。',
  ko: '로그인을 확인할 수 없어요. 다시 시도해 주세요.',
}

/**
 * validateWebJumpToken answers with this both for a token that it doesn't find and for one whose
 * account is gone.
 */
export const refusedLink: Text = {
  en: 'This sign-in link has been used or has expired.',
  'zh-Hans': '该登录链接已使用或已过期。',
  'zh-Hant': '此登入連結已使用或已過期。',
  ja: 'このログインリンクは使用済みか、有効期限が切れています。',
  ko: '이미 사용했거나 만료된 로그인 링크예요.',
}

/**
 * The 40 is written out, while the length that is checked is longestName: the two have to change
 * together.
 */
export const longName: Text = {
  en: 'This name is too long. 40 characters fit.',
  'zh-Hans': '名字太长了，最多 40 个字。',
  'zh-Hant': '名字太長了，最多 40 個字。',
  ja: '名前が長すぎます。40文字まで入力できます。',
  ko: '이름이 너무 길어요. 40자까지 쓸 수 있어요.',
}

/**
 * As with longName, the 500 has to agree with longestBio, which is what the field check uses.
 */
export const longBio: Text = {
  en: 'This bio is too long. 500 characters fit.',
  'zh-Hans': '简介太长了，最多 500 个字。',
  'zh-Hant': '簡介太長了，最多 500 個字。',
  ja: '自己紹介が長すぎます。500文字まで入力できます。',
  ko: '소개가 너무 길어요. 500자까지 쓸 수 있어요.',
}

/** Why an account is suspended, within the app's sentence, where nobody wrote a reason. */
export const againstRules: Text = {
  en: 'breaking our rules',
  'zh-Hans': '违反平台规则',
  'zh-Hant': '違反平台規則',
  ja: 'ルール違反',
  ko: '이용 규칙 위반',
}
