/** "high" answers the question, "related" may be of interest. */
export type Tier = 'high' | 'related'

interface Relevance {
  /** Where the results that are only related begin, counted within the page. */
  relatedStartIndex?: unknown
}

/** The results of a page, each with its tier: its own, else by its place. */
export function normalizeSearchRelevanceResults<Result extends object>(
  results: readonly Result[],
  relevance?: Relevance | null,
): (Result & { searchRelevanceTier: Tier })[] {
  if (!Array.isArray(results)) return []
  const start = relevance?.relatedStartIndex
  const relatedFrom = typeof start === 'number' && start >= 0 ? start : Infinity
  return results.map((result: Result & { searchRelevanceTier?: Tier }, index) => ({
    ...result,
    searchRelevanceTier: result.searchRelevanceTier || (index >= relatedFrom ? 'related' : 'high'),
  }))
}

/** Whether a run of related results begins here. */
export function shouldShowSearchRelatedDivider(
  results: readonly { searchRelevanceTier?: Tier }[],
  index: number,
): boolean {
  const isRelated = (at: number) => results?.[at]?.searchRelevanceTier === 'related'
  return isRelated(index) && !isRelated(index - 1)
}
