/*
 * Loads the rankings of one entry side by side and keeps the state of each under its key. One that
 * fails leaves the others untouched, and a newer call of `fetchAll` makes the answers of older
 * ones void.
 */
import { shallowRef } from 'vue'
import { useLatest } from '@/ui/lazy/useLatest'
import { loadRanking, type Ranked } from './client'
import { fisherYatesShuffle } from './shuffle'
import { ENTRY_SUBS_MAP, type RankingEntry, type RankingSubMeta } from './subRankings'

const railLimit = 10

type Rail = { state: 'loading' } | { state: 'failed' } | { state: 'here'; rows: Ranked[] }

/** The rankings of an entry, each loading by itself. */
export function useRails() {
  const rails = shallowRef<Record<string, Rail>>({})
  const ask = useLatest()

  function fetchAll(entry: RankingEntry, zone: string) {
    const isLatest = ask()
    const subs = ENTRY_SUBS_MAP[entry]
    const put = (meta: RankingSubMeta, rail: Rail) => {
      // Replaces the whole record, as a shallow ref doesn't notice a change inside it. The check
      // drops answers that arrive after another `fetchAll` has begun.
      if (isLatest()) rails.value = { ...rails.value, [meta.key]: rail }
    }
    // Done before the first answer can come in, so rails of the previous entry vanish at once.
    rails.value = Object.fromEntries(subs.map(({ key }) => [key, { state: 'loading' }]))
    for (const meta of subs)
      loadRanking(entry, meta, { offset: 0, limit: railLimit, zone }).then(
        ({ rows, isOpen }) =>
          put(meta, { state: 'here', rows: isOpen ? fisherYatesShuffle(rows) : rows }),
        (error) => {
          console.error('[RankingEntryRails] fetch failed', entry, meta.key, error)
          put(meta, { state: 'failed' })
        },
      )
  }

  return { rails, fetchAll }
}
