/*
 * Gives the Japanese texts for check-in, trial and returning-user rewards, with the full set of
 * English keys enforced at compile time.
 */
import type en from './en'

/**
 * winback.days has one form, because the Japanese counter doesn't change with the number: 1日, 3日.
 * The limit of 60 in trial.feature_credits is plain text here too.
 */
export default {
  'checkin.remind.title': '今日はまだチェックインしていません',
  'checkin.remind.subtitleNew': '毎日チェックインして、うれしいごほうびを！',
  'checkin.remind.cta': '宝箱を開ける',
  'checkin.remind.later': 'あとで',
  'trial.welcome_title': 'ウェルカムギフト',
  'trial.time_remaining': '無料体験の残り時間',
  'trial.feature_unlimited': '全キャラとチャットし放題',
  'trial.feature_ai_models': 'ほとんどのモデルが無料',
  'trial.feature_credits': '60ポイント未満のチャットは無料',
  'trial.start_chatting': 'チャットを始める',
  'trial.upgrade_now': 'アップグレードして無制限に使う',
  'winback.claimNow': '今すぐ受け取る',
  'winback.rewardGranted': '受け取りました：{what}',
  'winback.claimFailed': '受け取れませんでした',
  'winback.networkError': '接続できませんでした',
  'winback.days': '{n}日',
} satisfies Record<keyof typeof en, string>
