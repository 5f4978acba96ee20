/*
 * Traditional Chinese label for the tab with the user's gallery.
 */
import type en from './en'

export default {
  'chatDream.tabMine': '圖庫',
} satisfies Partial<Record<keyof typeof en, string>>
