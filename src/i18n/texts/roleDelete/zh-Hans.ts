/*
 * Gives the Simplified Chinese texts for confirming a character's deletion by name.
 */
import type en from './en'

export default {
  'roleDelete.confirmTitle': '删除角色',
  'roleDelete.confirmDesc': '“{name}”及其所有数据将被永久删除，无法恢复。',
  'roleDelete.typeNameLabel': '输入角色名称以确认',
  'roleDelete.deleteButton': '删除角色',
  'roleDelete.nameMismatch': '名称不一致',
} satisfies Record<keyof typeof en, string>
