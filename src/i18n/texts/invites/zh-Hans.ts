/*
 * Simplified Chinese texts for inviting friends and redeeming an invite code. The check at the end
 * demands every key of the English texts beside it and rejects keys that English lacks.
 */
import type en from './en'

export default {
  'mine.yqyl.inviteRewards': '邀请好友，赢取奖励',
  'mine.yqyl.defaultDesc': '邀请好友，双方都有奖励！',
  'mine.yqyl.howItWorks': '怎么参加',
  'mine.yqyl.step1': '把链接分享给好友',
  'mine.yqyl.step2': '好友打开链接并登录',
  'mine.yqyl.step3': '好友兑换邀请码后，双方都能获得奖励',
  'mine.yqyl.inviteCodeRedemption': '兑换邀请码',
  'mine.yqyl.inviteFriends': '邀请好友',
  'mine.yqyl.enterInviteCode': '输入邀请码',
  'mine.yqyl.enterInviteCodeTip': '请输入邀请码',
  'mine.yqyl.confirm': '确定',
  'mine.yqyl.copyShare': '复制并分享',
  'mine.yqyl.copy': '复制',
  'mine.yqyl.redemptionSuccess': '兑换成功',
} satisfies Record<keyof typeof en, string>
