import { getContextControlMode, LARGEST_CONTEXT } from './contextBudget'
import type { ModelVariant } from './model'

/** Points a message. An estimate has two ends. */
export type LanePrice = { points: number } | { least: number; most: number }

/** This one is paid for what it thinks, too. */
const thinkingSurcharge: Record<string, Record<string, number>> = {
  'deepseek-v4-flash': { max: 10, high: 5, on: 5 },
}

/** The app shows this price, and the service takes it. */
export function lanePrice(lane: ModelVariant, context: number, thinkingDepth: string): LanePrice {
  if (lane.billingType === 'dynamic')
    return { least: lane.estMinScore ?? 0, most: lane.estMaxScore ?? 0 }
  const isMax =
    context === LARGEST_CONTEXT && lane.isSupportMax && getContextControlMode(lane) === 'multiplier'
  const points = isMax ? (lane.maxScore ?? 0) : (lane.costScore ?? 0) * context
  const depth = lane.thinkingDepthOptions ? thinkingDepth : ''
  const surcharges = thinkingSurcharge[lane.value] ?? {}
  return { points: points + (Object.hasOwn(surcharges, depth) ? surcharges[depth]! : 0) }
}
