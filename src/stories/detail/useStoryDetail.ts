/*
 * Loads a story and its cast side by side as soon as it is set up, and keeps the result in one
 * reactive object. Failures become states or an empty cast instead of exceptions, so loadAll can
 * be called again to retry. A later call makes the earlier one stop before it writes its results.
 */
import { reactive } from 'vue'
import { load, RefusedError } from '@/api/load'
import { useLatest } from '@/ui/lazy/useLatest'
import { readCast, type CastMember } from '../cast'
import type { StoryPremise } from '../premise'
import { worldbookName } from '../worldbook'

interface StoryDetail {
  state: 'loading' | 'shown' | 'missing' | 'failed'
  premise?: StoryPremise
  cast: CastMember[]
  /** Undefined while it is on its way. */
  worldbook?: string
}

/** What the page of a story shows. */
export function useStoryDetail(premiseId: string) {
  const detail = reactive<StoryDetail>({ state: 'loading', cast: [] })
  const ask = useLatest()

  async function loadAll() {
    const isLatest = ask()
    detail.state = 'loading'
    // Neither call rejects: the premise turns into a word for what went wrong, the cast into an
    // empty list.
    const [premise, cast] = await Promise.all([loadPremise(), loadCast()])
    if (!isLatest()) return
    if (typeof premise === 'string') return (detail.state = premise)
    // The story is shown before the worldbook's name is known, which follows in a second step and
    // is checked again for being the latest.
    Object.assign(detail, { premise, cast, state: 'shown' })
    if (!premise.worldbookId) return
    const name = await worldbookName(premise.worldbookId)
    if (isLatest()) detail.worldbook = name
  }

  async function loadPremise(): Promise<StoryPremise | 'missing' | 'failed'> {
    try {
      const answer = await load('/story/premise/detail', { premiseId })
      // Number also accepts the code as a string, "-1".
      if (Number(answer.code) === -1) return 'missing'
      const premise = answer.data
      return !premise || premise.unpublished === true ? 'missing' : premise
    } catch (error) {
      console.warn('Story detail load failed', error)
      return error instanceof RefusedError && error.statusCode === 404 ? 'missing' : 'failed'
    }
  }

  /** A story can be entered without knowing who is in it. */
  async function loadCast(): Promise<CastMember[]> {
    try {
      const answer = await load('/story/premise/role/list', { premiseId })
      // The list may lie under data or be the answer itself.
      return readCast(answer.data ?? answer)
    } catch (error) {
      console.warn('Story roles load failed', error)
      return []
    }
  }

  void loadAll()
  return { detail, loadAll }
}
