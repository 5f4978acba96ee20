import type { Store } from '../store/store'
import { playThroughs, playThroughsOf } from '../stories/playThrough'
import { premises, type Premise } from '../stories/premise'
import { remainsOf } from '../stories/remains'
import { keepPictures } from '../uploads/keepPictures'

/** Deletes a story. Whoever has played it goes on reading that, so that what this shows remains. */
export async function deleteStory(store: Store, premise: Premise) {
  const { premiseId, accountId } = premise
  const remains = remainsOf(premise)
  const plays = () => store.count(playThroughs, premiseId)
  // What only the author has played goes with the author.
  if (plays() > playThroughsOf(store, accountId, premiseId).length)
    await keepPictures(store, accountId, remains)
  if (plays()) store.put(premises, remains)
  else store.delete(premises, premiseId)
}
