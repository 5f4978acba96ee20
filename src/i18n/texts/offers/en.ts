/**
 * Holds the English texts for the daily check-in reminder, the free trial and the rewards for
 * returning users, and registers them as the offers area. The 60-credit limit is written into
 * trial.feature_credits, so changing it means editing every language. winback.days carries
 * singular and plural forms split by a bar.
 */
const texts = {
  'checkin.remind.title': "Haven't checked in today",
  'checkin.remind.subtitleNew': 'Check in daily for surprise rewards!',
  'checkin.remind.cta': 'Open Chest',
  'checkin.remind.later': 'Maybe later',
  'trial.welcome_title': 'Welcome Gift',
  'trial.time_remaining': 'Free trial time remaining',
  'trial.feature_unlimited': 'Unlimited messages with any character',
  'trial.feature_ai_models': 'Free access to most models',
  'trial.feature_credits': 'Free for chats under 60 credits',
  'trial.start_chatting': 'Start Chatting',
  'trial.upgrade_now': 'Upgrade for unlimited access',
  'winback.claimNow': 'Claim now',
  'winback.rewardGranted': 'Reward granted: {what}',
  'winback.claimFailed': 'Claim failed',
  'winback.networkError': 'Network error',
  'winback.days': '{n} day | {n} days',
} as const

export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    /**
     * The literal types come from as const on the table; the translations are checked against the
     * same keys but may hold any string.
     */
    offers: typeof texts
  }
}
