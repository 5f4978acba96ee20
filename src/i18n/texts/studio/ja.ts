/*
 * Japanese texts that several pages of the studio share.
 */
import type en from './en'

/**
 * 外しますか asks about taking the world book off the character, whereas the world in the last two
 * texts is deleted for good.
 */
export default {
  'worldbook.entriesCount': '{n}項目',
  'roleSetting.worldbooks': 'ワールドブック',
  'createMain.uploadImageFailed': '画像をアップロードできませんでした',
  'roleSetting.worldbooksTips':
    'キャラクターにワールドブックを設定すると、会話に関わる人物、場所、ルールなどの背景がチャット中に自動で参照されます。',
  'roleSetting.addWorldbook': 'ワールドブックを追加',
  'roleSetting.removeWorldbookConfirm': 'このワールドブックを外しますか？',
  'worldbook.bind.error': '変更できませんでした',
  'worldPreview.deleteWorldTitle': 'ワールドを削除',
  'worldPreview.deleteWorldContent': 'ワールドを削除すると元に戻せません。削除しますか？',
} satisfies Record<keyof typeof en, string>
