import { monthOf } from '../../frame/month'

/** A month of the league: "202601". */
export const periodOf = monthOf

const monthsKept = 5

export const pastPeriods = (now = new Date()) =>
  Array.from({ length: monthsKept }, (_, index) =>
    periodOf(new Date(now.getFullYear(), now.getMonth() - 1 - index, 1)),
  )

/** The months that are over, from the one of this time on. */
export function periodsSince(first: Date, now = new Date()): string[] {
  const periods: string[] = []
  const month = new Date(first.getFullYear(), first.getMonth(), 1)
  for (; periodOf(month) < periodOf(now); month.setMonth(month.getMonth() + 1))
    periods.push(periodOf(month))
  return periods
}

/** Its first moment and its last second, which phones of every zone read alike. */
export function boundsOf(now = new Date()) {
  const [year, month] = [now.getFullYear(), now.getMonth()]
  const text = (date: Date) => date.toISOString().replace('T', ' ').replace('.000Z', ' UTC')
  return {
    startTime: text(new Date(year, month, 1)),
    endTime: text(new Date(year, month + 1, 1, 0, 0, -1)),
  }
}
