import type { Store } from '../store/store'
import {
  deletedStories,
  forgetUnreadStory,
  remainsOf,
  untitled,
  type DeletedStory,
} from '../stories/deletedStory'
import { playThroughs, playThroughsOf } from '../stories/playThrough'
import { lastOpenPremises, mayPlay, premises, type Premise } from '../stories/premise'
import { keepPictures } from '../uploads/keepPictures'

/** Deletes a story. Whoever has played it goes on reading that, so that what this shows remains. */
export async function deleteStory(
  store: Store,
  story: Premise,
  remains = openTextOf(store, story),
) {
  const { premiseId: id, accountId } = story
  if (isReadByOthers(store, story))
    await keepPictures(store, accountId, remains, { kind: deletedStories.name, id })
  store.transaction(() => {
    store.put(deletedStories, remains)
    store.forget(premises, id)
  })
  await forgetUnreadStory(store, id)
}

/** What only the author has played goes with the author. */
const isReadByOthers = (store: Store, { premiseId, accountId }: Premise) =>
  store.count(playThroughs, premiseId) > playThroughsOf(store, accountId, premiseId).length

/** What its readers have seen, which isn't what its author has written since it was closed. */
function openTextOf(store: Store, story: Premise): DeletedStory {
  const { premiseId } = story
  const known = mayPlay(story) ? story : store.get(lastOpenPremises, premiseId)
  return remainsOf(known ?? (isReadByOthers(store, story) ? untitled(premiseId) : story))
}
