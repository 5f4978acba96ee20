/*
 * Korean texts shared by several pages of the studio.
 */
import type en from './en'

/**
 * A world book is 월드북 and a world is 세계관; keep them apart, as both can be removed from these
 * pages.
 */
export default {
  'worldbook.entriesCount': '항목 {n}개',
  'roleSetting.worldbooks': '월드북',
  'createMain.uploadImageFailed': '이미지를 올리지 못했어요',
  'roleSetting.worldbooksTips':
    '캐릭터에 월드북을 연결하면 채팅 중에 관련된 인물, 장소, 규칙 같은 배경 지식을 자동으로 불러와요.',
  'roleSetting.addWorldbook': '월드북 추가',
  'roleSetting.removeWorldbookConfirm': '이 월드북을 뺄까요?',
  'worldbook.bind.error': '바꾸지 못했어요',
  'worldPreview.deleteWorldTitle': '세계관 삭제',
  'worldPreview.deleteWorldContent': '세계관을 삭제하면 되돌릴 수 없어요. 삭제할까요?',
} satisfies Record<keyof typeof en, string>
