/*
 * Holds one Traditional Chinese button label; the Partial type lets the other keys be omitted.
 */
import type en from './en'

export default {
  'roleDetail.openGallery': '開啟圖庫',
} satisfies Partial<Record<keyof typeof en, string>>
