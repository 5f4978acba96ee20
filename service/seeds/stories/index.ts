import type { Store } from '../../store/store'
import { premises, type Premise } from '../../stories/premise'
import { saltCrown } from './saltCrown'
import { houseOfEchoes, lastOrbitDiner, paperTigers, winterLetters } from './shortStories'
import { premiseOf, type StorySeed } from './storySeed'
import { tideMuseum } from './tideMuseum'

/** Lists begin with the last one for as long as nobody has played any. */
const stories: Record<string, StorySeed> = {
  'house-of-echoes': houseOfEchoes,
  'paper-tigers': paperTigers,
  'winter-letters': winterLetters,
  'last-orbit-diner': lastOrbitDiner,
  'salt-crown': saltCrown,
  'tide-museum': tideMuseum,
}

/** An older store has had them all: what it lacks was deleted. */
export function seedStories(store: Store) {
  const known = store.list(premises)
  if (!known.some(({ cast }) => cast))
    for (const [id, seed] of Object.entries(stories)) store.add(premises, premiseOf(id, seed))
  for (const cover of known) if (!cover.cast) store.put(premises, told(cover))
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
