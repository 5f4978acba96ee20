import type { Store } from '../../store/store'
import { premises, type Premise } from '../../stories/premise'
import { saltCrown } from './saltCrown'
import { houseOfEchoes, lastOrbitDiner, paperTigers, winterLetters } from './shortStories'
import { premiseOf, type StorySeed } from './storySeed'
import { tideMuseum } from './tideMuseum'

const stories: Record<string, StorySeed> = {
  'tide-museum': tideMuseum,
  'salt-crown': saltCrown,
  'last-orbit-diner': lastOrbitDiner,
  'winter-letters': winterLetters,
  'paper-tigers': paperTigers,
  'house-of-echoes': houseOfEchoes,
}

/** Adds those that the store doesn't know yet. */
export function seedStories(store: Store) {
  for (const [premiseId, seed] of Object.entries(stories))
    store.add(premises, premiseOf(premiseId, seed))
  for (const premise of store.list(premises)) if (!premise.cast) store.put(premises, told(premise))
}

/** An older store has only the covers of stories, and nobody but us had written one. */
function told(cover: Premise): Premise {
  const titleOf = ({ title }: Pick<Premise, 'title'>) =>
    typeof title === 'string' ? title : title.en
  const [premiseId, seed] = Object.entries(stories).find(
    ([, { en }]) => en.title === titleOf(cover),
  )!
  const { premiseId: id, playCount } = cover
  return { ...cover, ...premiseOf(premiseId, seed), premiseId: id, playCount }
}
