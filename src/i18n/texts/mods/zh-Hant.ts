/*
 * Holds a single Traditional Chinese text; Partial lets the other English keys be absent while
 * still rejecting unknown ones.
 */
import type en from './en'

export default {
  'mod.upgrade.repreviewed': '模組剛有變動，請確認新的影響後再套用。',
} satisfies Partial<Record<keyof typeof en, string>>
