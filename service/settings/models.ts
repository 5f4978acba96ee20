/*
 * Answers with the seed's model groups, put into the reader's language and with scores estimated
 * for the asked context level. Each group passes through describe, which hands each variant on to
 * estimate. Both build new objects where something differs, so that the seed keeps its own values
 * for the next request.
 */
import type { LocaleCode } from '@/i18n'
import type { ModelGroup, ModelOption, ModelVariant } from '@/chat/settings/models/model'
import { endpoint } from '../frame/endpoint'
import { number, optional, text } from '../frame/fields'
import { wordsIn, type Words } from '../roles/words'
import { modelGroups } from '../seed/models'

/** Families as the seed has them: described in every language. */
export type SeededFamily = Omit<ModelOption, 'description'> & { description: Words }
export type SeededGroup = { group: Words; families: SeededFamily[] }

const list = endpoint(
  'GET',
  '/ai/character/modelListV2',
  { fields: { contextLevel: optional(number), roleId: optional(text), scene: optional(text) } },
  ({ fields: { contextLevel = 1 }, language }) =>
    modelGroups.map((group) => describe(group, language, contextLevel)),
)

function describe({ group, families }: SeededGroup, language: LocaleCode, level: number) {
  return {
    group: wordsIn(language, group),
    families: families.map((family) => ({
      ...family,
      description: wordsIn(language, family.description),
      variants: family.variants?.map((lane) => estimate(lane, level)),
    })),
  } satisfies ModelGroup
}

/** A longer context costs more to read. */
function estimate(lane: ModelVariant, level: number): ModelVariant {
  if (lane.billingType !== 'dynamic') return lane
  // Level 1 gives a factor of 1, level 3 gives 1.6, and from level 6 on it stays at 2.5: an
  // estimate of 10 becomes 25. A missing estimate counts as 1.
  const factor = 1 + 0.3 * (Math.min(level, 6) - 1)
  const scaled = (score = 1) => Math.round(score * factor)
  return {
    ...lane,
    estMinScore: scaled(lane.estMinScore),
    estMaxScore: scaled(lane.estMaxScore),
  }
}

export const modelEndpoints = [list]
