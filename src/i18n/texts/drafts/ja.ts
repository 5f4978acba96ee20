/*
 * Japanese texts for drafts and the unsaved changes dialog, with the same keys as the English
 * object.
 */
import type en from './en'

/**
 * Like the English, the older draft question must say that restoring overwrites newer text, since
 * the user decides on that warning.
 */
export default {
  'create.saveDraftSuccess': '下書きを保存しました',
  'create.saveDraftFailed': '保存できませんでした',
  'create.loadDraftConfirm': '保存された下書きがあります。復元しますか？',
  'create.olderDraftConfirm':
    '保存された下書きがありますが、そのあとに内容が更新されています。下書きを復元して上書きしますか？',
  'sc.restoreDraftConfirm': '復元',
  'sc.restoreDraftCancel': '破棄',
  'create.loadDraftSuccess': '下書きを復元しました',
  'create.resetDraftConfirm': '入力内容をすべて消して、下書きも削除しますか？',
  'create.resetDraftSuccess': 'リセットしました',
  'notepad.discardTitle': '保存していない変更を破棄しますか？',
  'notepad.discardContent': '入力した内容はまだ保存されていません。',
  'notepad.keepEditing': '編集を続ける',
  'notepad.discardOk': '破棄',
} satisfies Record<keyof typeof en, string>
