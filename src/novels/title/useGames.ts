import { ref, shallowRef } from 'vue'
import { useSession } from '@/account'
import { onReconnect, onShow } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'
import { NovelError, novelClient } from '../client'
import type { Save } from '../records'
import { findProgress } from './progress'

/** What the player has of a novel: a game under way, saves, pictures. */
export function useGames(projectId: string) {
  const session = useSession()
  /** Undefined while nobody can tell. */
  const isPlaying = ref<boolean>()
  const saves = shallowRef<Save[]>([])
  const progress = shallowRef({ unlocked: 0, total: 0 })

  const ask = useLatest()
  /** What can't be told now stays as it was. */
  async function look() {
    if (!session.hasLogin) return
    const isLatest = ask()
    const [active, saved, found] = await Promise.allSettled([
      hasGame(projectId),
      novelClient.getSaveList(projectId),
      findProgress(projectId),
    ])
    if (!isLatest()) return
    if (active.status === 'fulfilled') isPlaying.value = active.value
    // Since the last look a game may have begun.
    else isPlaying.value ||= undefined
    if (saved.status === 'fulfilled') saves.value = saved.value
    if (found.status === 'fulfilled') progress.value = found.value
  }

  let looking = Promise.resolve()
  const lookAgain = () => void (looking = look())
  onShow(lookAgain)
  onReconnect(lookAgain)

  /** Whether a new game could take the place of one that is under way. */
  async function isAtStake() {
    // Another device may have gone on with one that was none when this page opened.
    lookAgain()
    await looking
    return session.hasLogin && isPlaying.value !== false
  }

  return { isPlaying, saves, progress, isAtStake }
}

async function hasGame(projectId: string): Promise<boolean> {
  try {
    return !!(await novelClient.getActiveSession(projectId))?.session?.isBegun
  } catch (error) {
    if (error instanceof NovelError && error.statusCode === 404) return false
    throw error
  }
}
