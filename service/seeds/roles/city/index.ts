import type { RoleSeeds } from '../roleSeed'
import { adrian } from './adrian'
import { celeste } from './celeste'
import { hana } from './hana'
import { ines } from './ines'
import { julian } from './julian'
import { matteo } from './matteo'
import { noor } from './noor'
import { theo } from './theo'

/** City lives: neighbours, rivals, night buses. */
export const city = {
  'adrian-counsel': adrian,
  'noor-pastry': noor,
  'theo-neighbour': theo,
  'celeste-violin': celeste,
  'matteo-chef': matteo,
  'ines-florist': ines,
  'julian-rival': julian,
  'hana-nightbus': hana,
} satisfies RoleSeeds
