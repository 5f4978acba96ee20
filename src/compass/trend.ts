import type { Label } from './labels'

/** The drawing's own units. */
export const chart = { width: 300, height: 120, margin: 20 }

/** A point for each week, the highest total at the top. One week alone draws nothing. */
export function chartPoints(totals: readonly number[]) {
  if (totals.length < 2) return []
  const lowest = Math.min(...totals)
  const range = Math.max(...totals) - lowest || 1
  const { width, height, margin } = chart
  return totals.map((total, index) => ({
    x: margin + (index / (totals.length - 1)) * (width - 2 * margin),
    y: margin + (1 - (total - lowest) / range) * (height - 2 * margin),
  }))
}

const mean = (numbers: readonly number[]) =>
  numbers.reduce((sum, number) => sum + number, 0) / numbers.length

/** The later half against the earlier one. */
export function recentTrend(totals: readonly number[]): Label {
  const counted = totals.filter((total) => total > 0)
  if (totals.length < 3 || counted.length < 4) return { text: '-', tone: 'plain' }
  const half = Math.floor(counted.length / 2)
  const earlier = mean(counted.slice(0, half))
  const recent = mean(counted.slice(half))
  const change = Math.round(((recent - earlier) / earlier) * 100)
  const arrow = change > 0 ? '↑' : change < 0 ? '↓' : ''
  const tone = recent > earlier ? 'good' : recent < earlier ? 'bad' : 'plain'
  return { text: `${arrow}${Math.abs(change)}%`, tone }
}
