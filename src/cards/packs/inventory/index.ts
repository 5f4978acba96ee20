/*
 * Maps the inventory tag names to the components that draw them, keyed as a reply writes them.
 */
import type { ResolverTable } from '../../registry'
import InvDesc from './InvDesc.vue'
import InvItem from './InvItem.vue'
import InvLoot from './InvLoot.vue'
import InvStat from './InvStat.vue'

export const inventoryResolvers: ResolverTable = {
  loot: InvLoot,
  item: InvItem,
  stat: InvStat,
  desc: InvDesc,
}
