import { readNumber, readPositive } from './reading'

/** How a lane has been doing lately. */
export interface ModelHealthStatus {
  status?: string
  /** How far the readings can be trusted. */
  confidence?: string
  sampleCount?: number
  windowTotalCalls?: number
  avgLatencyMs?: number
  latencyBaseline?: { signal?: string }
  gatewayHealth?: {
    totalRequests?: number
    avgTtfbMs?: number
    /** Share of streams that came without drops, 0 to 1. */
    streamReliability?: number
    state?: string
  }
  /** Percent. */
  failureRate?: number
  performance?: Partial<Record<PerformanceMetric, { current?: number; signal?: string }>>
  uptime?: { percent24h?: number; samples24h?: number; percent72h?: number }
  /** Measured by probes, not by use. */
  probeOnly?: boolean
}

type PerformanceMetric =
  'firstTokenLatencyMs' | 'completionRate' | 'outputRate' | 'charsPerSecond' | 'tokensPerSecond'

/** Milliseconds that a reply keeps people waiting, from the best source there is. */
export function latencyOf(status: ModelHealthStatus | undefined): number | undefined {
  const gateway = status?.gatewayHealth
  return (
    readPositive(status?.performance?.firstTokenLatencyMs?.current) ??
    (readPositive(gateway?.totalRequests) && readPositive(gateway?.avgTtfbMs)) ??
    ((readNumber(status?.sampleCount) ?? 0) >= 3 ? readPositive(status?.avgLatencyMs) : undefined)
  )
}

/** Too little has been measured to warn or to praise. */
export function hasFewSamples(status: ModelHealthStatus): boolean {
  const samples =
    readNumber(status.windowTotalCalls) ??
    readNumber(status.sampleCount) ??
    readNumber(status.gatewayHealth?.totalRequests)
  return (samples !== undefined && samples < 10) || isVague(status)
}

export const isVague = ({ confidence }: ModelHealthStatus) =>
  confidence === 'none' || confidence === 'low'
