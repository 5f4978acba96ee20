import type { TempScoreBatch } from './client'

const day = 24 * 3600_000

/** Whole days until a time, begun ones included. */
export function tempScoreExpiryDays(value: number | string | null | undefined, now = Date.now()) {
  const left = value ? new Date(value).getTime() - now : 0
  return left > 0 ? Math.ceil(left / day) : 0
}

/** What of the bonus credits is about to go: tonight, or else next. */
export function expiriesOf(batches: readonly TempScoreBatch[], now = new Date()) {
  const midnight = new Date(now).setHours(23, 59, 59, 999)
  const [nearest] = [...batches].sort((one, other) => one.expiresAt - other.expiresAt)
  const date = nearest && new Date(nearest.expiresAt)
  return {
    tonight: batches
      .filter(({ expiresAt }) => expiresAt <= midnight)
      .reduce((sum, { remaining }) => sum + remaining, 0),
    nearest: date && {
      amount: nearest.remaining,
      date: `${date.getMonth() + 1}/${date.getDate()}`,
    },
  }
}
