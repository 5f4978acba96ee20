import { locale, t } from '@/i18n'

const day = 24 * 3600_000

/** How old a picture is; empty when nobody knows. */
export function ageLabel(created: string | number | undefined, now = Date.now()): string {
  // A time that came through an address is text.
  const time = new Date(Number(created) || (created ?? NaN)).getTime()
  if (Number.isNaN(time)) return ''
  const days = Math.floor((now - time) / day)
  if (days < 1) return t('chatDream.today')
  if (days < 30) return t('chatDream.daysAgo', { n: days })
  return new Date(time).toLocaleDateString(locale.value)
}
