import type en from './en'

export default {
  'create.saveDraftSuccess': '下書きを保存しました',
  'create.saveDraftFailed': '保存できませんでした',
  'create.loadDraftConfirm': '保存された下書きがあります。復元しますか？',
  'create.loadDraftSuccess': '下書きを復元しました',
} satisfies Record<keyof typeof en, string>
