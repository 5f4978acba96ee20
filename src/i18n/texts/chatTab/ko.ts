/*
 * Korean texts for the chat tab, with the same keys as the English object. The import is for
 * types, so it is erased and the English wording does not come along.
 */
import type en from './en'

/**
 * The Discover page is called 탐색 in three texts, which should stay alike. The removal question
 * with a save warns that the save goes too; the other says that the removal cannot be undone.
 */
export default {
  'chat.section.newUpdates': '새 소식',
  'chat.section.chat': '✦ 채팅',
  'chat.section.followingEmpty': '✦ 팔로잉 · 아직 없어요',
  'chat.section.pinned': '고정됨',
  'chat.section.today': '오늘',
  'chat.section.yesterday': '어제',
  'chat.section.thisWeek': '이번 주',
  'chat.section.earlier': '이전',
  'chat.empty.title': '첫 대화를 시작해 보세요',
  'chat.empty.subtitle': '탐색에서 마음에 드는 캐릭터를 찾아 말을 걸어 보세요',
  'chat.empty.cta': '탐색 둘러보기 ›',
  'chat.empty.secondary': '✦ 인기 추천 보기 ›',
  'chat.followingEyebrowPlain': '팔로잉 · {n}',
  'chat.banner.newUnread': '새 소식 {n}개 · 눌러서 보기',
  'chat.remove_session_title': '대화 삭제',
  'chat.remove_session_content_with_save':
    '저장된 게임이 있어요. 대화를 삭제하면 함께 지워져요. 삭제할까요?',
  'chat.remove_session_content_no_save': '목록에서 사라지고 되돌릴 수 없어요. 삭제할까요?',
  'chat.remove_session_failed': '삭제하지 못했어요. 잠시 후 다시 시도해 주세요.',
  'follow.empty.title': '아직 팔로우한 캐릭터가 없어요',
  'follow.empty.subtitle': '캐릭터 카드에서 팔로우를 누르면 새 소식이 여기에 나타나요.',
  'follow.empty.cta': '탐색에서 찾기 ›',
  'follow.empty.secondary': '✦ 인기 작가 보기 ›',
  'interaction.empty': '아직 메시지가 없어요',
} satisfies Record<keyof typeof en, string>
