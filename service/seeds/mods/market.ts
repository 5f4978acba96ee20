import { mods } from '../../mods/mod'
import type { Store } from '../../store/store'
import { marketPlay } from './marketPlay'
import { modOf, type MarketSeed } from './marketSeed'
import { marketStatus } from './marketStatus'
import { marketTales } from './marketTales'
import { marketTools } from './marketTools'

const seeds: MarketSeed[] = [...marketStatus, ...marketPlay, ...marketTales, ...marketTools]

/** What others offer. Every shelf of the market has something to show. */
export function seedMarket(store: Store) {
  for (const seed of seeds) store.put(mods, modOf(seed, store.get(mods, seed.modId)?.publishedAt))
}
