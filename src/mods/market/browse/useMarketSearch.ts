import { computed, onScopeDispose, ref, shallowRef } from 'vue'
import { closeOnBack } from '@/platform/pages'
import type { MarketSort } from '../../client/vocabulary'
import { everything, hasShelves, isNarrowed, noFilters, type SearchChoice } from './marketSearch'

const pause = 300

/** What the user looks for in the market. Each change of `choice` is a new search. */
export function useMarketSearch() {
  const choice = shallowRef(everything)
  /** What stands in the search field, which may be ahead of the search. */
  const text = ref('')
  /** What was chosen in the filter sheet and not yet applied. */
  const draft = ref(noFilters)

  let timer: ReturnType<typeof setTimeout> | undefined
  onScopeDispose(() => clearTimeout(timer))

  const change = (changed: Partial<SearchChoice>) =>
    (choice.value = { ...choice.value, ...changed })

  /** Words that were typed are looked for everywhere, in whatever the filters leave. */
  function applyText({ again = false } = {}) {
    clearTimeout(timer)
    const query = text.value.trim()
    if (query === choice.value.query && !again) return
    const sort = query ? 'relevance' : 'recommended'
    change({ query, sort, isExpanded: false, author: undefined })
  }

  function typed() {
    clearTimeout(timer)
    timer = setTimeout(applyText, pause)
  }

  function searchFor(words: string) {
    text.value = words.trim()
    applyText({ again: true })
  }

  function clear() {
    clearTimeout(timer)
    text.value = ''
    draft.value = noFilters
    choice.value = everything
  }

  function showAuthor(author: NonNullable<SearchChoice['author']>) {
    clear()
    change({ author })
  }

  /** The whole list of a shelf. The way back leads to the shelves again. */
  const expand = (sort: MarketSort) => change({ sort, isExpanded: true })
  closeOnBack(() => choice.value.isExpanded, clear)

  return {
    choice,
    text,
    draft,
    isNarrowed: computed(() => isNarrowed(choice.value)),
    hasShelves: computed(() => hasShelves(choice.value)),
    change,
    typed,
    applyText,
    searchFor,
    clear,
    showAuthor,
    expand,
  }
}

export type MarketSearchState = ReturnType<typeof useMarketSearch>
