/*
 * Gives an offer's rewards an icon and a short amount; unknown types get the gift.
 */
import { tc } from '@/i18n'
import type { Reward } from './client'

const icons = new Map([
  ['score', '💎'],
  ['tryMember', '👑'],
  ['noLimit', '💬'],
])

export const iconOf = ({ type }: Reward) => icons.get(type) ?? '🎁'

/**
 * An amount goes before days; with neither, the text is empty.
 */
export function amountOf({ amount = 0, days = 0 }: Reward): string {
  if (amount > 0) return `× ${amount}`
  return days > 0 ? tc('winback.days', days) : ''
}
