/*
 * Gathers the parts of the league page, each loading and failing by itself, and derives from them
 * the shown month, its rows and the user's own place. The selected month steers the board alone;
 * the other parts load once at the start, and again after a failure when the network is back.
 */
import { computed, ref } from 'vue'
import { useSession } from '@/account'
import { requestUrl } from '@/api/endpoints'
import { load } from '@/api/load'
import type { LeaderboardRow } from './client'
import { isRanked } from './league'
import { usePart } from './usePart'

/** The monthly league as the service tells of it. */
export function useLeague() {
  const session = useSession()
  const config = usePart(() => load(requestUrl.campaignConfig))
  const progress = usePart(() => load(requestUrl.campaignProgress))
  const periods = usePart(() => load(requestUrl.campaignPeriods))
  const awards = usePart(() => load(requestUrl.campaignAwards))
  // Reads refs that are declared further down, which works because nothing is asked before the
  // first load.
  const board = usePart(() => {
    const period = isCurrent.value ? undefined : selected.value
    return load(requestUrl.campaignLeaderboard, { type: 'main', page: 1, size: 50, period })
  })

  /** The month that is shown; empty is the running one. */
  const selected = ref('')
  const currentPeriod = computed(() => periods.answer?.current ?? '')
  const isCurrent = computed(() => !selected.value || selected.value === currentPeriod.value)

  function select(period: string) {
    // A part keeps its old answer while loading, so another month's rows would stand under the new
    // one. Choosing the same month again keeps them.
    if (period !== selected.value) board.answer = undefined
    selected.value = period
    // Comes after the new selection, which the request reads as it starts.
    void board.load()
  }

  const rank = computed(() => progress.answer?.currentRank ?? 0)
  const rows = computed(() => board.answer?.list ?? [])
  // The user's rank belongs to the running month, so no row of a past one is marked.
  const isOwn = (row: LeaderboardRow) =>
    isCurrent.value && isRanked(rank.value) && row.rank === rank.value

  /** Below the first page the user's own row stands by itself. */
  const isPinned = computed(
    () => isCurrent.value && isRanked(rank.value) && !rows.value.some(isOwn),
  )
  const inviteCode = computed(() => progress.answer?.inviteCode || session.accountId)

  for (const part of [config, progress, periods, awards, board]) void part.load()

  return {
    config,
    progress,
    periods,
    awards,
    board,
    selected,
    currentPeriod,
    isCurrent,
    select,
    rank,
    rows,
    isOwn,
    isPinned,
    inviteCode,
  }
}

export type League = ReturnType<typeof useLeague>
