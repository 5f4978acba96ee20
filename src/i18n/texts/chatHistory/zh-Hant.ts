/*
 * Traditional Chinese selection count, with one form for any number.
 */
import type en from './en'

export default {
  'historySelect.selected': '已選 {n} 則',
} satisfies Partial<Record<keyof typeof en, string>>
