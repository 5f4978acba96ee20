/*
 * Holds one Traditional Chinese label, for an automatic save meant for error recovery; Partial
 * makes the remaining keys optional.
 */
import type en from './en'

export default {
  'galgame.player.save.autoSaveError': '自動儲存（錯誤恢復）',
} satisfies Partial<Record<keyof typeof en, string>>
