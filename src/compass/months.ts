import { t, type TextKey } from '@/i18n'

export interface Month {
  year: number
  /** 1 to 12 */
  month: number
}

export interface MonthRange {
  start: Month
  end: Month
}

const dataStart: Month = { year: 2025, month: 12 }
const longest = 6

const indexOf = ({ year, month }: Month) => 12 * year + month

export const thisMonth = (): Month => {
  const now = new Date()
  return { year: now.getFullYear(), month: now.getMonth() + 1 }
}

export function lastMonth(): Month {
  const { year, month } = thisMonth()
  return month === 1 ? { year: year - 1, month: 12 } : { year, month: month - 1 }
}

/** What is wrong with a range, if anything is. Only the first fault is told. */
export function rangeFault({ start, end }: MonthRange): TextKey | undefined {
  const [first, last] = [indexOf(start), indexOf(end)]
  if (first > last) return 'mine.analytics.startAfterEnd'
  if (last > indexOf(thisMonth())) return 'mine.analytics.futureMonth'
  if (first < indexOf(dataStart)) return 'mine.analytics.beforeDataStart'
  return last - first + 1 > longest ? 'mine.analytics.rangeExceeded' : undefined
}

/** 2026-03, as the service reads it. */
export const monthCode = ({ year, month }: Month) => `${year}-${String(month).padStart(2, '0')}`

/** 3~5 in one year, else 2025/11~2026/2; some languages name the units. */
export function rangeLabel({ start, end }: MonthRange): string {
  const write = ({ year, month }: Month) =>
    (start.year === end.year ? '' : year + t('mine.analytics.yearUnit')) +
    month +
    t('mine.analytics.monthUnit')
  return `${write(start)}~${write(end)}`
}
