/*
 * Picks the numbers worth showing from a lane's health record and from its family. What is missing
 * or says too little becomes null, so callers have one case to check; laneMetrics also sets a flag
 * when there is no usage at all. The limits for uptime are kept here, too.
 */
import type { ModelHealthStatus } from './health'
import type { ModelOption, ModelVariant } from './model'
import { readNumber, readPositive } from './reading'
import { usageOf, type UsageRank } from './scores'

/** An uptime of fewer samples says nothing. */
export const UPTIME_MIN_SAMPLES_24H = 20
/** Three days are worth showing when they were this many points worse than the last one. */
export const UPTIME_72H_DELTA_POINTS = 1

export interface LaneMetrics {
  noUsageData: boolean
  latencyMs: number | null
  completionRate: number | null
  outputRate: number | null
}

export interface DetailMetrics {
  agentic: number | null
  usage: UsageRank | null
  uptime: { percent24h: number; percent72h: number | null } | null
  contextRange: { min: string; max: string } | null
}

const unused: LaneMetrics = {
  noUsageData: true,
  latencyMs: null,
  completionRate: null,
  outputRate: null,
}

export function laneMetrics(status: ModelHealthStatus | null | undefined): LaneMetrics {
  // Probe readings don't come from use, so they count as no data even when numbers are there. The
  // copy keeps a caller's changes out of the shared constant.
  if (!status || status.probeOnly) return { ...unused }
  const { firstTokenLatencyMs, completionRate, outputRate } = status.performance ?? {}
  const metrics = {
    latencyMs: readPositive(firstTokenLatencyMs?.current) ?? null,
    completionRate: readPositive(completionRate?.current) ?? null,
    outputRate: readPositive(outputRate?.current) ?? null,
  }
  // An output rate alone doesn't count as use: with neither a latency nor a completion rate, it is
  // dropped as well.
  const isUsed = metrics.latencyMs !== null || metrics.completionRate !== null
  return isUsed ? { noUsageData: false, ...metrics } : { ...unused }
}

export function detailMetrics(
  family: ModelOption | null | undefined,
  lane: ModelVariant | null | undefined,
): DetailMetrics {
  return {
    agentic: readPositive(family?.aaAgenticIndex) ?? null,
    usage: usageOf(family),
    uptime: uptimeOf(lane?.status),
    contextRange: contextRangeOf(family),
  }
}

function uptimeOf(status: ModelHealthStatus | undefined): DetailMetrics['uptime'] {
  const uptime = status?.uptime
  const percent24h = readNumber(uptime?.percent24h)
  const samples = readNumber(uptime?.samples24h) ?? 0
  if (percent24h === undefined || samples < UPTIME_MIN_SAMPLES_24H) return null
  const percent72h = readNumber(uptime?.percent72h)
  // With 99.5 for the last day, 98 over three days is shown, as it is at most 98.5; 99 is too
  // close and becomes null.
  const wasWorse = percent72h !== undefined && percent72h <= percent24h - UPTIME_72H_DELTA_POINTS
  return { percent24h, percent72h: wasWorse ? percent72h : null }
}

function contextRangeOf(family: ModelOption | null | undefined): DetailMetrics['contextRange'] {
  const options = family?.contextBudgetOptions
  if (!options?.length) return null
  // Takes the ends of the list as they come, without sorting, so the options have to run from
  // smallest to largest.
  return { min: options[0]!.text ?? '', max: options.at(-1)!.text ?? '' }
}
