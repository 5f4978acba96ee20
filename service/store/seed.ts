import { defineKind } from './kind'
import type { Store } from './store'

const planted = defineKind<{ name: string }>({
  name: 'seed',
  id: (seed) => seed.name,
  owner: 'nobody',
})

/** Fills a new store; what people changed or deleted since then stays as they left it. */
export function seedOnce(store: Store, seeds: Record<string, (store: Store) => void>) {
  store.transaction(() => {
    for (const [name, plant] of Object.entries(seeds)) {
      if (store.get(planted, name)) continue
      plant(store)
      store.put(planted, { name })
    }
  })
}
