/*
 * Maps the battle tag names to the components that draw them, keyed as a reply writes them.
 */
import type { ResolverTable } from '../../registry'
import BattleAction from './BattleAction.vue'
import BattleDamage from './BattleDamage.vue'
import BattleTurn from './BattleTurn.vue'

export const battleResolvers: ResolverTable = {
  action: BattleAction,
  damage: BattleDamage,
  turn: BattleTurn,
}
