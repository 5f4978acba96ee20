/*
 * Words for the gift that welcomes an account back: its title, message and reward labels, and the
 * refusal when it can't be claimed.
 */
import type { Text } from '../../frame/language'

export const offerTexts = {
  title: {
    en: 'Welcome back',
    'zh-Hans': '欢迎回来',
    'zh-Hant': '歡迎回來',
    ja: 'おかえりなさい',
    ko: '다시 만나 반가워요',
  },
  body: {
    en: 'Your characters kept your seat warm. This is from all of them.',
    'zh-Hans': '角色们一直给你留着位置。这是他们的一点心意。',
    'zh-Hant': '角色們一直幫你留著位置。這是他們的一點心意。',
    ja: 'キャラクターたちが席を空けて待っていました。みんなからの贈り物です。',
    ko: '캐릭터들이 자리를 비워 두고 기다렸어요. 모두가 준비한 선물이에요.',
  },
  points: { en: 'Credits', 'zh-Hans': '积分', 'zh-Hant': '積分', ja: 'ポイント', ko: '크레딧' },
  member: {
    en: 'Trial membership',
    'zh-Hans': '会员体验',
    'zh-Hant': '會員體驗',
    ja: 'メンバーシップ体験',
    ko: '멤버십 체험',
  },
} satisfies Record<string, Text>

/**
 * One answer for an unknown offer, somebody else's and one already claimed, so it doesn't tell
 * which of them it was.
 */
export const noOffer: Text = {
  en: 'This offer is no longer there.',
  'zh-Hans': '这份礼物已经失效。',
  'zh-Hant': '這份禮物已經失效。',
  ja: 'この特典は終了しました。',
  ko: '이미 끝난 혜택이에요.',
}
