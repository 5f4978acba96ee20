/*
 * Traditional Chinese wording for the picture library and the background conversion in the MOD
 * editor. Two of the conversion texts promise that the user's edits remain, so the page must keep
 * them.
 */
import type en from './en'

export default {
  'mod.author.media.help': '使用你自己圖庫裡的圖片。頭像為 1:1，背景為 2:1。',
  'mod.author.media.ownPictures': '圖庫',
  'mod.author.media.loadError': '圖庫載入失敗。',
  'mod.author.media.noLibraryImage': '你的圖庫還是空的。',
  'mod.author.permanentize.body':
    '可在背景轉換，讓每位使用者永久保留使用權。你的修改會留在本頁，不會自動提交。',
  'mod.author.permanentize.start': '背景轉換',
  'mod.author.permanentize.started': '背景轉換已開始，請稍候再儲存。',
  'mod.author.permanentize.startError': '背景轉換未能啟動。你的修改還在，請重試。',
} satisfies Partial<Record<keyof typeof en, string>>
