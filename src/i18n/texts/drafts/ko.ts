/*
 * Korean texts for drafts and the unsaved changes dialog, checked against the English keys when
 * compiled.
 */
import type en from './en'

/**
 * Restoring is worded as loading (불러오기) in the question, the button and the success message, so
 * change them together.
 */
export default {
  'create.saveDraftSuccess': '임시 저장했어요',
  'create.saveDraftFailed': '저장하지 못했어요',
  'create.loadDraftConfirm': '임시 저장한 내용이 있어요. 불러올까요?',
  'create.olderDraftConfirm':
    '임시 저장한 내용이 있지만, 그 뒤에 글이 바뀌었어요. 새 글 대신 임시 저장한 내용을 불러올까요?',
  'sc.restoreDraftConfirm': '불러오기',
  'sc.restoreDraftCancel': '버리기',
  'create.loadDraftSuccess': '임시 저장한 내용을 불러왔어요',
  'create.resetDraftConfirm': '입력한 내용을 모두 지우고 임시 저장한 내용도 삭제할까요?',
  'create.resetDraftSuccess': '초기화했어요',
  'notepad.discardTitle': '저장하지 않은 변경 사항을 버릴까요?',
  'notepad.discardContent': '입력한 내용이 아직 저장되지 않았어요.',
  'notepad.keepEditing': '계속 편집',
  'notepad.discardOk': '버리기',
} satisfies Record<keyof typeof en, string>
