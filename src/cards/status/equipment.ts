import type { InventoryItem, InventoryState } from '../markup/stateBlock'
import { isRecord, recordsIn } from './records'

export interface Slot {
  name: string
  id: string
  item?: InventoryItem
}

/** What is worn where. A slot holds an item or names one of the bag. */
export function slotsOf({ equipped, items }: InventoryState): Slot[] {
  return Object.entries(equipped ?? {}).map(([name, held]) => {
    if (isRecord(held)) return { name, id: String(held.id ?? held.name ?? ''), item: held }
    const id = String(held ?? '')
    return { name, id, item: recordsIn(items).find((item) => id && String(item.id) === id) }
  })
}

/** What is carried but not worn. */
export function looseItemsOf(inventory: InventoryState): InventoryItem[] {
  const worn = Object.values(inventory.equipped ?? {}).map((held) =>
    String((isRecord(held) ? held.id : held) ?? ''),
  )
  return recordsIn(inventory.items).filter(({ id }) => !id || !worn.includes(String(id)))
}
