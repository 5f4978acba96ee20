/*
 * Turns short market seeds into complete mods. `modOf` settles one moment, `planted`, and counts
 * the publication, update and discount dates from it, so they keep their distances to each other.
 * Prices become plans, and a gauge or choice becomes a card field whose rule is a sentence.
 * Nothing is stored here; the caller gets the finished mod.
 */
import type { ContentRating, MarketTag, ModCategory, ModPlan, Plan } from '@/mods'
import type { Mod } from '../../mods/mod'
import type { Translations, Words } from '../../frame/words'

export const told = (en: string, zhHans: string, ja: string, ko: string): Translations => ({
  en,
  'zh-Hans': zhHans,
  ja,
  ko,
})

/**
 * `begins` and `changes` end up only in the wording of the field's rule; `max` is kept as a number
 * and is 100 when left out.
 */
interface Gauge {
  label: Translations
  begins: number
  changes: number
  max?: number
}

interface Choice {
  label: Translations
  /** Examples, parted by " / ". */
  values: Translations
  /** The user can say it with a tap. */
  isAnswer?: boolean
}

export interface MarketSeed {
  modId: string
  /** Number of its author among the seeded ones, from 1. */
  by: number
  name: Words
  about: Words
  rules: string
  category: ModCategory
  tags: MarketTag[]
  card?: {
    title: Translations
    look: [preset: string, accent: string]
    gauge?: Gauge
    choice?: Choice
  }
  /** Points for each plan; free without any. */
  prices?: Partial<Record<Plan, number>>
  discount?: { percent: number; days: number }
  isOpen?: true
  madeFrom?: string
  contentRating?: ContentRating
  /** Days since it was published, and since its last version. */
  age: [published: number, updated?: number]
}

const day = 24 * 3600_000
const before = (planted: number, days: number) => new Date(planted - days * day).toISOString()

/** One that an earlier start has planted was `publishedAt` that time, and grows no younger. */
export function modOf(seed: MarketSeed, publishedAt?: string): Mod {
  const { modId, by, name, about, category, tags, isOpen, contentRating, age } = seed
  // Adding the age to the old date gives back the moment of the first planting. With an age of
  // [96, 9], the mod keeps its `publishedAt` and its update falls 87 days after it. A date that
  // can't be parsed makes `toISOString` throw.
  const planted = publishedAt ? Date.parse(publishedAt) + age[0] * day : Date.now()
  return {
    modId,
    accountId: String(2000 + by),
    name,
    description: about,
    category,
    tags,
    isOpen,
    contentRating,
    parentModId: seed.madeFrom,
    hasOpenAncestor: !!seed.madeFrom,
    plans: plansOf(seed, planted),
    publishedAt: before(planted, age[0]),
    updatedAt: before(planted, age[1] ?? age[0]),
    versions: [
      {
        version: age[1] === undefined ? '1.0.0' : '1.1.0',
        source: {
          industryFields: { mainPrompt: seed.rules, prefixRules: '', suffixRules: '' },
          card: cardOf(seed),
        },
      },
    ],
  }
}

/**
 * Only priced plans are listed, and a seed without prices has no plans at all. The negative day
 * count puts `endsAt` after `planted`, and one discount holds for each of the plans.
 */
function plansOf({ prices, discount }: MarketSeed, planted: number): ModPlan[] | undefined {
  if (!prices) return undefined
  return Object.entries(prices).map(([plan, basePointPrice]) => ({
    plan: plan as Plan,
    enabled: true,
    basePointPrice,
    discountPercent: discount?.percent ?? 0,
    ...(discount && { endsAt: before(planted, -discount.days) }),
  }))
}

const intro = told('Such as: ', '例如：', '例：', '예: ')

/**
 * The gauge comes before the choice, and either may be missing. Begins 32 and changes 7 read
 * "Begins at 32, changes by up to 7."
 */
function cardOf({ card }: MarketSeed): Mod['versions'][0]['source']['card'] {
  if (!card) return undefined
  const { title, look, gauge, choice } = card
  const [preset, accent] = look
  const values = choice?.values
  return {
    enabled: true,
    title,
    style: { preset, accent },
    fields: [
      ...(gauge
        ? [
            {
              label: gauge.label,
              type: 'progress' as const,
              max: gauge.max ?? 100,
              rule: `Begins at ${gauge.begins}, changes by up to ${gauge.changes}.`,
            },
          ]
        : []),
      ...(choice && values
        ? [
            {
              label: choice.label,
              type: choice.isAnswer ? ('choice' as const) : ('tag' as const),
              rule: told(
                intro.en + values.en,
                intro['zh-Hans'] + values['zh-Hans'],
                intro.ja + values.ja,
                intro.ko + values.ko,
              ),
            },
          ]
        : []),
    ],
  }
}
