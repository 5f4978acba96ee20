/*
 * Turns health figures into the few tones that the picker can colour. Null means nothing needs
 * saying, whereas "unknown" is itself a tone, for health that was reported but can't be relied on.
 */
import { isVague, type ModelHealthStatus } from './health'
import type { ModelOption } from './model'
import { readNumber } from './reading'

export const UPTIME_BUCKET_MIN_SAMPLES = 5
export const UPTIME_GREEN_AT_LEAST = 95
export const UPTIME_RED_BELOW = 75

export type StatusTone = 'danger' | 'warning' | 'unknown' | null

/** One hour of a lane. */
export interface UptimeBucket {
  hourStartMs?: number
  state?: string
  total?: number
  percent?: number
}

export function variantStatusTone(status: ModelHealthStatus | null | undefined): StatusTone {
  if (!status) return null
  const colour = status.status?.toLowerCase()
  // A status without a known colour is unknown, unlike a missing status, which stays silent.
  return colour === 'green' ? null : (warningOf(colour) ?? 'unknown')
}

export function familyStatusTone(family: ModelOption | null | undefined): StatusTone {
  const warning = warningOf(family?.bestStatus?.toLowerCase())
  if (warning) return warning
  // Lanes without a status drop out here. The length check below is needed because `every` is true
  // for an empty list.
  const measured = (family?.variants ?? []).flatMap(({ status }) => status ?? [])
  return measured.length > 0 && measured.every(isVague) ? 'unknown' : null
}

const warningOf = (colour: string | undefined) =>
  colour === 'red' ? 'danger' : colour === 'yellow' ? 'warning' : undefined

const tonesOfStates = new Map([
  ['normal', 'green'],
  ['degraded', 'amber'],
  ['error', 'red'],
] as const)

export function uptimeBucketTone(
  bucket: UptimeBucket | null | undefined,
): 'green' | 'amber' | 'red' | 'none' {
  if (!bucket) return 'none'
  // An unfamiliar state gives "none", even where the percentage would give a colour.
  if (bucket.state) return tonesOfStates.get(bucket.state as 'normal') ?? 'none'
  const percent = readNumber(bucket.percent)
  const samples = readNumber(bucket.total) ?? 0
  // A missing total counts as 0 samples, so a percentage alone gets no colour.
  if (percent === undefined || samples < UPTIME_BUCKET_MIN_SAMPLES) return 'none'
  if (percent >= UPTIME_GREEN_AT_LEAST) return 'green'
  return percent >= UPTIME_RED_BELOW ? 'amber' : 'red'
}
