import { t } from '@/i18n'
import { readCast } from '../cast'
import { readList, type StoryPremise, type StoryStatSystem } from '../premise'
import { askFor } from './records'
import type { StoryState } from './state'
import type { StorySurroundings } from './surroundings'

/** What ends a start: a step that got no good answer, in words for the reader. */
export class StartFailure extends Error {}

/** What is played, and who is in it. What is known already isn't asked for again. */
export async function loadStory(state: StoryState, around: StorySurroundings) {
  const { premiseId } = state
  if (!state.premise) {
    const path = '/story/premise/detail'
    const premise = await askFor<StoryPremise>(around, 'GET', path, { premiseId })
    if (!premise) throw new StartFailure(t('sp.loadFailed'))
    state.premise = premise
    takeStatSystems(state, premise)
  }
  if (!state.cast.length) {
    const roles = await askFor(around, 'GET', '/story/premise/role/list', { premiseId })
    if (!roles) throw new StartFailure(t('sp.loadRolesFailed'))
    state.cast = readCast(roles)
  }
}

export interface SentStatSystems {
  statSystems?: StoryStatSystem[] | string
  statName?: string
}

export function takeStatSystems(state: StoryState, { statSystems, statName }: SentStatSystems) {
  state.statSystems = readList(statSystems) ?? state.statSystems
  state.statName = statName || state.statName
}
