/*
 * Gives the Korean texts for check-in, trial and returning-user rewards; leaving out a key that
 * English has is a type error.
 */
import type en from './en'

/**
 * One form is enough for winback.days, since 일 stays the same after 1 or 3. The 60 in
 * trial.feature_credits is fixed text and must be kept in step with the other languages.
 */
export default {
  'checkin.remind.title': '오늘 아직 출석하지 않았어요',
  'checkin.remind.subtitleNew': '매일 출석하고 깜짝 보상을 받으세요!',
  'checkin.remind.cta': '상자 열기',
  'checkin.remind.later': '나중에',
  'trial.welcome_title': '가입 축하 선물',
  'trial.time_remaining': '남은 무료 체험 시간',
  'trial.feature_unlimited': '어떤 캐릭터와도 메시지 무제한',
  'trial.feature_ai_models': '대부분의 모델 무료 이용',
  'trial.feature_credits': '60 크레딧 미만의 채팅은 무료',
  'trial.start_chatting': '채팅 시작하기',
  'trial.upgrade_now': '업그레이드하고 무제한으로 쓰기',
  'winback.claimNow': '지금 받기',
  'winback.rewardGranted': '보상을 받았어요: {what}',
  'winback.claimFailed': '받지 못했어요',
  'winback.networkError': '연결하지 못했어요',
  'winback.days': '{n}일',
} satisfies Record<keyof typeof en, string>
