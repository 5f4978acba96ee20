/*
 * Traditional Chinese tab label; {n} stays a slot for the number.
 */
import type en from './en'

export default {
  'themeV3.html.tab': '分頁 {n}',
} satisfies Partial<Record<keyof typeof en, string>>
