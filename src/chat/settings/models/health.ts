/*
 * Turns the health record of a lane into values for display: an availability colour, a graded
 * latency with bars, speed chips and at most two badges. The record may be missing or partial, so
 * numbers go through the readers first and each part has its own fallback, such as "unknown" or an
 * empty list. Labels are given as translation keys, not as text. The four parts don't depend on
 * each other, and getModelHealthMetrics gathers them from one record.
 */
import type { TextKey } from '@/i18n'
import { readNumber, readPositive, toOneDecimal } from './reading'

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

type Status = ModelHealthStatus | null | undefined
type Tone = 'usual' | 'elevated' | 'extreme' | 'measured' | 'muted' | 'unknown'

const availabilityLabels = {
  green: 'modelSelect.statusGreen',
  yellow: 'modelSelect.statusYellow',
  red: 'modelSelect.statusRed',
  unknown: 'modelSelect.statusUnknown',
} as const satisfies Record<string, TextKey>

export function getModelAvailabilitySignal(status: Status) {
  const known = Object.keys(availabilityLabels) as (keyof typeof availabilityLabels)[]
  // Searched among the known names instead of used as an index, so a missing or new status becomes
  // "unknown" and there is a label for it.
  const colour = known.find((one) => one === status?.status) ?? 'unknown'
  return { status: colour, labelKey: availabilityLabels[colour] }
}

interface LatencyGrade {
  /** Lit bars of four. */
  level: number
  tone: Tone
  labelKey: TextKey
}

const measured: LatencyGrade = {
  level: 4,
  tone: 'measured',
  labelKey: 'modelSelect.latencyMeasured',
}
const latencyGrades: Record<string, LatencyGrade> = {
  normal: { level: 4, tone: 'usual', labelKey: 'modelSelect.latencyAsUsual' },
  elevated: { level: 2, tone: 'elevated', labelKey: 'modelSelect.latencyHigherThanUsual' },
  extreme: { level: 1, tone: 'extreme', labelKey: 'modelSelect.latencyMuchHigherThanUsual' },
}
const observing: LatencyGrade = {
  level: 0,
  tone: 'unknown',
  labelKey: 'modelSelect.speedObserving',
}

/** How long people wait for a reply, from the best source there is. */
export function getModelLatencySignal(status: Status) {
  const { source, latencyMs, signal } = latencyOf(status)
  // A time without a known signal is still shown, with four bars and the neutral "measured" tone;
  // a time of 0 means there is none, and gives no bars and an empty text. An elevated 2500 ms
  // lights two bars and reads "2.5s".
  const grade = latencyMs ? (latencyGrades[signal ?? ''] ?? measured) : observing
  return {
    source,
    latencyMs,
    ...grade,
    valueText: latencyMs ? durationText(latencyMs) : '',
    sourceLabelKey: sourceLabels[source],
    bars: [1, 2, 3, 4].map((bar) => bar <= grade.level),
  }
}

const sourceLabels = {
  ttfb: 'modelSelect.firstTokenLatency',
  avg: 'modelSelect.avgDuration',
  none: 'modelSelect.latency',
} as const satisfies Record<string, TextKey>

interface Latency {
  source: keyof typeof sourceLabels
  latencyMs: number
  signal?: string
}

/**
 * Tries three sources in order: the measured first-token time, the gateway's, then the average
 * duration. The gateway's counts only when it has seen requests, and it brings no signal, so it
 * can't be graded as slow. The average needs at least 3 samples; with 2 the source is "none" and
 * the time 0.
 */
function latencyOf(status: Status): Latency {
  const first = status?.performance?.firstTokenLatencyMs
  const firstMs = readPositive(first?.current)
  if (firstMs) return { source: 'ttfb', latencyMs: firstMs, signal: first?.signal }
  const gateway = status?.gatewayHealth
  const gatewayMs = readPositive(gateway?.totalRequests) && readPositive(gateway?.avgTtfbMs)
  if (gatewayMs) return { source: 'ttfb', latencyMs: gatewayMs }
  const averageMs =
    (readNumber(status?.sampleCount) ?? 0) >= 3 && readPositive(status?.avgLatencyMs)
  if (!averageMs) return { source: 'none', latencyMs: 0 }
  return { source: 'avg', latencyMs: averageMs, signal: status?.latencyBaseline?.signal }
}

const durationText = (milliseconds: number) =>
  milliseconds < 1000 ? `${Math.round(milliseconds)}ms` : `${(milliseconds / 1000).toFixed(1)}s`

/**
 * A reduced speed shares its tone with a raised latency, since for both it means somewhat worse
 * than normal.
 */
const chipTones: Record<string, Tone> = {
  normal: 'usual',
  elevated: 'elevated',
  reduced: 'elevated',
  extreme: 'extreme',
  observing: 'muted',
}

/**
 * From 100 up the decimals are rounded away, so 123.4 becomes "123".
 */
const speedText = (speed: number) => String(speed >= 100 ? Math.round(speed) : toOneDecimal(speed))
/**
 * The order here is the order of the chips. Each row brings its own reader and formatter, so a
 * further metric needs a row here and its name in PerformanceMetric. The completion rate has no
 * chip.
 */
const chips = [
  ['charsPerSecond', 'modelSelect.metricCharsPerSecond', readPositive, speedText],
  ['tokensPerSecond', 'modelSelect.metricTokensPerSecond', readPositive, speedText],
  [
    'outputRate',
    'modelSelect.metricOutputRate',
    readNumber,
    (rate: number) => `${Math.round(rate)}%`,
  ],
] as const

/** How fast and how completely a lane writes; only what has been measured. */
export const getModelPerformanceChips = (status: Status) =>
  chips.flatMap(([key, labelKey, read, textOf]) => {
    const { current, signal = '' } = status?.performance?.[key] ?? {}
    const value = read(current)
    if (value === undefined) return []
    return [{ key, labelKey, valueText: textOf(value), tone: chipTones[signal] ?? 'measured' }]
  })

export interface SignalBadge {
  key: TextKey
  tone: 'muted' | 'warning'
}

/** The two most important things to know before relying on a lane. */
export function getModelSignalBadges(status: Status): SignalBadge[] {
  if (!status) return []
  const latency = status.latencyBaseline?.signal
  const reliability = readNumber(status.gatewayHealth?.streamReliability)
  // A failure rate of 30 percent is enough, and so is a degraded gateway; a rate that can't be
  // read counts as 0.
  const fails =
    (readPositive(status.failureRate) ?? 0) >= 30 || status.gatewayHealth?.state === 'degraded'
  // The order is the rank, because only the first two that hold are kept. With few samples,
  // extreme latency and a poor stream, the stream badge is the one dropped.
  const badges: (SignalBadge | false)[] = [
    hasFewSamples(status) && { key: 'modelSelect.signalInsufficientSample', tone: 'muted' },
    latency === 'extreme' && { key: 'modelSelect.signalLatencyExtreme', tone: 'warning' },
    latency === 'elevated' && { key: 'modelSelect.signalLatencyElevated', tone: 'warning' },
    reliability !== undefined &&
      reliability < 0.9 && { key: 'modelSelect.signalStreamIssue', tone: 'warning' },
    // Any other colour says it already.
    status.status === 'green' &&
      fails && { key: 'modelSelect.signalErrorRateHigh', tone: 'warning' },
  ]
  return badges.filter((badge) => badge !== false).slice(0, 2)
}

export const getModelHealthMetrics = (status: Status) => ({
  availability: getModelAvailabilitySignal(status),
  latency: getModelLatencySignal(status),
  performanceChips: getModelPerformanceChips(status),
  badges: getModelSignalBadges(status),
})

/** Too little has been measured to warn or to praise. */
export function hasFewSamples(status: ModelHealthStatus): boolean {
  // The first count that can be read decides, so 4 calls in the window are too few even when
  // sampleCount is 500. Without a count, only the confidence matters.
  const samples =
    readNumber(status.windowTotalCalls) ??
    readNumber(status.sampleCount) ??
    readNumber(status.gatewayHealth?.totalRequests)
  return (samples !== undefined && samples < 10) || isVague(status)
}

/**
 * A missing confidence isn't vague.
 */
export const isVague = ({ confidence }: ModelHealthStatus) =>
  confidence === 'none' || confidence === 'low'
