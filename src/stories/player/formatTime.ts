/*
 * Turns a time into a short phrase about its age, stepping from minutes to days and then to a
 * plain date.
 */
import { t, tc } from '@/i18n'

const minute = 60_000
const hour = 60 * minute
const day = 24 * hour

/** How long ago something was; after a week its day. */
export function formatTime(time?: number | string, now = Date.now()): string {
  // A missing time becomes an invalid date and ends as empty text. A time in the future gives a
  // negative age and reads as just now.
  const date = new Date(time || NaN)
  const ago = now - date.getTime()
  if (Number.isNaN(ago)) return ''
  if (ago < minute) return t('sp.justNow')
  if (ago < hour) return tc('sp.minutesAgo', Math.floor(ago / minute))
  if (ago < day) return tc('sp.hoursAgo', Math.floor(ago / hour))
  if (ago < 7 * day) return tc('sp.daysAgo', Math.floor(ago / day))
  return `${date.getMonth() + 1}/${date.getDate()}`
}
