/*
 * Japanese texts for searching and for the counts of characters, chats and followers.
 */
import type en from './en'

/**
 * Counts need no bar here, as the noun does not change with the number: キャラクター 1人, キャラクター 5人.
 */
export default {
  'search.placeholder': 'キャラクターやワールドを検索…',
  'search.SearchHistory': '検索履歴',
  'search.forget': '「{text}」を削除',
  'search.guess_search': 'こんな検索はいかが',
  'search.moreIdeas': 'ほかの候補',
  'search.no_results': '見つかりませんでした',
  'search.try_other_keywords': '別のキーワードをお試しください',
  'search.more_possible_results': '関連しそうな結果',
  'search.characters_count': 'キャラクター {n}人',
  'search.chats_count': '会話 {n}回',
  'tagRoles.charactersCount': 'キャラクター {n}人',
  'tagRoles.chatsCount': '会話 {n}回',
  'tagRoles.followsCount': 'フォロワー {n}人',
} satisfies Record<keyof typeof en, string>
