import { locale } from '@/i18n'

const day = { year: 'numeric', month: 'numeric', day: 'numeric' } as const

/** A time, by default its day, as readers of the language write it. What is no date stays as it came. */
export function localDate(time?: string | null, parts: Intl.DateTimeFormatOptions = day): string {
  if (!time) return ''
  const date = new Date(time)
  return Number.isNaN(date.getTime()) ? time : date.toLocaleString(locale.value, parts)
}
