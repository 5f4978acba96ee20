import type { TextKey } from '@/i18n'
import type { ModPlan, Plan } from '../../client/marketCard'
import { asText, listOf, recordOf } from '../../client/values'
import { sanitizeMarketplaceTags, type MarketTag } from '../../client/vocabulary'
import { MOD_PLAN_PRICE_MAX } from '../../commerce/rules'
import { isSame } from '@/ui/drafts/draftContent'

/** One way to get a mod for points, as it is edited. An emptied number is an empty text. */
export interface PlanDraft {
  plan: Plan
  enabled: boolean
  basePointPrice: number | string
  discountPercent: number | string
  /** Days in UTC, such as 2026-03-01; empty for none. */
  discountStartsAt: string
  discountEndsAt: string
}

/** Who may build on a mod, how it is found and what it costs. */
export interface MarketSettings {
  /** Open collaboration, which is always free. */
  isOpen: boolean
  /** Counts while the mod isn't open. */
  commerceMode: 'free' | 'points'
  tags: MarketTag[]
  plans: PlanDraft[]
}

const PLAN_ORDER = Object.keys(MOD_PLAN_PRICE_MAX) as Plan[]
const offeredAtFirst: Plan[] = ['day', 'week', 'month']

const newPlan = (plan: Plan): PlanDraft => ({
  plan,
  enabled: offeredAtFirst.includes(plan),
  basePointPrice: 100,
  discountPercent: 0,
  discountStartsAt: '',
  discountEndsAt: '',
})

export const defaultSettings = (isOpen = false): MarketSettings => ({
  isOpen,
  commerceMode: 'free',
  tags: [],
  plans: PLAN_ORDER.map(newPlan),
})

/** A number without its fraction; an emptied field is 0, nothing at all the fallback. */
export function wholeOr(value: unknown, fallback: number): number {
  const read = value == null ? NaN : Math.trunc(Number(value))
  return Number.isNaN(read) ? fallback : read
}

/** The service's record. `mustBeOpen`: the mod comes from an open one. */
export function readSettings(record: unknown, mustBeOpen: boolean): MarketSettings {
  const { collaborationMode, commerceMode, tags, plans } = recordOf(record)
  const isOpen = mustBeOpen || collaborationMode === 'open'
  const sent = listOf(plans).map(recordOf)
  return {
    isOpen,
    commerceMode: commerceMode === 'points' ? 'points' : 'free',
    tags: sanitizeMarketplaceTags(tags),
    plans: PLAN_ORDER.map((plan) => {
      const known = sent.find((one) => one.plan === plan)
      return known ? readPlan(plan, known) : newPlan(plan)
    }),
  }
}

const readPlan = (plan: Plan, sent: Record<string, unknown>): PlanDraft => ({
  plan,
  enabled: sent.enabled === true,
  basePointPrice: wholeOr(sent.basePointPrice, 100),
  discountPercent: wholeOr(sent.discountPercent, 0),
  discountStartsAt: dayOf(sent.startsAt ?? sent.discountStartsAt),
  discountEndsAt: dayOf(sent.endsAt ?? sent.discountEndsAt),
})

function dayOf(time: unknown): string {
  const date = new Date(asText(time))
  return Number.isNaN(date.getTime()) ? '' : date.toISOString().slice(0, 10)
}

/** The begin and the end of a discount; nothing unless both days exist in this order. */
export function discountPeriod({ discountStartsAt, discountEndsAt }: PlanDraft) {
  const startsAt = timeOf(discountStartsAt, '00:00:00.000')
  const endsAt = timeOf(discountEndsAt, '23:59:59.999')
  return startsAt && endsAt && startsAt < endsAt ? { startsAt, endsAt } : undefined
}

/** Browsers read the 31st of February as a day in March. */
function timeOf(day: string, time: string): string {
  const date = new Date(`${day}T${time}Z`)
  const exists = !Number.isNaN(date.getTime()) && date.toISOString().startsWith(day)
  return exists && /^\d{4}-\d{2}-\d{2}$/.test(day) ? date.toISOString() : ''
}

/** What a save sends of these settings. Plans that aren't offered keep their prices. */
export function writeSettings({ isOpen, commerceMode, tags, plans }: MarketSettings) {
  const isSold = !isOpen && commerceMode === 'points'
  return {
    releaseSettings: {
      collaborationMode: isOpen ? ('open' as const) : ('closed' as const),
      tags: sanitizeMarketplaceTags(tags),
    },
    commerceSettings: {
      commerceMode: isSold ? ('points' as const) : ('free' as const),
      plans: plans.map((plan) => writePlan(plan, isSold && plan.enabled)),
    },
  }
}

type Written = ReturnType<typeof writeSettings>

/** The question before others get for good what they didn’t have. */
export function questionBefore(saved: Written, next: Written): TextKey | undefined {
  const isOpen = ({ releaseSettings }: Written) => releaseSettings.collaborationMode === 'open'
  const isFree = ({ commerceSettings }: Written) => commerceSettings.commerceMode === 'free'
  if (isOpen(next) && !isOpen(saved)) return 'mod.author.marketplace.openForGood'
  return isFree(next) && !isFree(saved) ? 'mod.author.marketplace.freeForGood' : undefined
}

type Prices = Written['commerceSettings']

/** Only what the author has changed of them: the service may have others by now, and keeps them. */
export const pricesSince = (before: Prices, { commerceMode, plans }: Prices) => ({
  ...(commerceMode !== before.commerceMode && { commerceMode }),
  plans: plans.filter((plan) => !before.plans.some((one) => isSame(one, plan))),
})

function writePlan(draft: PlanDraft, enabled: boolean): ModPlan {
  const discountPercent = enabled ? wholeOr(draft.discountPercent, 0) : 0
  return {
    plan: draft.plan,
    enabled,
    basePointPrice: Math.max(0, wholeOr(draft.basePointPrice, 0)),
    discountPercent,
    ...(discountPercent > 0 && discountPeriod(draft)),
  }
}
