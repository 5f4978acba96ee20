/*
 * Simplified Chinese texts for drafts and the unsaved changes dialog, checked against the English
 * keys.
 */
import type en from './en'

/**
 * The two discard buttons differ here, 丢弃 for a draft and 放弃 for unsaved edits, where English uses
 * one word.
 */
export default {
  'create.saveDraftSuccess': '暂存成功',
  'create.saveDraftFailed': '暂存失败',
  'create.loadDraftConfirm': '检测到未提交的草稿数据，是否恢复?',
  'create.olderDraftConfirm':
    '检测到未提交的草稿，但内容在那之后已有更新。要恢复草稿并覆盖新内容吗？',
  'sc.restoreDraftConfirm': '恢复',
  'sc.restoreDraftCancel': '丢弃',
  'create.loadDraftSuccess': '草稿已恢复',
  'create.resetDraftConfirm': '确认重置所有输入并清空暂存数据?',
  'create.resetDraftSuccess': '已重置',
  'notepad.discardTitle': '放弃未保存的修改？',
  'notepad.discardContent': '你写的内容还没有保存。',
  'notepad.keepEditing': '继续编辑',
  'notepad.discardOk': '放弃',
} satisfies Record<keyof typeof en, string>
