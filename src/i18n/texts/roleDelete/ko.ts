/*
 * Gives the Korean texts for deleting a character, including the warning that it can't be undone.
 */
import type en from './en'

export default {
  'roleDelete.confirmTitle': '캐릭터 삭제',
  'roleDelete.confirmDesc': '“{name}” 캐릭터와 모든 데이터가 완전히 삭제돼요. 되돌릴 수 없어요.',
  'roleDelete.typeNameLabel': '확인을 위해 캐릭터 이름을 입력하세요',
  'roleDelete.deleteButton': '캐릭터 삭제',
  'roleDelete.nameMismatch': '이름이 맞지 않아요',
} satisfies Record<keyof typeof en, string>
