/*
 * Gives the Japanese card texts, checked for the same keys as English.
 */
import type en from './en'

/**
 * The number stands in the middle of each count, between the noun and its counter: プレイ 3回. Rating
 * codes are kept as in English.
 */
export default {
  'create.cardStats.plays': 'プレイ {n}回',
  'createMain.chats': '会話 {n}回',
  'mine.fansCount': 'フォロワー {n}人',
  'square.homeBadge': 'ホーム',
  'square.recommended': '注目',
  'square.needsImprovement': '要改善',
  'galgame.card.galgameBadge': 'ノベルゲーム',
  'galgame.player.profile.confirm': 'ゲームを始める',
  'galgame.ratingBadge.G': 'G',
  'galgame.ratingBadge.PG': 'PG',
  'galgame.ratingBadge.PG12': 'PG12',
  'galgame.ratingBadge.PG15': 'PG15',
  'galgame.ratingBadge.R18': 'R18',
} satisfies Record<keyof typeof en, string>
