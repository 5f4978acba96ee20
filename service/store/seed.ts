import { thisBuild } from './build'
import { defineKind } from './kind'
import type { Store } from './store'

type Steps = Record<string, (store: Store) => void>

const planted = defineKind<{ name: string; by?: number }>({
  name: 'seed',
  id: (seed) => seed.name,
  owner: 'nobody',
})

/** Fills a new store; what people changed or deleted since then stays as they left it. */
export function seedOnce(store: Store, seeds: Steps) {
  store.transaction(() => {
    for (const [name, plant] of Object.entries(seeds)) {
      if (store.get(planted, name)) continue
      plant(store)
      store.put(planted, { name })
    }
  })
}

/**
 * Gives older records what this build expects in them. An update runs again where another build has
 * written since, so it leaves alone what it finds done.
 */
export function updateRecords(store: Store, updates: Steps) {
  const { writer } = store
  if (writer === thisBuild) return
  for (const [name, update] of Object.entries(updates))
    store.transaction(() => {
      if (store.get(planted, name)?.by !== writer) update(store)
      store.put(planted, { name, by: thisBuild })
    })
  // Written last: if the service is ended before, its next start runs the updates again.
  store.writer = thisBuild
}
