/*
 * Ties each mod category to its label key in one table, whose line order is also the order of
 * CATEGORIES.
 */
import { t } from '@/i18n'
import type { ModCategory } from '../client/vocabulary'

const labels = {
  status_hud: 'mod.category.statusHud',
  gameplay: 'mod.category.gameplay',
  narrative: 'mod.category.narrative',
  format: 'mod.category.format',
  utility: 'mod.category.utility',
} as const satisfies Record<ModCategory, string>

/** In the order in which authors choose. */
export const CATEGORIES = Object.keys(labels) as ModCategory[]

/**
 * A category that the table lacks at run time is shown as utility.
 */
export const categoryLabel = (category: ModCategory) => t(labels[category] ?? labels.utility)
