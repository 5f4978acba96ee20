/*
 * Labels a slot with its save's name, or its number when that is missing or empty.
 */
import { t } from '@/i18n'
import type { Slot } from './slots'

export const nameOfSlot = ({ slot, save }: Slot) =>
  save?.saveName || t('galgame.player.panel.slotLabel', { n: slot })
