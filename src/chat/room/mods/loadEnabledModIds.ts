import { load } from '@/api/load'
import type { ChatRoom, ModLook } from '../room'

declare module '@/api/answers' {
  interface Answers {
    'GET /ai/role/mod/list': Answer & { data?: Answer }
  }
}

interface RoleMod {
  modId: string | number
  enabled?: boolean
  enabledVersion?: string | number
  /** A record or its JSON text. */
  renderSpec?: ModLook['renderSpec'] | string
}

interface Answer {
  items?: RoleMod[]
  templateRenderEnabled?: boolean
}

/** Which mods take part in the role's replies. Without an answer, those known before. */
export async function loadEnabledModIds(room: ChatRoom) {
  try {
    const answer = await load('/ai/role/mod/list', {
      roleId: room.roleId,
    })
    const { items, templateRenderEnabled } = answer.data ?? answer
    const enabled = Array.isArray(items) ? items.filter((mod) => mod.enabled === true) : []
    room.mods = {
      ids: enabled.map(({ modId }) => String(modId)),
      looks: new Map(enabled.map((mod) => [String(mod.modId), lookOf(mod)])),
      templatesAllowed: templateRenderEnabled !== false,
    }
  } catch (error) {
    console.warn('The mods did not load:', error)
  }
}

const lookOf = ({ enabledVersion = '', renderSpec = {} }: RoleMod): ModLook => ({
  enabledVersion: String(enabledVersion),
  renderSpec: typeof renderSpec === 'string' ? parseSpec(renderSpec) : renderSpec,
})

function parseSpec(json: string): ModLook['renderSpec'] {
  try {
    return (JSON.parse(json) as ModLook['renderSpec'] | null) ?? {}
  } catch {
    return {}
  }
}
