/*
 * Rebuilds an author's tier and the market's price rules from an untyped answer. The author's part
 * hands the nested rules on to safeMarketplaceRules, which can also be used alone. Both drop
 * entries whose key or tier isn't text. Amounts in requirements fall back to 0 when they can't be
 * read, while commission bands and plan ceilings are left out in that case.
 */
import { asFinite, asNumber, asText, isRecord, listOf, recordOf, type Fields } from './values'

interface Requirement {
  key: string
  required: number
}

/**
 * Lanes of the author carry these, with the state reached so far; lanes of the general rules carry
 * the bare requirement.
 */
type Progress = Requirement & { current: number }

interface Lane<Step> {
  key: string
  requirements: Step[]
}

export interface CommissionBand {
  /** The last point of the band; 0 marks the last band, which has no end. */
  upTo: number
  percent: number
}

export interface MarketplaceRules {
  commissionBands: CommissionBand[]
  planCeilings: Record<string, number>
  tierRules: { tier: string; maxPointPrice: number; lanes: Lane<Requirement>[] }[]
}

/** How much an author may ask for a mod, and what is missing for more. */
export interface AuthorTier {
  tier: string
  maxPointPrice: number
  planMaxPointPrice: Record<string, number>
  conditions: Progress[]
  lanes: Lane<Progress>[]
  rules: MarketplaceRules
}

/**
 * NaN is falsy, so || turns it into 0, which ?? would let through.
 */
const numberOf = (value: unknown) => asNumber(value) || 0

/** The records of a list that have this text. */
const named = (list: unknown, name: 'key' | 'tier') =>
  listOf(list)
    .filter(isRecord)
    .filter((entry) => typeof entry[name] === 'string')

/**
 * The cast holds because entries come here through named, which keeps only those whose key is a
 * string.
 */
const requirement = ({ key, required }: Fields): Requirement => ({
  key: key as string,
  required: numberOf(required),
})

const progress = (entry: Fields): Progress => ({
  ...requirement(entry),
  current: numberOf(entry.current),
})

/**
 * The reader of a step is handed in, so that one function serves both kinds of lane. Entries
 * without a text key drop out on both levels, lanes and requirements.
 */
const lanesOf = <Step>(list: unknown, step: (entry: Fields) => Step): Lane<Step>[] =>
  named(list, 'key').map(({ key, requirements }) => ({
    key: key as string,
    requirements: named(requirements, 'key').map(step),
  }))

export function safeAuthorTier(source: unknown): AuthorTier {
  const sent = recordOf(source)
  return {
    tier: asText(sent.tier),
    maxPointPrice: numberOf(sent.maxPointPrice),
    planMaxPointPrice: recordOf(sent.planMaxPointPrice) as Record<string, number>,
    conditions: named(sent.conditions, 'key').map(progress),
    lanes: lanesOf(sent.lanes, progress),
    rules: safeMarketplaceRules(sent.rules),
  }
}

export function safeMarketplaceRules(source: unknown): MarketplaceRules {
  const { commissionBands, planCeilings, tierRules } = recordOf(source)
  return {
    commissionBands: listOf(commissionBands).flatMap((band) => {
      // An upTo of null reads as 0 and so marks the open last band. With no upTo at all, as in {
      // percent: 10 }, the result is undefined and the band is dropped.
      const upTo = asFinite(recordOf(band).upTo)
      const percent = asFinite(recordOf(band).percent)
      // Compares with undefined because 0 is a valid value for both.
      return upTo === undefined || percent === undefined ? [] : { upTo, percent }
    }),
    planCeilings: Object.fromEntries(
      Object.entries(recordOf(planCeilings)).flatMap(([plan, ceiling]) => {
        const points = asFinite(ceiling)
        // flatMap takes off one level of list, so the pair needs the second brackets to arrive
        // whole. A ceiling of 0 is kept.
        return points === undefined ? [] : [[plan, points]]
      }),
    ),
    tierRules: named(tierRules, 'tier').map(({ tier, maxPointPrice, lanes }) => ({
      tier: tier as string,
      maxPointPrice: numberOf(maxPointPrice),
      lanes: lanesOf(lanes, requirement),
    })),
  }
}
