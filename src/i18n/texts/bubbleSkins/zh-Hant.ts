/*
 * Traditional Chinese wording for the apply button of the bubble skins.
 */
import type en from './en'

export default {
  'bubbleSkin.apply': '套用',
} satisfies Partial<Record<keyof typeof en, string>>
