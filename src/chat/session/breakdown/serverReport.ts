/*
 * Turns an untyped server answer into a report with one item for each row of the segment table, in
 * the table's order. The mod segment goes through its own stricter reader, the others are read
 * figure by figure with 0 for anything unusable. Percents and the total are worked out from the
 * items only where the server left them empty. The cache and billing parts are read independently
 * and accept several spellings of their fields.
 */
import { fieldsOf, isFields, textOf, type Fields } from '../fields'
import { figure } from './figure'
import { readModItem } from './modItem'
import { withPercents } from './percent'
import {
  BREAKDOWN_META,
  emptyItem,
  sumSizes,
  type BillingReport,
  type CacheReport,
  type PromptBreakdownReport,
} from './report'

/** Reads the server's report. Null when it is none, and then an estimate has to do. */
export function normalizeServerReport(input: unknown): PromptBreakdownReport | null {
  const raw = fieldsOf(input)
  if (!Array.isArray(raw.items)) return null
  // Entries that aren't objects are dropped, and of two with the same key the later one wins. Keys
  // that the table lacks are never looked up.
  const sent = new Map(raw.items.filter(isFields).map((item) => [textOf(item.key), item]))
  // Only an explicit false counts as unsupported. Token figures and percents are then forced to 0,
  // while character counts are kept.
  const supported = raw.supported !== false
  const isSchema2 = raw.schemaVersion === 2

  const read = BREAKDOWN_META.map((meta) => {
    const item = sent.get(meta.key)
    // Mod data is read from schema 2 only; under any other version the segment stays empty.
    if (meta.key === 'mod')
      return readModItem(emptyItem(meta), isSchema2 ? item : undefined, supported)
    const { available, sourceCount, charCount, estimatedTokens, percent } = item ?? {}
    return {
      ...emptyItem(meta),
      available: supported && available !== false,
      sourceCount: figure(sourceCount),
      charCount: figure(charCount),
      estimatedTokens: supported ? figure(estimatedTokens) : 0,
      percent: supported ? figure(percent) : 0,
    }
  })
  // One percent above 0 is enough to keep the server's figures as they are. If none is, they are
  // computed from the tokens, except for an unsupported model, which has no tokens to share out.
  const hasPercents = !supported || read.some((item) => item.percent > 0)
  const items = hasPercents ? read : withPercents(read)

  const { charCount, estimatedTokens } = fieldsOf(raw.total)
  const total = {
    charCount: figure(charCount),
    estimatedTokens: supported ? figure(estimatedTokens) : 0,
  }
  // A total without tokens is replaced by the sum of the items, characters included, unless the
  // model is unsupported.
  return {
    items,
    total: supported && !total.estimatedTokens ? sumSizes(items) : total,
    cache: readCache(raw.cache),
    billing: normalizeServerBilling(raw.billing),
    ...(isSchema2 && { schemaVersion: 2 }),
    supported,
    status: textOf(raw.status) || (supported ? 'ok' : 'unsupportedModel'),
    conversationId: raw.conversationId,
    roleId: raw.roleId,
    model: raw.model,
    turnIndex: raw.turnIndex,
  }
}

/**
 * Null is caught first because `Number(null)` is 0, which would pass for a real rate. A true 0 is
 * kept.
 */
const rateOf = (value: unknown): number | null => {
  const rate = value === null || value === undefined ? NaN : Number(value)
  return Number.isFinite(rate) ? rate : null
}

function readCache(input: unknown): CacheReport {
  const raw = fieldsOf(input)
  // The first value that is neither null nor undefined decides, so an `inputTokens` of 0 is not
  // overruled by a later spelling.
  const inputTokens = figure(raw.inputTokens, raw.promptTokens, raw.prompt_tokens)
  const readTokens = figure(raw.readTokens, raw.cacheReadTokens, raw.cache_read_tokens)
  const writeTokens = figure(raw.writeTokens, raw.cacheWriteTokens, raw.cache_write_tokens)
  // Any positive figure makes the cache part available, even if the server's flag says otherwise.
  const available = raw.available === true || inputTokens + readTokens + writeTokens > 0
  return {
    available,
    hitRate: available ? rateOf(raw.hitRate) : null,
    inputTokens,
    readTokens,
    writeTokens,
    hasWriteTokens: writeTokens > 0,
  }
}

export function normalizeServerBilling(input: unknown): BillingReport {
  const raw: Fields = fieldsOf(input)
  const points = {
    totalPoints: figure(raw.totalPoints, raw.total_points),
    inputPoints: figure(raw.inputPoints, raw.input_points),
    cacheReadPoints: figure(raw.cacheReadPoints, raw.cache_read_points),
    outputPoints: figure(raw.outputPoints, raw.output_points),
  }
  // As with the cache, a single positive figure is enough, and without one the flag has to be
  // exactly true.
  const available = raw.available === true || Object.values(points).some((figure) => figure > 0)
  const cacheHitRate = available ? rateOf(raw.cacheHitRate ?? raw.cache_hit_rate) : null
  return { available, ...points, cacheHitRate }
}
