/*
 * Words for the invite page and for each reason to refuse a code. The amounts come from the
 * constants that the reward itself uses, so text and gift change together. The redeem endpoint
 * picks the refusal.
 */
import type { LocaleCode } from '@/i18n'
import type { Text } from '../../frame/language'
import { isOnTheHouse } from '../../frame/account'
import { inviteDays, inviteReward } from './reward'

/**
 * Grouped the English way for all languages: 500 stays 500, while 1000 would read 1,000.
 */
const points = inviteReward.toLocaleString('en-US')

const rules: Text = {
  en: `Invite a friend, and you both get ${points} credits.`,
  'zh-Hans': `邀请好友，双方各得 ${points} 积分。`,
  'zh-Hant': `邀請好友，雙方各得 ${points} 積分。`,
  ja: `友だちを招待すると、お互いに${points}ポイントもらえます。`,
  ko: `친구를 초대하면 두 사람 모두 ${points} 크레딧을 받아요.`,
}

/**
 * Appended directly to the rules, hence the leading space in English and Korean. It speaks to the
 * inviter only: the invited friend gets days of unlimited chat instead.
 */
const membership: Text = {
  en: ` You are also a member for ${inviteDays} days.`,
  'zh-Hans': `你还可获得 ${inviteDays} 天会员。`,
  'zh-Hant': `你還可獲得 ${inviteDays} 天會員。`,
  ja: `あなたは${inviteDays}日間メンバーにもなれます。`,
  ko: ` 초대한 사람은 ${inviteDays}일 동안 멤버십도 이용할 수 있어요.`,
}

/** Nobody is promised some days of what they have for ever. */
export const inviteRules = (language: LocaleCode) =>
  rules[language] + (isOnTheHouse() ? '' : membership[language])

export const unknownInvite: Text = {
  en: 'This invite code doesn’t exist.',
  'zh-Hans': '邀请码不存在。',
  'zh-Hant': '邀請碼不存在。',
  ja: 'この招待コードは存在しません。',
  ko: '없는 초대 코드예요.',
}

export const ownInvite: Text = {
  en: 'You can’t redeem your own invite code.',
  'zh-Hans': '不能兑换自己的邀请码。',
  'zh-Hant': '不能兌換自己的邀請碼。',
  ja: '自分の招待コードは使えません。',
  ko: '내 초대 코드는 사용할 수 없어요.',
}

/**
 * Meant for a code from a different inviter. Sending the same inviter's code again succeeds
 * quietly and never gets here.
 */
export const usedInvite: Text = {
  en: 'You have redeemed an invite code before.',
  'zh-Hans': '你已经兑换过邀请码了。',
  'zh-Hant': '你已經兌換過邀請碼了。',
  ja: '招待コードはすでに使用済みです。',
  ko: '이미 초대 코드를 사용했어요.',
}

export const guestsInvite: Text = {
  en: 'You invited this friend, so you can’t redeem their code.',
  'zh-Hans': '这位好友是你邀请来的，不能再兑换对方的邀请码。',
  'zh-Hant': '這位好友是你邀請來的，不能再兌換對方的邀請碼。',
  ja: 'あなたが招待した友だちの招待コードは使えません。',
  ko: '내가 초대한 친구의 초대 코드는 사용할 수 없어요.',
}

/**
 * Chosen by the account's isReturning mark, before it is checked whether another code was used.
 */
export const forNewcomers: Text = {
  en: 'You have had an account before. Invite codes are for new users.',
  'zh-Hans': '你以前注册过账号，邀请码仅限新用户使用。',
  'zh-Hant': '你以前註冊過帳號，邀請碼只限新加入的使用者。',
  ja: '以前に登録したことがあるため、招待コードは使えません。',
  ko: '초대 코드는 처음 가입한 사람만 사용할 수 있어요.',
}
