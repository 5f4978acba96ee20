import { locale } from '@/i18n'

/** Day and time as the user's language writes them. What is no date stays as it came. */
export function sentAt(time: string | undefined): string {
  if (!time) return ''
  const date = new Date(time)
  if (Number.isNaN(date.getTime())) return time
  return date.toLocaleString(locale.value, { dateStyle: 'medium', timeStyle: 'short' })
}
