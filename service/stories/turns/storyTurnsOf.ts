/*
 * Ties a store to the one StoryTurns that works on it, so that endpoints, which are handed only
 * the store, reach the same running turns. A store has to be opened before it is asked for.
 */
import { randomUUID } from 'node:crypto'
import { realClock } from '@/platform/clock'
import type { Store } from '../../store/store'
import { builtInStoryWriter } from '../writer/builtIn'
import { configuredModel } from '../../model/languageModel'
import { modelStoryWriter } from '../writer/modelWriter'
import type { StoryWriter } from '../writer/storyWriter'
import { StoryTurns, type StoryService } from './StoryTurns'

/**
 * Held weakly, so an entry doesn't keep a store alive that nobody else uses.
 */
const known = new WeakMap<Store, StoryTurns>()

/** Lets endpoints that are called with the service's store act on these turns. */
export function openStories(service: StoryService): StoryTurns {
  const turns = new StoryTurns(service)
  known.set(service.store, turns)
  return turns
}

export const storyTurnsOf = (store: Store) => known.get(store)!

/** What stories work with outside of tests. */
export const realStoryService = (store: Store): StoryService => ({
  store,
  clock: realClock,
  newId: randomUUID,
  writer: chosenWriter,
})

const builtIn = builtInStoryWriter(realClock)

const chosenWriter: StoryWriter = (task, pen) => {
  // Looked up for each task; a model that isn't configured leaves the turn to the built-in writer.
  const model = configuredModel(task.model)
  return (model ? modelStoryWriter(model) : builtIn)(task, pen)
}
