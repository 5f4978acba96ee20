/*
 * Puts a batch of credits into words: its source, its end, and the time left until then.
 */
import { hasText, t } from '@/i18n'
import { formatDate } from '@/ui/format/dates'

const hour = 3600_000

/**
 * A source without a text of its own is shown as it came, such as "gift".
 */
export function sourceName(source: string): string {
  const key = `mine.numRecord.source.${source}` as const
  return hasText(key) ? t(key) : source
}

/** "3/7 09:05" */
export function expiryOf(time: number): string {
  const date = new Date(time)
  return `${date.getMonth() + 1}/${date.getDate()} ${formatDate(date).slice(11, 16)}`
}

/**
 * Also true once the time has passed, since the difference is then negative.
 */
export const isUrgent = (time: number, now = Date.now()) => time - now < 24 * hour

/** "7h", then "2d 2h". */
export function countdownTo(time: number, now = Date.now()): string {
  // Begun hours don't count: 30 minutes give "0h", and 50 hours give 2 days and a rest of 2.
  const hours = Math.floor((time - now) / hour)
  if (time <= now) return t('mine.numRecord.expired')
  return hours < 24 ? `${hours}h` : `${Math.floor(hours / 24)}d ${hours % 24}h`
}
