/*
 * Fetches the comments on one proposal and tracks how that goes. A rising comment count, a
 * reconnect after a failure and outside callers all start the same load, and useLatest lets only
 * the newest request write its result.
 */
import { ref, shallowRef, watch } from 'vue'
import { onReconnect } from '@/platform/pages'
import { useLatest } from '@/ui/lazy/useLatest'
import {
  listComments,
  type ContributionComment,
  type ModContribution,
} from '../client/contributions'

/** What both sides of a proposal have said about it. Asked for only where that is something. */
export function useComments(contribution: () => ModContribution) {
  const comments = shallowRef<ContributionComment[]>([])
  const state = ref<'loaded' | 'loading' | 'failed'>('loaded')
  const ask = useLatest()

  async function load() {
    const isLatest = ask()
    state.value = 'loading'
    try {
      const found = await listComments(contribution().contributionId)
      if (!isLatest()) return
      comments.value = found
      state.value = 'loaded'
    } catch (error) {
      console.warn('The comments on a proposal did not load:', error)
      if (isLatest()) state.value = 'failed'
    }
  }

  // From 2 comments held to a count of 3 the whole list is asked for again; a count of 0, or one
  // that falls, asks for nothing.
  watch(
    () => contribution().commentCount,
    (count) => count > comments.value.length && load(),
    { immediate: true },
  )
  onReconnect(() => state.value === 'failed' && load())

  return { comments, state, load }
}
