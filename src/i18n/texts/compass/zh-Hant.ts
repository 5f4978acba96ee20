/*
 * Traditional Chinese counting word for messages, shown as a unit.
 */
import type en from './en'

export default {
  'mine.analytics.msgUnit': '則',
} satisfies Partial<Record<keyof typeof en, string>>
