/*
 * Reads the ratings that a lane and its family may both carry and rounds them for display. Figures
 * go through the readers of `reading`, so text is accepted, and null means there is nothing to
 * show.
 */
import type { ModelOption, ModelVariant } from './model'
import { readNumber, readPositive, toOneDecimal } from './reading'

type Scored = ModelOption | ModelVariant | null | undefined

/** A lane's own figure counts before that of its family. */
const firstScore = (name: 'aaIntelligenceIndex' | 'aaAgenticIndex', scored: Scored[]) => {
  // A 0 or unreadable figure of the lane counts as absent, so the family's is taken.
  const score = scored.map((one) => readPositive(one?.[name])).find(Boolean)
  return score ? Math.round(score) : null
}

export const getAaIntelligenceIndex = (family: Scored, lane: Scored) =>
  firstScore('aaIntelligenceIndex', [lane, family])

export const getAaAgenticIndex = (family: Scored, lane: Scored) =>
  firstScore('aaAgenticIndex', [lane, family])

export interface UsageRank {
  rank: number
  total: number
  /** Percent. */
  share: number
}

/** The place among the models that people role-play with. */
export const getUsageRank = (family: Scored, lane: Scored): UsageRank | null =>
  usageOf(lane) ?? usageOf(family)

/**
 * Only the rank is required: a missing total or share becomes 0, and a share of 12.34 becomes
 * 12.3.
 */
export function usageOf(scored: Scored): UsageRank | null {
  const rank = readPositive(scored?.usageRank)
  if (!rank) return null
  return {
    rank: Math.round(rank),
    total: Math.round(readNumber(scored?.usageTotal) ?? 0),
    share: toOneDecimal(readNumber(scored?.usageShare) ?? 0),
  }
}
