/*
 * Simplified Chinese texts for searching and its counts.
 */
import type en from './en'

/**
 * The measure word stands right after {n} and fits what is counted: 个 for characters, 次 for chats,
 * 人 for followers.
 */
export default {
  'search.placeholder': '搜索角色、世界…',
  'search.SearchHistory': '搜索历史',
  'search.forget': '移除“{text}”',
  'search.guess_search': '猜你想搜',
  'search.moreIdeas': '换一批',
  'search.no_results': '没有找到结果',
  'search.try_other_keywords': '换个关键词试试',
  'search.more_possible_results': '更多可能相关的结果',
  'search.characters_count': '{n}个角色',
  'search.chats_count': '{n}次对话',
  'tagRoles.charactersCount': '{n}个角色',
  'tagRoles.chatsCount': '{n}次对话',
  'tagRoles.followsCount': '{n}人关注',
} satisfies Record<keyof typeof en, string>
