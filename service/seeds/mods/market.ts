import { pastFigures } from '../../mods/market/figures'
import { mods } from '../../mods/mod'
import type { Store } from '../../store/store'
import { marketPlay } from './marketPlay'
import { figuresOf, modOf, type MarketSeed } from './marketSeed'
import { marketStatus } from './marketStatus'
import { marketTales } from './marketTales'
import { marketTools } from './marketTools'

const seeds: MarketSeed[] = [...marketStatus, ...marketPlay, ...marketTales, ...marketTools]

/** How far the official ones have come. */
const official: Parameters<typeof figuresOf>[0][] = [
  {
    modId: 'lantern-hours',
    acquirers: 91_400,
    pace: 0,
    stars: [20, 31, 90, 410, 1130],
  },
  {
    modId: 'crooked-coin',
    acquirers: 88_900,
    pace: 0,
    stars: [31, 40, 122, 380, 870],
  },
  {
    modId: 'weather-glass',
    acquirers: 17_300,
    pace: 6,
    stars: [4, 7, 25, 121, 340],
  },
  {
    modId: 'letters-home',
    acquirers: 12_100,
    stars: [6, 4, 19, 70, 233],
  },
  {
    modId: 'stage-play',
    acquirers: 6800,
    stars: [3, 5, 17, 49, 120],
  },
  { modId: 'borrowed-compass', acquirers: 3900, pace: 9, stars: [2, 4, 11, 40, 77] },
  { modId: 'grand-bestiary', acquirers: 1200, pace: 2, stars: [4, 6, 9, 22, 41] },
  { modId: 'endless-atlas', acquirers: 640, pace: 2, stars: [2, 3, 8, 9, 12] },
  { modId: 'open-cipher', acquirers: 210, stars: [0, 0, 1, 1, 1] },
]

/** What others offer. Every shelf, order and filter of the market has something to show. */
export function seedMarket(store: Store) {
  for (const seed of seeds) {
    store.put(mods, modOf(seed))
    store.put(pastFigures, figuresOf(seed))
  }
  for (const figures of official) store.put(pastFigures, figuresOf(figures))
}
