/*
 * Gives the Simplified Chinese card texts, checked for the same keys as English.
 */
import type en from './en'

/**
 * Unlike Japanese and Korean, the age ratings are written out as Chinese names, so the displayed
 * text can't be compared with codes such as PG12.
 */
export default {
  'create.cardStats.plays': '{n}次游玩',
  'createMain.chats': '{n}次对话',
  'mine.fansCount': '{n}位粉丝',
  'square.homeBadge': '主页',
  'square.recommended': '精选',
  'square.needsImprovement': '待改进',
  'galgame.card.galgameBadge': '视觉小说',
  'galgame.player.profile.confirm': '开始游戏',
  'galgame.ratingBadge.G': '普遍级',
  'galgame.ratingBadge.PG': '保护级',
  'galgame.ratingBadge.PG12': '辅12级',
  'galgame.ratingBadge.PG15': '辅15级',
  'galgame.ratingBadge.R18': '限制级',
} satisfies Record<keyof typeof en, string>
