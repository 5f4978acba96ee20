import { t } from '@/i18n'

const minute = 60_000
const hour = 60 * minute
const day = 24 * hour

/** How long ago, in a few signs; after a week the date. Empty without a time that can be read. */
export function timeLabel(time: string | number | undefined): string {
  const date = new Date(time || NaN)
  const passed = Date.now() - date.getTime()
  if (Number.isNaN(passed)) return ''
  if (passed < minute) return t('interaction.timeJustNow')
  if (passed < hour) return t('interaction.timeMinutes', { n: Math.floor(passed / minute) })
  if (passed < day) return t('interaction.timeHours', { n: Math.floor(passed / hour) })
  if (passed < 7 * day) return t('interaction.timeDays', { n: Math.floor(passed / day) })
  return `${date.getMonth() + 1}/${date.getDate()}`
}
