/*
 * A single Traditional Chinese count, written with the measure word 則.
 */
import type en from './en'

export default {
  'sp.memoryCount': '{n} 則',
} satisfies Partial<Record<keyof typeof en, string>>
