import type { ParamValues } from '@/mods'
import type { Mod, SpokenSource } from '../../mods/mod'

/** A mod that takes part in the replies, with what its user has set. */
export interface ActiveMod {
  mod: Mod
  version: string
  source: SpokenSource
  values: ParamValues
}
