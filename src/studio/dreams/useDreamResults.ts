/*
 * Loads the pictures of one task, collects a yes or no for each, and saves the choice. `decide`
 * writes to the picture at `index`, which the page moves. `save` works in two steps, first adding
 * the kept pictures to the gallery and then marking the task complete; `areKept` remembers the
 * first, so a retry after a failed second step adds nothing twice.
 */
import { computed, ref } from 'vue'
import { reasonOr } from '@/api/post'
import { t } from '@/i18n'
import { pageEventBus } from '@/platform/events'
import { onReconnect } from '@/platform/pages'
import { useOneAtATime } from '@/ui/taps/useOneAtATime'
import { tell } from '../wizard/client'
import { choicesOf, keepImages, loadTask, markTask } from './client'

interface Result {
  image: string
  /** Absent until the user has decided. */
  isKept?: boolean
}

/** The pictures of a finished task, of which the user keeps some. `leave` closes the page. */
export function useDreamResults(taskId: string, roleId: string, leave: () => unknown) {
  const results = ref<Result[]>([])
  const state = ref<'loading' | 'loaded' | 'failed'>('loading')

  async function load() {
    state.value = 'loading'
    try {
      results.value = choicesOf(await loadTask(taskId)).map((image) => ({ image }))
      state.value = 'loaded'
    } catch (error) {
      console.warn('The results did not load:', error)
      state.value = 'failed'
    }
  }
  void load()
  // Only after a failure: loading again replaces `results` and would wipe the decisions.
  onReconnect(() => state.value === 'failed' && load())

  const index = ref(0)
  const current = computed(() => results.value[index.value])
  // An empty list isn't decided, though `every` alone would say so.
  const isDecided = computed(
    () => !!results.value.length && results.value.every(({ isKept }) => isKept !== undefined),
  )

  /** The gallery has them, though the task may still be open: nothing can be decided any more. */
  const areKept = ref(false)

  function decide(isKept: boolean) {
    if (current.value && !areKept.value) current.value.isKept = isKept
  }

  const [save, isSaving] = useOneAtATime(async () => {
    const kept = results.value.filter(({ isKept }) => isKept).map(({ image }) => image)
    // With nothing kept there is nothing to add, and the task is just closed.
    if (kept.length && !areKept.value) {
      const { ok, data } = await keepImages(roleId, kept)
      if (!ok) return tell(reasonOr(t('common.networkError'), data))
      areKept.value = true
    }
    const { ok, data } = await markTask(roleId, taskId, 'COMPLETE')
    if (!ok) return tell(reasonOr(t('common.networkError'), data))
    // Told only once the service has closed the task, and before the page goes.
    pageEventBus.emit('taskComplete', {})
    await leave()
  })

  return { results, state, load, index, current, isDecided, areKept, decide, save, isSaving }
}
