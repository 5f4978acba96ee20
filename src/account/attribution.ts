/*
 * Reads the stored record of the user's landing page and turns it into the fields that go along
 * with a sign-in. The text is parsed, checked for age, and its query split into decoded pairs, of
 * which only the listed parameters are kept. Whatever is missing, malformed or too old ends as an
 * empty attribution, so a sign-in needn't handle errors from here. For requests with flat fields,
 * the campaign part can be flattened separately.
 */
import { storage } from '@/platform/storage'

/** Where a record of how the user arrived is kept, as the text of a JSON object. */
export const ATTRIBUTION_KEY = 'vx_reg_attribution'
/**
 * 90 days: 90 × 86,400,000 ms. A record of exactly this age still counts.
 */
export const ATTRIBUTION_TTL_MS = 7_776_000_000
/**
 * A record may lie up to one minute in the future, in case the clock was set back a little since.
 */
const clockTolerance = 60_000

const parameters = {
  gclid: 'gclid',
  gbraid: 'gbraid',
  wbraid: 'wbraid',
  utm_source: 'utmSource',
  utm_medium: 'utmMedium',
  utm_campaign: 'utmCampaign',
  utm_content: 'utmContent',
} as const

type CampaignField = (typeof parameters)[keyof typeof parameters]
export type Attribution = Partial<Record<CampaignField | 'landingPath' | 'httpReferrer', string>>

interface LandingRecord {
  ts: number
  /** Query, path and referrer of the landing page. */
  s?: string
  p?: string
  r?: string
}

export function parseAttribution(text: string, now: number): Attribution | undefined {
  const record = readRecord(text)
  if (!record || now - record.ts > ATTRIBUTION_TTL_MS || now < record.ts - clockTolerance)
    return undefined
  const { s = '', p = '', r = '' } = record
  const query = splitQuery(s)
  const found: Attribution = {}
  for (const [parameter, field] of Object.entries(parameters)) {
    const value = query.get(parameter)
    if (value) found[field] = value
  }
  // Path and query are joined as stored, still encoded: `/landing` and `?gclid=abc` give
  // `/landing?gclid=abc`.
  if (p + s) found.landingPath = p + s
  if (r) found.httpReferrer = r
  return found
}

function readRecord(text: string): LandingRecord | undefined {
  try {
    const record = JSON.parse(text) as LandingRecord | null
    // Rejects `null` as well as a record without `ts` or with 0, whose age couldn't be judged.
    return record?.ts ? record : undefined
  } catch {
    return undefined
  }
}

function splitQuery(query: string): Map<string, string> {
  const pairs = query.replace(/^\?/, '').split('&').filter(Boolean)
  // A later pair replaces an earlier one of the same name, so `gclid=1&gclid=2` yields 2.
  return new Map(pairs.map(decodePair))
}

function decodePair(pair: string): [string, string] {
  const split = pair.indexOf('=')
  const name = split < 0 ? pair : pair.slice(0, split)
  const value = split < 0 ? '' : pair.slice(split + 1)
  try {
    // Plus signs become spaces before decoding; the other way round, a real plus written as `%2B`
    // would be lost too.
    return [decodeURIComponent(name), decodeURIComponent(value.replaceAll('+', ' '))]
  } catch {
    // A stray percent sign makes decoding throw. The pair then stays raw, plus signs included:
    // `50%+off`.
    return [name, value]
  }
}

/** What a sign-in sends along about how the user arrived; often nothing. */
export function buildLoginAttribution(now = Date.now()): Attribution {
  const stored = storage.get(ATTRIBUTION_KEY)
  return (typeof stored === 'string' && parseAttribution(stored, now)) || {}
}

/**
 * Goes through the campaign fields only, which leaves out `landingPath` and `httpReferrer`. The
 * marker `hasAttribution` is set even when nothing else is.
 */
export function flattenAttributionQuery(attribution: Attribution = {}): Record<string, string> {
  const flat: Record<string, string> = { hasAttribution: '1' }
  for (const field of Object.values(parameters)) {
    const value = attribution[field]
    if (value) flat[field] = value
  }
  return flat
}
