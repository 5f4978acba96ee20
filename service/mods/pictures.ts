import { coverOf } from '../content/covers'
import { addressOf } from '../frame/pictures'
import type { Mod } from './mod'

/**
 * Where a mod is seen. One picture of its author serves everywhere; until there is any, a seeded mod
 * has the one that the service draws.
 */
export function picturesOf({ modId, avatar, background }: Mod, origin: string) {
  const drawn = coverOf('mods', modId)
  return {
    avatarUrl: addressOf(avatar || background || drawn, origin),
    backgroundUrl: addressOf(background || avatar || drawn, origin),
  }
}
