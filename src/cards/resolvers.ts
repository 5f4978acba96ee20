import { coreResolvers } from './components'
import { battleResolvers } from './packs/battle'
import { inventoryResolvers } from './packs/inventory'
import { layoutResolvers } from './packs/layout'
import { minigameResolvers } from './packs/minigame'
import { trpgResolvers } from './packs/trpg'
import { vnResolvers } from './packs/vn'
import { mergeResolvers, type ResolverTable } from './registry'

/** Every tag a reply can draw. The role's own components win over the built-in ones. */
export function composeResolvers(roleComponents: ResolverTable = {}) {
  return mergeResolvers(
    coreResolvers,
    trpgResolvers,
    battleResolvers,
    inventoryResolvers,
    vnResolvers,
    minigameResolvers,
    layoutResolvers,
    roleComponents,
  )
}
