/*
 * Gives the Simplified Chinese texts for a character's public page, with every English key
 * required.
 */
import type en from './en'

/**
 * chat and chats share one word here, but both keys must stay to satisfy the type.
 */
export default {
  'character.retry': '重试',
  'character.home': '首页',
  'character.chat': '聊天',
  'character.chats': '聊天',
  'character.likes': '喜欢',
  'character.about': '简介',
  'character.showMore': '展开',
  'character.showLess': '收起',
  'character.openingMessage': '开场白',
  'character.startChatting': '开始聊天',
  'character.byAuthor': '作者：{name}',
  'character.notFound': '找不到该角色',
  'character.loadFailed': '角色加载失败，请重试。',
} satisfies Record<keyof typeof en, string>
