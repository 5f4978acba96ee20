/*
 * Gives the Japanese texts for a character's public page, checked for the same keys as English.
 */
import type en from './en'

/**
 * chat and chats are worded differently: チャット for chatting, 会話 for the counted conversations.
 */
export default {
  'character.retry': '再試行',
  'character.home': 'ホーム',
  'character.chat': 'チャット',
  'character.chats': '会話',
  'character.likes': 'いいね',
  'character.about': '紹介',
  'character.showMore': 'もっと見る',
  'character.showLess': '閉じる',
  'character.openingMessage': '最初のひとこと',
  'character.startChatting': 'チャットを始める',
  'character.byAuthor': '作者：{name}',
  'character.notFound': 'キャラクターが見つかりません',
  'character.loadFailed': 'キャラクターを読み込めませんでした。もう一度お試しください。',
} satisfies Record<keyof typeof en, string>
