import { listRoleMods, removeAllModTemplateStyles, removeModTemplateStyle } from '@/mods'
import type { ChatRoom } from '../room'

/** Which mods take part in the role's replies. Without an answer, those known before. */
export async function loadEnabledModIds(room: ChatRoom) {
  try {
    const asked = (room.askedMods = listRoleMods(room.roleId))
    const { items, templateRenderEnabled } = await asked
    if (room.askedMods !== asked) return
    const enabled = items.filter((mod) => mod.enabled === true)
    const looks = new Map(enabled.map((mod) => [mod.modId, mod]))
    for (const [modId, { enabledVersion }] of room.mods.looks)
      if (looks.get(modId)?.enabledVersion !== enabledVersion) removeModTemplateStyle(modId)
    const templatesAllowed = templateRenderEnabled !== false
    if (!templatesAllowed) removeAllModTemplateStyles()
    room.mods = { ids: [...looks.keys()], looks, templatesAllowed }
  } catch (error) {
    console.warn('The mods did not load:', error)
  }
}
