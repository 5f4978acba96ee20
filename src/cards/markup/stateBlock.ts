/** The state of a role-play as the last reply tells it. Written by a model: any field may lack. */
export interface CardState {
  scene?: { location?: string; time?: string; round?: number | string; mood?: string }
  status?: StatusEntry[]
  relationships?: { target?: string; label?: string; affinity?: number; max?: number }[]
  inventory?: InventoryState
  battle?: BattleState
  vn?: { unlockedCGs?: UnlockedCG[] }
}

export interface StatusEntry {
  key?: string
  kind?: string
  icon?: string
  label?: string
  current?: number
  value?: number | string
  max?: number
}

export interface InventoryState {
  gold?: number
  items?: InventoryItem[]
  /** The item itself or its id, by slot. */
  equipped?: Record<string, string | InventoryItem>
  capacity?: { used?: number; max?: number }
}

export interface InventoryItem {
  id?: string
  name?: string
  count?: number
  rarity?: string
  type?: string
  stats?: (string | { label?: string; name?: string; value?: unknown; amount?: unknown })[]
}

export interface BattleState {
  active?: boolean
  turn?: number
  /** The id of the combatant whose turn it is. */
  current?: string
  combatants?: Record<string, { hp?: number; max_hp?: number; mp?: number; buffs?: string[] }>
}

export interface UnlockedCG {
  seq?: number | string
  url?: string
  prompt?: string
}

/** What a reply says beside its state, which may still be arriving. */
export const withoutStateBlocks = (reply: string) =>
  reply.replace(/<state\b[^>]*(?:>[\s\S]*?(?:<\/state>|$)|$)/gi, '')

/** Whether a reply has come to its state, which takes longer to write than it shows. */
export const hasStateBlock = (reply: string) => /<state\b/i.test(reply)

/** Nothing makes a text of `{"toString":1}`: whoever tries fails. */
const withoutBuiltIns = (name: string, value: unknown) =>
  name in Object.prototype ? undefined : value

/** The state that a reply carries, taken from its last state block. */
export function extractLastStateBlock(reply: string | undefined): CardState | null {
  const blocks = reply?.matchAll(/<state\b[^>]*>([\s\S]*?)<\/state>/gi) ?? []
  return readState([...blocks].at(-1)?.[1])
}

export function readState(json: string | undefined): CardState | null {
  if (!json?.trim()) return null
  try {
    const state: unknown = JSON.parse(json, withoutBuiltIns)
    return typeof state === 'object' && !Array.isArray(state) ? (state as CardState) : null
  } catch {
    return null
  }
}
