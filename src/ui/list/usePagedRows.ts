import { reactive, ref, type Ref } from 'vue'
import { useLatest } from '../lazy/useLatest'
import { wantsSignIn } from './wantsSignIn'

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

interface Position {
  page: number
  cursor?: string
}

/** Pages that are asked for one after another and shown together. */
interface Attempt {
  from: Position
  lastPage: number
  /** Asked after each page: whether those that follow are needed, too. */
  keepsPlace?: () => boolean
  /** Nobody hears that something failed which they haven't asked for. */
  ifLost?: ListState
}

const start: Position = { page: 1 }

/** The life of a list that comes page by page. `rules` is asked anew each time. */
export function usePagedRows<Row>(rows: Ref<Row[]>, rules: () => Rules<Row>) {
  const state = ref<ListState>('loading')
  /** The rows are for members, and the reader is a guest. */
  const isForMembers = ref(false)
  /** No rows follow. That stays so while they are asked for anew. */
  const isWhole = ref(false)
  const ask = useLatest()
  let next = start
  /** What fails is asked for again as it was, and never skipped. */
  let last: Attempt = { from: start, lastPage: 1 }

  async function load(attempt: Attempt) {
    last = attempt
    const { from, lastPage, keepsPlace = () => true, ifLost = 'failed' } = attempt
    const isLatest = ask()
    const arrived: Row[] = []
    let position = from
    let more: ListPage<Row>['more']
    try {
      do {
        const answer = await rules().load(position.page, position.cursor)
        if (!isLatest()) return
        arrived.push(...answer.rows)
        more = answer.more
        position = { page: position.page + 1, cursor: typeof more === 'string' ? more : undefined }
      } while (more && position.page <= lastPage && keepsPlace())
    } catch (error) {
      if (!isLatest()) return
      console.warn(`Page ${position.page} of a list did not load`, error)
      isForMembers.value = wantsSignIn(error)
      state.value = ifLost
      return
    }
    rows.value = join(from === start ? [] : rows.value, arrived)
    next = position
    isWhole.value = !more
    state.value = more ? 'open' : 'ended'
  }

  /** Reactive rows, so that whoever changes one in place sees it change. */
  function join(shown: Row[], arrived: Row[]): Row[] {
    const { rowKey, keep } = rules()
    const byKey = new Map(shown.map((row) => [rowKey(row), row]))
    for (const row of arrived) {
      const known = byKey.get(rowKey(row))
      byKey.set(rowKey(row), known === undefined ? row : keep(known, row))
    }
    return reactive([...byKey.values()]) as Row[]
  }

  /** The next page, or once more what failed. */
  function loadMore() {
    if (state.value !== 'open' && state.value !== 'failed') return
    const attempt = state.value === 'failed' ? last : { from: next, lastPage: next.page }
    state.value = 'loading'
    return load(attempt)
  }

  /**
   * Begins again at the first page. The rows stay until the new ones are here: as many pages as
   * before where the reader's place is to be kept, who may have left the top only meanwhile.
   */
  function refresh({ keepsPlace = (): boolean => false, isAsked = true } = {}) {
    if (!rows.value.length) return restart()
    const isIdle = state.value === 'open' || state.value === 'ended'
    const before = isIdle ? state.value : last.ifLost
    state.value = 'refreshing'
    const ifLost = isAsked ? undefined : before
    return load({ from: start, lastPage: next.page - 1, keepsPlace, ifLost })
  }

  /** Begins again with an empty list. */
  function restart() {
    rows.value = []
    isWhole.value = false
    next = start
    state.value = 'loading'
    return load({ from: start, lastPage: 1 })
  }

  return { state, isForMembers, isWhole, loadMore, refresh, restart }
}
