import type { RoleSeeds } from '../roleSeed'
import { dex } from './dex'
import { echo } from './echo'
import { gideon } from './gideon'
import { imara } from './imara'
import { juno } from './juno'
import { kai } from './kai'
import { lark } from './lark'
import { rook } from './rook'
import { seven } from './seven'
import { wren } from './wren'

/** Neon, orbit and what comes after. */
export const future = {
  'kai-netrunner': kai,
  'unit-seven': seven,
  'captain-imara': imara,
  'juno-medic': juno,
  'dex-courier': dex,
  'echo-archive': echo,
  'rook-android': rook,
  'wren-radio': wren,
  'gideon-bunker': gideon,
  'lark-gardener': lark,
} satisfies RoleSeeds
