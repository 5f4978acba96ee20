/*
 * Japanese texts for inviting friends and redeeming a code, with the same keys as the English
 * object.
 */
import type en from './en'

/**
 * Step three ties the rewards to the use of the code, not to opening the link; keep that condition
 * when rewording.
 */
export default {
  'mine.yqyl.inviteRewards': '友だちを招待してごほうびをもらおう',
  'mine.yqyl.defaultDesc': '友だちを招待すると、お互いにごほうびがもらえます！',
  'mine.yqyl.howItWorks': '参加のしかた',
  'mine.yqyl.step1': 'リンクを友だちに送る',
  'mine.yqyl.step2': '友だちがリンクを開いてログインする',
  'mine.yqyl.step3': '友だちが招待コードを使うと、お互いにごほうびがもらえます',
  'mine.yqyl.inviteCodeRedemption': '招待コードを使う',
  'mine.yqyl.inviteFriends': '友だちを招待',
  'mine.yqyl.enterInviteCode': '招待コードを入力',
  'mine.yqyl.enterInviteCodeTip': '招待コードを入力してください',
  'mine.yqyl.confirm': 'OK',
  'mine.yqyl.copyShare': 'コピーして共有',
  'mine.yqyl.copy': 'コピー',
  'mine.yqyl.redemptionSuccess': '招待コードを使いました',
} satisfies Record<keyof typeof en, string>
