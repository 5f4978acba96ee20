import type { ModelOption } from './model'

export const FREE_MODEL_BASE = 'VelmoraFree'

/** Free models are numbered: "VelmoraFree-1". */
export const isFreeModelValue = (value: string | undefined): boolean =>
  value === FREE_MODEL_BASE || !!value?.startsWith(`${FREE_MODEL_BASE}-`)

/** Puts all families that are wholly free into one, where the first of them stood. */
export function mergeFreeModelFamilies(
  families: readonly ModelOption[],
  name = '免費模型',
): readonly ModelOption[] {
  const free = families.filter(
    ({ variants }) => variants?.length && variants.every(({ value }) => isFreeModelValue(value)),
  )
  const [first] = free
  if (!first) return families
  const merged: ModelOption = {
    ...first,
    family: name,
    isFreeModelGroup: true,
    variants: free.flatMap(({ variants = [] }) => variants),
  }
  return families
    .filter((family) => family === first || !free.includes(family))
    .map((family) => (family === first ? merged : family))
}
