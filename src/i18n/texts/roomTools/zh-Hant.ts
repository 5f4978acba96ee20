/*
 * Traditional Chinese for five texts of the tools around a chat; Partial lets the others be
 * absent.
 */
import type en from './en'

export default {
  'drawer.chatSettingSub': '稱呼 · 聲音 · 提示詞 · 進階',
  'chat.gallery': '圖庫',
  'chat.ratioPortrait': '直式',
  'chat.ratioSquare': '方形',
  'chat.ratioLandscape': '橫式',
} satisfies Partial<Record<keyof typeof en, string>>
