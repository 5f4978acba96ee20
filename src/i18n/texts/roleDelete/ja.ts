/*
 * Gives the Japanese texts for deleting a character; {name} must keep its spelling inside the
 * quotation marks.
 */
import type en from './en'

export default {
  'roleDelete.confirmTitle': 'キャラクターを削除',
  'roleDelete.confirmDesc': '「{name}」とすべてのデータが完全に削除されます。元に戻せません。',
  'roleDelete.typeNameLabel': '確認のため、キャラクターの名前を入力してください',
  'roleDelete.deleteButton': 'キャラクターを削除',
  'roleDelete.nameMismatch': '名前が一致しません',
} satisfies Record<keyof typeof en, string>
