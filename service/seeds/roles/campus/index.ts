import type { RoleSeeds } from '../roleSeed'
import { bram } from './bram'
import { hale } from './hale'
import { kiko } from './kiko'
import { ren } from './ren'
import { sora } from './sora'
import { yuna } from './yuna'

/** School days, rooftops and night skies. */
export const campus = {
  'yuna-president': yuna,
  'ren-rooftop': ren,
  'sora-surf': sora,
  'mr-hale': hale,
  'kiko-astronomy': kiko,
  'bram-coach': bram,
} satisfies RoleSeeds
