import type { ScoreBucket, ScoreStatistics } from '@/shop/ledger/client'
import type { Change } from './ledger'

const hour = 3600_000
const day = 24 * hour

/** A span of time as a reader somewhere asks for it. */
export interface Span {
  from: number
  until: number
  isHourly: boolean
  /** Minutes from the reader's time to UTC. */
  timezoneOffset: number
}

interface Asked {
  period: 'last24Hours' | 'last3Days' | 'last7Days' | 'custom'
  timezoneOffset: number
  startTime?: number
  endTime?: number
}

const lengths = { last24Hours: day, last3Days: 3 * day, last7Days: 7 * day, custom: 31 * day }

export function spanOf({ period, timezoneOffset, startTime, endTime }: Asked, now: number): Span {
  const until = (period === 'custom' ? endTime : undefined) ?? now
  const from = (period === 'custom' ? startTime : undefined) ?? until - lengths[period]
  return { from, until, isHourly: period === 'last24Hours', timezoneOffset }
}

export const within =
  ({ from, until }: Span) =>
  ({ time }: Change) =>
    time >= from && time <= until

/** Sums of a span's entries, also for the hours and days in which nothing happened. */
export function statisticsOf(entries: Change[], span: Span): ScoreStatistics {
  const income = entries.filter(({ points }) => points > 0)
  const expense = entries.filter(({ points }) => points < 0)
  const buckets = new Map<string, ScoreBucket>()
  const step = span.isHourly ? hour : day
  const bucketAt = (time: number) => {
    const date = dateIn(span, time)
    const bucket = buckets.get(date) ?? { date, income: 0, expense: 0 }
    buckets.set(date, bucket)
    return bucket
  }
  for (let time = span.from; time < span.until; time += step) bucketAt(time)
  bucketAt(span.until)
  for (const { time, points } of income) bucketAt(time).income += points
  for (const { time, points } of expense) bucketAt(time).expense -= points
  return {
    totalIncome: sum(income),
    totalExpense: -sum(expense),
    incomeCount: income.length,
    expenseCount: expense.length,
    dailyData: [...buckets.values()],
    isHourly: span.isHourly,
  }
}

const sum = (entries: Change[]) => entries.reduce((total, { points }) => total + points, 0)

/** "2024-03-07 09" or "2024-03-07" on the reader's clock. */
const dateIn = ({ timezoneOffset, isHourly }: Span, time: number) =>
  new Date(time - timezoneOffset * 60_000)
    .toISOString()
    .replace('T', ' ')
    .slice(0, isHourly ? 13 : 10)
