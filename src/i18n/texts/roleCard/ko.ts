/*
 * Gives the Korean card texts, checked for the same keys as English.
 */
import type en from './en'

/**
 * Counts use one form with a counter after the number, as in 플레이 3회, so no bar is needed. Rating
 * codes stay untranslated.
 */
export default {
  'create.cardStats.plays': '플레이 {n}회',
  'createMain.chats': '대화 {n}회',
  'mine.fansCount': '팔로워 {n}명',
  'square.homeBadge': '홈',
  'square.recommended': '추천',
  'square.needsImprovement': '개선 필요',
  'galgame.card.galgameBadge': '비주얼 노벨',
  'galgame.player.profile.confirm': '게임 시작',
  'galgame.ratingBadge.G': 'G',
  'galgame.ratingBadge.PG': 'PG',
  'galgame.ratingBadge.PG12': 'PG12',
  'galgame.ratingBadge.PG15': 'PG15',
  'galgame.ratingBadge.R18': 'R18',
} satisfies Record<keyof typeof en, string>
