import type en from './en'

export default {
  'mod.author.media.help': '使用你自己圖庫裡的圖片。頭像為 1:1，背景為 2:1。',
  'mod.author.media.ownPictures': '圖庫',
  'mod.author.media.loadError': '圖庫載入失敗。',
  'mod.author.media.noLibraryImage': '你的圖庫還是空的。',
} satisfies Partial<Record<keyof typeof en, string>>
