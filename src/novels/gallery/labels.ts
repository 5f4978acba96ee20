import { hasText, t } from '@/i18n'

/** Names by which services call a category. What is unknown shows as it is called. */
export function categoryLabel(category = ''): string {
  const key = `galgame.gallery.categories.${category === 'romantic' ? 'romance' : category}`
  return hasText(key) ? t(key as 'galgame.gallery.categories.plot') : category
}

export function endingLabel(type: string): string {
  const key = `galgame.gallery.endingTypes.${type}`
  return hasText(key) ? t(key as 'galgame.gallery.endingTypes.good') : type
}

/** What was found, then the rest, both in the author's order. */
export function foundFirst<Item>(
  items: Item[],
  isFound: (item: Item) => boolean,
  order: (item: Item) => number | undefined,
): Item[] {
  return [...items].sort(
    (one, other) =>
      Number(isFound(other)) - Number(isFound(one)) || (order(one) ?? 0) - (order(other) ?? 0),
  )
}
