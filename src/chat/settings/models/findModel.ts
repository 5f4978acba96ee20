import type { ModelGroup, ModelOption, ModelVariant } from './model'

/** The lane of a model value, with what its family knows for it. */
export function findModelByValue(
  groups: readonly ModelGroup[] | undefined,
  value: string | undefined,
): ModelVariant | null {
  if (!value) return null
  for (const { families = [], models = [] } of groups ?? []) {
    for (const family of families) {
      const lane = family.variants?.find((variant) => variant.value === value)
      if (lane) return withFamily(lane, family)
    }
    const plain = models.find((model) => model.value === value)
    if (plain) return plain
  }
  return null
}

/** What a lane doesn't know of itself, its family knows. */
export const withFamily = (lane: ModelVariant, family: ModelOption): ModelVariant => ({
  ...lane,
  family: family.family || lane.family,
  isCacheStable: lane.isCacheStable || family.isCacheStable,
  contextBudgetOptions: lane.contextBudgetOptions ?? family.contextBudgetOptions,
})
