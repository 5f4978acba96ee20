import type { BattleState } from '../markup/stateBlock'
import { computePercent } from './figures'
import { isRecord } from './records'

/** Who stands in a fight, in the order in which the reply names them. */
export const combatantsOf = ({ combatants, current }: BattleState) =>
  Object.entries(combatants ?? {})
    .filter(([, combatant]) => isRecord(combatant))
    .map(([name, { hp, max_hp, mp, buffs }]) => ({
      name,
      hp: hp ?? 0,
      max_hp: max_hp ?? 0,
      mp: mp ?? undefined,
      buffs: Array.isArray(buffs) ? buffs : [],
      percent: Math.round(computePercent(hp, max_hp)),
      isCurrent: name === current,
    }))
