import { prizesOf, type PoolType, type Prize, type RewardTier } from './pools'

type Random = () => number

/** Between so many tiles and half as many again, the reel has room to turn before it stops. */
const leadTiles = 20
const tailTiles = 6

/**
 * The tiles of a chest's reel, and the one at which it stops: what was won. Chance and a little
 * showmanship choose the others.
 */
export function reelOf(pool: PoolType, tier: RewardTier, random: Random = Math.random) {
  const prizes = prizesOf(pool)
  const top = prizes.length - 1
  const tile = (index: number) => prizes[Math.min(index, top)]!
  const below = (count: number) => Math.floor(random() * count)
  const won = prizes.findIndex((prize) => prize.tier === tier)

  const lead = Array.from({ length: leadTiles }, (_, position) =>
    tile(highlights[position] === undefined ? oftenLow(random()) : top - highlights[position]),
  )
  const approach = Array.from({ length: 1 + below(3) }, () => tile(1 + below(2)))
  const nearMiss = [tile(won + 2), ...(random() > 0.4 ? [tile(won + 1)] : [])]
  const before: Prize[] = [...lead, ...approach, ...nearMiss]
  const tail = Array.from({ length: tailTiles }, () => tile(below(3)))
  return { tiles: [...before, tile(Math.max(won, 0)), ...tail], stop: before.length }
}

/** Places that show how much there is to win, counted from the highest tier. */
const highlights: Record<number, number> = { 3: 0, 8: 1, 13: 0, 17: 2 }

function oftenLow(chance: number): number {
  if (chance < 0.35) return 0
  if (chance < 0.6) return 1
  return chance < 0.8 ? 2 : 3
}
