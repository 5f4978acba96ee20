import { realClock } from '@/platform/clock'
import type { Store } from '../store/store'
import { configuredModel } from '../model/languageModel'
import { scriptedNovels } from './writer/builtIn'
import { modelNovels } from './writer/modelNovels'
import type { NovelWriter } from './writer/novelWriter'
import { NovelDesk } from './NovelDesk'
import { activeSession, removeGames, removeOldGames, type NovelSession } from './session'

const desks = new WeakMap<Store, NovelDesk>()

/** Lets endpoints that are called with the desk's store act on it. */
export function openNovelDesk(surroundings: ConstructorParameters<typeof NovelDesk>[0]) {
  const desk = new NovelDesk(surroundings)
  desks.set(surroundings.store, desk)
  return desk
}

export const deskOf = (store: Store) => desks.get(store)!

/** The desk of a service that people use. */
export function openRealNovelDesk(store: Store) {
  return openNovelDesk({ store, clock: realClock, writer: chosenWriter })
}

const scripted = scriptedNovels(realClock)

const chosenWriter: NovelWriter = (task, pen) => {
  const model = configuredModel(task.model)
  return (model ? modelNovels(model) : scripted)(task, pen)
}

/** All games of a novel that the account has begun, with their saves. */
export async function deleteGames(store: Store, session: NovelSession) {
  await removeOldGames(store, session)
  // Another device may have begun a new one since, whose next turn is being written.
  const running = activeSession(store, session.accountId, session.projectId)
  if (running) deskOf(store).abandon(running.sessionId)
  removeGames(store, session)
}
