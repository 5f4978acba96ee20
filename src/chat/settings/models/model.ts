import type { ModelHealthStatus } from './health'

/** One category of the model list. */
export interface ModelGroup {
  group: string
  families?: ModelOption[]
  /** An older, flat form of the list. */
  models?: ModelVariant[]
}

/** What a family and its lanes can both tell; a lane's own word comes first. */
interface Shared {
  description?: string
  /** Its contexts are fixed budgets, which the prompt cache keeps. */
  isCacheStable?: boolean
  contextBudgetOptions?: ContextBudgetInput[]
  isSupportMax?: boolean
  /** "dynamic" is paid by use and priced by estimate. */
  billingType?: string
  estMinScore?: number
  estMaxScore?: number
  estSource?: 'role' | 'global' | 'formula'
  estSampleCount?: number
  aaIntelligenceIndex?: number
  aaAgenticIndex?: number
  /** Place, number of places and share in percent among the models people role-play with. */
  usageRank?: number
  usageTotal?: number
  usageShare?: number
}

/** A family of models: one row of the picker. */
export interface ModelOption extends Shared {
  family?: string
  badges?: string[]
  isMember?: boolean
  bestStatus?: string
  /** Unix seconds; a discount runs while it is above 0. */
  discountUntilTs?: number
  originalCostScore?: number
  /** Free messages left; -1 is without limit. */
  freeQuotaRemaining?: number
  variants?: ModelVariant[]
  /** Joined from all free families. */
  isFreeModelGroup?: boolean
}

/** A lane: one model over one channel. It is what a user selects. */
export interface ModelVariant extends Shared {
  value: string
  name?: string
  family?: string
  channelLabel?: string
  status?: ModelHealthStatus
  /** Points a message at context 1, and at the largest context. */
  costScore?: number
  maxScore?: number
  originalCostScore?: number
  originalMaxScore?: number
  providerDiscountPercent?: number
  thinkingControl?: string
  thinkingDepthOptions?: ThinkingDepthOption[]
  defaultThinkingDepth?: string
  noLimitEligible?: boolean
  noLimitCovered?: boolean
}

export interface ThinkingDepthOption {
  value: string
  label?: string
  labelKey?: string
}

export interface ContextBudgetInput {
  value: number
  tokens?: number
  text?: string
  label?: string
  name?: string
}
