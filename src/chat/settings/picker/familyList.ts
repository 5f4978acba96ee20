import { getContextControlMode } from '../models/contextBudget'
import { dedupeFamilies, pinFamilyToTop } from '../models/families'
import { withFamily } from '../models/findModel'
import { mergeFreeModelFamilies } from '../models/freeModels'
import type { ModelGroup, ModelOption, ModelVariant } from '../models/model'
import { sortFamilies, type SortMode } from '../models/sortFamilies'
import { ALL_CATEGORY } from './browsedCategory'

/** A family whose lanes know all that it knows. */
export type Family = ModelOption & { variants: ModelVariant[] }

export interface Choice {
  search: string
  sortMode: SortMode
  /** Only the largest context will do. */
  isLargest: boolean
  /** The lane that is selected now, and the one whose family stays first. */
  selected: string
  pinned: string
  freeName: string
}

export const familiesOf = (groups: readonly ModelGroup[], category: string): Family[] =>
  groups
    .filter(({ group }) => category === ALL_CATEGORY || group === category)
    .flatMap(({ families = [] }) => families)
    .map((family) => ({
      ...family,
      variants: (family.variants ?? []).map((lane) => withFamily(lane, family)),
    }))

/** What the list shows, from top to bottom. */
export function listedFamilies(families: readonly Family[], choice: Choice): Family[] {
  const readable = choice.isLargest ? families.flatMap(withLargestOnly) : families
  const merged = mergeFreeModelFamilies(readable, choice.freeName)
  const found = dedupeFamilies(merged).filter((family) => isNamed(family as Family, choice.search))
  const sorted = sortFamilies(found, choice.sortMode, {
    primaryVariantOf: (family) => primaryLane(family as Family, choice.selected),
  })
  return pinFamilyToTop(sorted, choice.pinned) as Family[]
}

/** The lane that speaks for a family. */
export const primaryLane = ({ variants }: Family, selected: string) =>
  variants.find(({ value }) => value === selected) ?? variants[0]

const isStable = (model: ModelOption | ModelVariant) => getContextControlMode(model) === 'stable'

/** Whoever reads the largest context sees only models that can. */
function withLargestOnly(family: Family): Family[] {
  if (!family.isSupportMax || isStable(family) || family.variants.some(isStable)) return []
  return [{ ...family, variants: family.variants.filter((lane) => lane.isSupportMax) }]
}

function isNamed({ family, variants }: Family, search: string): boolean {
  const wanted = search.trim().toLowerCase()
  const names = [family, ...variants.flatMap(({ channelLabel, name }) => [channelLabel, name])]
  return !wanted || names.some((name) => name?.toLowerCase().includes(wanted))
}
