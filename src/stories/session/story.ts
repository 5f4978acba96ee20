/*
 * Fills the session state with the premise, its stat systems and then the cast. Each answer is
 * stored as soon as it arrives, so when requireRecord throws at the cast, the next call finds the
 * premise in place and goes on from there.
 */
import { t } from '@/i18n'
import { readCast } from '../cast'
import { readList, type StoryPremise, type StoryStatSystem } from '../premise'
import { requireRecord } from './records'
import type { StoryState } from './state'
import type { StorySurroundings } from './surroundings'

/** What is played, and who is in it. What is known already isn't asked for again. */
export async function loadStory(state: StoryState, around: StorySurroundings) {
  const { premiseId } = state
  if (!state.premise) {
    const path = '/story/premise/detail'
    const failed = t('sp.loadFailed')
    const premise = await requireRecord<StoryPremise>(failed, around, 'GET', path, { premiseId })
    state.premise = premise
    takeStatSystems(state, premise)
  }
  // An empty cast counts as not loaded, and is asked for at the next call too.
  if (!state.cast.length) {
    const path = '/story/premise/role/list'
    const failed = t('sp.loadRolesFailed')
    state.cast = readCast(await requireRecord(failed, around, 'GET', path, { premiseId }))
  }
}

export interface SentStatSystems {
  statSystems?: StoryStatSystem[] | string
  statName?: string
}

export function takeStatSystems(state: StoryState, { statSystems, statName }: SentStatSystems) {
  // A list that can't be read leaves the earlier one; so does an empty name.
  state.statSystems = readList(statSystems) ?? state.statSystems
  state.statName = statName || state.statName
}
