import { seedOnce } from '../../store/seed'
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

/**
 * Each is planted once, so that a deleted one stays away. An older store has had them all: what it
 * lacks was deleted.
 */
export function seedStories(store: Store) {
  const isOlder = store.list(premises, { limit: 1 }).length > 0
  const plant = (premiseId: string, seed: StorySeed) => (into: Store) =>
    isOlder || into.put(premises, premiseOf(premiseId, seed))
  const seeds = Object.entries(stories).map(([id, seed]) => [`story ${id}`, plant(id, seed)])
  seedOnce(store, Object.fromEntries(seeds))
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
