/*
 * Gives the Simplified Chinese texts for check-in, trial and returning-user rewards, matched key
 * for key with English by the type check.
 */
import type en from './en'

/**
 * winback.days needs no plural form, as 天 doesn't vary. {what} in rewardGranted must keep its
 * name, because only keys are compared.
 */
export default {
  'checkin.remind.title': '今天还没签到',
  'checkin.remind.subtitleNew': '每日签到，惊喜不断！',
  'checkin.remind.cta': '打开宝箱',
  'checkin.remind.later': '以后再说',
  'trial.welcome_title': '新人礼物',
  'trial.time_remaining': '免费体验剩余时间',
  'trial.feature_unlimited': '和任何角色畅聊不限次数',
  'trial.feature_ai_models': '免费使用大多数模型',
  'trial.feature_credits': '60 积分以内的聊天免费',
  'trial.start_chatting': '开始聊天',
  'trial.upgrade_now': '升级会员，畅聊不限次数',
  'winback.claimNow': '立即领取',
  'winback.rewardGranted': '奖励已到账：{what}',
  'winback.claimFailed': '领取失败',
  'winback.networkError': '网络错误',
  'winback.days': '{n} 天',
} satisfies Record<keyof typeof en, string>
