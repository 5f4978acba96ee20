/*
 * Gives the Korean texts for a character's public page, checked for the same keys as English.
 */
import type en from './en'

/**
 * chats and likes have a single form without a bar, since these nouns don't change with the count.
 */
export default {
  'character.retry': '다시 시도',
  'character.home': '홈',
  'character.chat': '채팅',
  'character.chats': '대화',
  'character.likes': '좋아요',
  'character.about': '소개',
  'character.showMore': '더 보기',
  'character.showLess': '접기',
  'character.openingMessage': '첫마디',
  'character.startChatting': '채팅 시작하기',
  'character.byAuthor': '작가 {name}',
  'character.notFound': '캐릭터를 찾을 수 없어요',
  'character.loadFailed': '캐릭터를 불러오지 못했어요. 다시 시도해 주세요.',
} satisfies Record<keyof typeof en, string>
