/*
 * Turns lanes and families into the short texts that people read: names, prices, badges, facts and
 * hints. The functions keep no state and only read what they are given, taking numbers from the
 * model helpers and wording from the translations. An empty string means that there is nothing to
 * show. Whether a family is free is decided in one place, and labels, badges, facts and hints all
 * follow it.
 */
import { hasText, t, tc } from '@/i18n'
import { factLine } from '@/ui/format/factLine'
import { familyPriceDisplay, lowestPrice } from '../models/familyPrice'
import { isFreeModelValue } from '../models/freeModels'
import { getModelLatencySignal } from '../models/health'
import { lanePrice } from '../models/lanePrice'
import { laneMetrics } from '../models/metrics'
import type { ModelVariant, ThinkingDepthOption } from '../models/model'
import { readPositive } from '../models/reading'
import { getAaIntelligenceIndex, getUsageRank } from '../models/scores'
import { defaultThinkingDepthValue } from '../models/thinking'
import type { UserDefine } from '../userDefine'
import type { Family } from './familyList'

/** How settings and rooms name a lane. */
export const laneName = ({ name, family, channelLabel, value }: ModelVariant) =>
  [name?.trim() || family?.trim(), channelLabel?.trim()].filter(Boolean).join(' · ') || value

/**
 * One free lane is enough to make the whole family count as free.
 */
export const isFreeFamily = ({ isFreeModelGroup, variants }: Family) =>
  isFreeModelGroup || variants.some(({ value }) => isFreeModelValue(value))

/**
 * Free lanes are numbered by the end of their value: "VelmoraFree-1" gives 1. A value without such
 * an ending also gets 1.
 */
export function laneLabel({ value, channelLabel, name }: ModelVariant, isFree: boolean): string {
  if (isFree) return t('modelSelect.freeSlotLabel', { n: /-(\w+)$/.exec(value)?.[1] ?? '1' })
  return channelLabel || name || ''
}

/** What the service takes for a message with these settings. */
export function lanePriceText(lane: ModelVariant, settings: UserDefine): string {
  const { thinkingDepthOptions = [], defaultThinkingDepth } = lane
  // The depth in the settings belongs to the selected lane. Any other lane is priced at its own
  // default depth, as if it were just chosen.
  const depth =
    lane.value === settings.selectModel
      ? settings.thinkingDepth
      : defaultThinkingDepthValue(thinkingDepthOptions, defaultThinkingDepth)
  // The price is either one number or a range. For a range the upper end is the count that goes to
  // tc, while the text shows both ends, as in "~2-5".
  const price = lanePrice(lane, settings.context, depth)
  return 'points' in price
    ? tc('modelSelect.priceCredits', price.points)
    : tc('modelSelect.priceCredits', price.most, { n: `~${price.least}-${price.most}` })
}

export function laneMeta({ status }: ModelVariant): string {
  // Measures are compared with null and not by truth, so a measured 0 is still shown.
  const { noUsageData, latencyMs, outputRate } = laneMetrics(status)
  if (noUsageData) return t('modelSelect.laneNoUsageData')
  return factLine(
    latencyMs !== null && `${t('modelSelect.firstTokenLatency')} ${secondsText(latencyMs)}`,
    outputRate !== null && `${t('modelSelect.metricOutputRate')} ${Math.round(outputRate)}%`,
  )
}

/**
 * Rounds to tenths of a second: 1234 becomes 12 tenths and reads "1.2s", and 950 reads "1s".
 */
export const secondsText = (milliseconds: number) => `${Math.round(milliseconds / 100) / 10}s`

export function familyPriceText(family: Family): string {
  const price = familyPriceDisplay(family)
  if (!price) return ''
  const key = price.from ? 'modelSelect.priceCreditsFrom' : 'modelSelect.priceCredits'
  return tc(key, lowestPrice(family) ?? 0, { n: price.amountText })
}

/** The one thing about a family that stands beside its name. */
export function familyBadge(family: Family): string {
  // The order is the priority: a discount hides the free mark, that hides VIP, and "new" comes
  // last. A discount that rounds to 0 falls through to the next.
  const discount = readPositive(family.discountUntilTs) && discountPercent(family)
  if (discount) return `-${discount}%`
  if (isFreeFamily(family)) return t('modelSelect.free')
  if (family.isMember) return 'VIP'
  return family.badges?.includes('new') ? t('modelSelect.newBadge') : ''
}

/**
 * Compares the first lane with its own earlier cost: from 200 down to 150 gives 25. A price that
 * didn't fall gives 0, which means no badge.
 */
function discountPercent({ originalCostScore, variants: [lane] }: Family): number {
  const before = readPositive(lane?.originalCostScore)
  const now = lane?.costScore ?? 0
  return originalCostScore && before && now < before ? Math.round(100 * (1 - now / before)) : 0
}

/** The three most telling facts. */
export function familyMeta(family: Family, lane: ModelVariant | undefined): string {
  const intelligence = getAaIntelligenceIndex(family, lane)
  const usage = getUsageRank(family, lane)
  const latency = getModelLatencySignal(lane?.status).valueText
  // Sorted by importance, as only the first three that exist are kept. If all four are there,
  // latency is left out.
  const facts = [
    isFreeFamily(family) ? quotaText(family.freeQuotaRemaining) : lane?.channelLabel,
    intelligence && `${t('modelSelect.metricIntelligence')} ${intelligence}`,
    usage && t('modelSelect.usageRankValue', { rank: usage.rank }),
    latency && `${t('modelSelect.firstTokenLatency')} ${latency}`,
  ]
  return factLine(...facts.filter(Boolean).slice(0, 3))
}

/**
 * -1 stands for no limit. At 0, or when the number is missing, the text is empty and the next fact
 * moves up.
 */
const quotaText = (left = 0) =>
  left === -1 ? '∞' : left > 0 ? tc('modelSelect.quotaLeft', left) : ''

export function lanesHint(family: Family): string {
  const n = family.variants.length
  if (n < 2) return ''
  return t(isFreeFamily(family) ? 'modelSelect.expandSlots' : 'modelSelect.expandLanes', { n })
}

const estimateHints = {
  role: 'modelSelect.priceEstHintRole',
  global: 'modelSelect.priceEstHintGlobal',
  formula: 'modelSelect.priceEstHintFormula',
} as const

/** Which lanes are paid by use, and what their estimate rests on. */
export function dynamicNote(family: Family): string {
  // All lanes paid by use are named, but the hint follows the first one alone. A source that is
  // missing or has no entry in estimateHints gets the formula hint.
  const lanes = family.variants.filter(({ billingType }) => billingType === 'dynamic')
  const [first] = lanes
  if (!first) return ''
  const lane = lanes.map((one) => laneLabel(one, isFreeFamily(family))).join('、')
  const hint = estimateHints[first.estSource ?? 'formula'] ?? estimateHints.formula
  return `${t('modelSelect.dynamicLaneNote', { lane })} ${t(hint)}`
}

/** The service names depths by a text or by its key. */
export const depthLabel = ({ label, labelKey = '', value }: ThinkingDepthOption) =>
  label || (hasText(labelKey) ? t(labelKey) : value)
