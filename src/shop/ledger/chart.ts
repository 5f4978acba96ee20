import type { ScoreBucket } from './client'

const tallest = 50
const lowest = 2

/** "3/7", as short as a label has to be. */
const dayOf = (date: string) => {
  const [, month, day] = date.split(/[- ]/)
  return `${Number(month)}/${Number(day)}`
}

/** Two bars for each hour or day, in px. */
export function barsOf(buckets: readonly ScoreBucket[]) {
  const most = Math.max(1, ...buckets.flatMap(({ income, expense }) => [income, expense]))
  const height = (points: number) => Math.max(lowest, (points / most) * tallest)
  return buckets.map(({ date, income, expense }) => {
    const [, hour] = date.split(' ')
    return {
      date,
      income,
      expense,
      heights: [height(income), height(expense)],
      labels: hour ? [`${hour}:00`, dayOf(date)] : [dayOf(date)],
    }
  })
}
