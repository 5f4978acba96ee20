import type { InventoryItem, InventoryState } from '../markup/stateBlock'

export interface Slot {
  name: string
  id: string
  item?: InventoryItem
}

const listOf = (items: InventoryState['items']) => (Array.isArray(items) ? items : [])

const isItem = (held: unknown): held is InventoryItem => typeof held === 'object' && held !== null

/** What is worn where. A slot holds an item or names one of the bag. */
export function slotsOf({ equipped, items }: InventoryState): Slot[] {
  return Object.entries(equipped ?? {}).map(([name, held]) => {
    if (isItem(held)) return { name, id: String(held.id ?? held.name ?? ''), item: held }
    const id = String(held ?? '')
    return { name, id, item: listOf(items).find((item) => id && String(item.id) === id) }
  })
}

/** What is carried but not worn. */
export function looseItemsOf(inventory: InventoryState): InventoryItem[] {
  const worn = Object.values(inventory.equipped ?? {}).map((held) =>
    String((isItem(held) ? held.id : held) ?? ''),
  )
  return listOf(inventory.items).filter(({ id }) => !id || !worn.includes(String(id)))
}
