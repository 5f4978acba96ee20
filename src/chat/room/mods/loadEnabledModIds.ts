import { listRoleMods, removeAllModTemplateStyles, removeModTemplateStyle } from '@/mods'
import type { ChatRoom } from '../room'

/**
 * Which mods take part in the role's replies, and how much room is left. Without an answer, what was
 * known before.
 */
export async function loadEnabledModIds(room: ChatRoom) {
  try {
    const asked = (room.askedMods = listRoleMods(room.roleId))
    const { items, contextFootprint, templateRenderEnabled } = await asked
    if (room.askedMods !== asked) return
    const enabled = items.filter((mod) => mod.enabled === true)
    const looks = new Map(enabled.map((mod) => [mod.modId, mod]))
    for (const [modId, { enabledVersion }] of room.mods.looks)
      if (looks.get(modId)?.enabledVersion !== enabledVersion) removeModTemplateStyle(modId)
    const templatesAllowed = templateRenderEnabled !== false
    if (!templatesAllowed) removeAllModTemplateStyles()
    room.mods = { ids: [...looks.keys()], looks, templatesAllowed }
    // A conversation that has just begun is told by its first history.
    if (room.contextFootprint) room.contextFootprint = contextFootprint
  } catch (error) {
    console.warn('The mods did not load:', error)
  }
}
