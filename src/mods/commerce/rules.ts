import type { CommissionBand } from '../client/authorTier'
import type { Plan } from '../client/marketCard'

/** The highest price of each plan, in points. In the order in which plans are shown. */
export const MOD_PLAN_PRICE_MAX: Record<Plan, number> = {
  day: 200,
  week: 600,
  month: 2000,
  quarter: 3000,
  year: 5000,
  lifetime: 6000,
}

export const modPlanPriceMax = (plan: string): number =>
  Object.hasOwn(MOD_PLAN_PRICE_MAX, plan) ? MOD_PLAN_PRICE_MAX[plan as Plan] : 0

export const MOD_COMMISSION_BANDS: readonly CommissionBand[] = [
  { upTo: 200, percent: 0 },
  { upTo: 500, percent: 10 },
  { upTo: 1000, percent: 20 },
  { upTo: 0, percent: 30 },
]

interface BandRow {
  from: number
  /** 0: no end. */
  to: number
  percent: number
}

export function commissionBandRows(bands: readonly Partial<CommissionBand>[] = []): BandRow[] {
  const rows: BandRow[] = []
  let below = 0
  for (const band of bands.length ? bands : MOD_COMMISSION_BANDS) {
    const [upTo, percent] = [Number(band.upTo ?? 0), Number(band.percent ?? 0)]
    if (!Number.isFinite(upTo) || !Number.isFinite(percent) || upTo < 0) continue
    rows.push({ from: below + 1, to: upTo, percent })
    if (upTo === 0) break
    below = upTo
  }
  return rows
}

/**
 * What the platform keeps of a sale, in whole points. Each share is taken only from the part of the
 * price within its band, and the sum is rounded down in the author's favour.
 */
export function commissionForPrice(price: number, bands?: readonly CommissionBand[]): number {
  const hundredths = commissionBandRows(bands).reduce((sum, { from, to, percent }) => {
    const end = to === 0 ? price : Math.min(price, to)
    return sum + Math.max(0, end - from + 1) * percent
  }, 0)
  return Math.floor(hundredths / 100)
}
