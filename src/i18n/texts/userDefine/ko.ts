/*
 * Korean labels for the user's chat settings, and the notice for settings that are not there yet.
 */
import type en from './en'

/**
 * The lengths are adverbs, 짧게 and 길게, while the moral levels are nouns, 낮음 and 높음; a new level
 * should follow the form of its own scale.
 */
export default {
  'userDefine.normalModel': '일반 모델',
  'userDefine.claude3': 'Kiro Claude Sonnet 4.5',
  'userDefine.velmoraFree': 'VelmoraFree',
  'userDefine.notLoaded': '설정을 아직 불러오지 못했어요. 잠시 후 다시 시도해 주세요.',
  'userDefine.male': '남성',
  'userDefine.female': '여성',
  'userDefine.other': '기타',
  'userDefine.chatStyle': '채팅 스타일',
  'userDefine.immersiveStyle': '몰입 스타일',
  'userDefine.replyShort': '짧게',
  'userDefine.replyMedium': '보통',
  'userDefine.replyLong': '길게',
  'userDefine.moralLow': '낮음',
  'userDefine.moralMedium': '보통',
  'userDefine.moralHigh': '높음',
  'userDefine.sandboxLight': '가볍게',
  'userDefine.sandboxStandard': '표준',
  'userDefine.sandboxImmersive': '몰입',
  'userDefine.sandboxDeep': '깊게',
} satisfies Record<keyof typeof en, string>
