/*
 * Korean texts for searching and for the counts beside the results.
 */
import type en from './en'

/**
 * One form serves all numbers, but the counter depends on what is counted: 명 for characters and
 * followers, 회 for chats.
 */
export default {
  'search.placeholder': '캐릭터, 세계관 검색…',
  'search.SearchHistory': '최근 검색어',
  'search.forget': '“{text}” 삭제',
  'search.guess_search': '추천 검색어',
  'search.moreIdeas': '다른 추천 보기',
  'search.no_results': '검색 결과가 없어요',
  'search.try_other_keywords': '다른 검색어로 찾아보세요',
  'search.more_possible_results': '관련 있을 만한 결과',
  'search.characters_count': '캐릭터 {n}명',
  'search.chats_count': '대화 {n}회',
  'tagRoles.charactersCount': '캐릭터 {n}명',
  'tagRoles.chatsCount': '대화 {n}회',
  'tagRoles.followsCount': '팔로워 {n}명',
} satisfies Record<keyof typeof en, string>
