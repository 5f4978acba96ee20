import type { ModelOption } from './model'

export const MONOGRAM_HUES = [350, 20, 45, 150, 190, 220, 260, 300] as const

/** What tells a family from others; empty when nothing does. */
export function familyKey({ family, variants }: ModelOption): string {
  const name = family?.trim()
  if (name) return name
  const value = variants?.find((variant) => variant.value)?.value
  return value ? `v:${value}` : ''
}

export function dedupeFamilies(families: readonly ModelOption[]): ModelOption[] {
  const known = new Set<string>()
  return families.filter((family) => {
    const key = familyKey(family)
    const isNew = !key || !known.has(key)
    known.add(key)
    return isNew
  })
}

/** The family of the selected model comes first. */
export function pinFamilyToTop(
  families: readonly ModelOption[],
  value: string | undefined,
): readonly ModelOption[] {
  const pinned =
    value && families.find(({ variants }) => variants?.some((variant) => variant.value === value))
  if (!pinned || pinned === families[0]) return families
  return [pinned, ...families.filter((family) => family !== pinned)]
}

/** The colour behind the first letter of a family without an icon. */
export function monogramHue(text: string): number {
  let sum = 0
  for (let index = 0; index < text.length; index++) sum = (sum + text.codePointAt(index)!) % 100_000
  return MONOGRAM_HUES[sum % MONOGRAM_HUES.length]!
}
