/**
 * Defines the periods a reader can choose, a preset or a range of whole days, and turns the choice
 * into the query for the service. Presets go by name; only a range is worked out into times here.
 */
export const presets = ['last24Hours', 'last3Days', 'last7Days'] as const
export type Preset = (typeof presets)[number]

/** A range of whole days, as "2024-03-07". */
export interface DayRange {
  first: string
  last: string
}

export type Period = { preset: Preset } | { range: DayRange }

/**
 * `startTime` and `endTime` are there only with "custom".
 */
export interface PeriodQuery {
  period: Preset | 'custom'
  /** Minutes from the reader's time to UTC. */
  timezoneOffset: number
  /** Milliseconds since 1970. */
  startTime?: number
  endTime?: number
}

/**
 * Without a zone in the string, both times are read as local. The last day counts up to 23:59:59,
 * so a range may begin and end on the same day.
 */
export function queryOf(period: Period, now = new Date()): PeriodQuery {
  const timezoneOffset = now.getTimezoneOffset()
  if ('preset' in period) return { period: period.preset, timezoneOffset }
  const { first, last } = period.range
  return {
    period: 'custom',
    timezoneOffset,
    startTime: new Date(`${first}T00:00:00`).getTime(),
    endTime: new Date(`${last}T23:59:59`).getTime(),
  }
}
