import { reactive, ref, type Ref } from 'vue'
import { useLatest } from '../useLatest'

/** One page of a list. `more` tells whether another follows, or is the cursor to ask for it with. */
export interface ListPage<Row> {
  rows: readonly Row[]
  more: boolean | string
}

export type LoadPage<Row> = (page: number, cursor?: string) => Promise<ListPage<Row>>

/** "open": more rows follow, and none are on their way. */
export type ListState = 'loading' | 'refreshing' | 'open' | 'ended' | 'failed'

interface Rules<Row> {
  load: LoadPage<Row>
  rowKey: (row: Row) => PropertyKey
  keep: (shown: Row, arrived: Row) => Row
}

/** The life of a list that comes page by page. `rules` is asked anew each time. */
export function usePagedRows<Row>(rows: Ref<Row[]>, rules: () => Rules<Row>) {
  const state = ref<ListState>('loading')
  const ask = useLatest()
  let next: { page: number; cursor?: string } = { page: 1 }

  /** A page that fails stays the next one, so that it is asked for again and never skipped. */
  async function loadNext() {
    const { page, cursor } = next
    const isLatest = ask()
    try {
      const answer = await rules().load(page, cursor)
      if (!isLatest()) return
      rows.value = join(page === 1 ? [] : rows.value, answer.rows)
      next = { page: page + 1, cursor: typeof answer.more === 'string' ? answer.more : undefined }
      state.value = answer.more ? 'open' : 'ended'
    } catch (error) {
      if (!isLatest()) return
      console.warn(`Page ${page} of a list did not load`, error)
      state.value = 'failed'
    }
  }

  /** Reactive rows, so that whoever changes one in place sees it change. */
  function join(shown: Row[], arrived: readonly Row[]): Row[] {
    const { rowKey, keep } = rules()
    const byKey = new Map(shown.map((row) => [rowKey(row), row]))
    for (const row of arrived) {
      const known = byKey.get(rowKey(row))
      byKey.set(rowKey(row), known === undefined ? row : keep(known, row))
    }
    return reactive([...byKey.values()]) as Row[]
  }

  /** The next page, or the failed one once more. */
  function loadMore() {
    if (state.value !== 'open' && state.value !== 'failed') return
    state.value = 'loading'
    return loadNext()
  }

  /** Begins again at the first page; the rows stay until it is here. */
  function refresh() {
    next = { page: 1 }
    state.value = rows.value.length ? 'refreshing' : 'loading'
    return loadNext()
  }

  /** Begins again with an empty list. */
  function restart() {
    rows.value = []
    return refresh()
  }

  return { state, loadMore, refresh, restart }
}
