/*
 * Turns what a model writes about items into defaults, icons and text keys, and tells whether a
 * bag has anything to show. The lookups pass through one guarded helper, so an unknown word yields
 * a fallback or nothing, not an inherited object member.
 */
import type { TextKey } from '@/i18n'
import type { InventoryItem, InventoryState } from '../../markup/stateBlock'

const rarities: Record<string, TextKey> = {
  common: 'themeV3.inventory.rarityCommon',
  rare: 'themeV3.inventory.rarityRare',
  epic: 'themeV3.inventory.rarityEpic',
  legendary: 'themeV3.inventory.rarityLegendary',
}
const types: Record<string, { icon: string; label: TextKey }> = {
  weapon: { icon: '⚔️', label: 'themeV3.inventory.typeWeapon' },
  armor: { icon: '🛡️', label: 'themeV3.inventory.typeArmor' },
  consumable: { icon: '🧪', label: 'themeV3.inventory.typeConsumable' },
  key: { icon: '🗝️', label: 'themeV3.inventory.typeKey' },
  misc: { icon: '📦', label: 'themeV3.inventory.typeMisc' },
}

/** A model writes any word; only our own are looked up. */
const own = <Value>(table: Record<string, Value>, word: string) =>
  Object.hasOwn(table, word) ? table[word] : undefined

/**
 * An empty rarity counts as common, while an unknown one such as "mythic" has no label.
 */
export const getRarityLabelKey = (rarity: string) => own(rarities, rarity || 'common')
/**
 * An unknown type still gets the box icon of misc, though it has no label.
 */
export const getTypeIcon = (type: string) => own(types, type)?.icon ?? '📦'
export const getTypeLabelKey = (type: string) => own(types, type)?.label

export function readItemAttrs(attrs: Readonly<Record<string, string>>) {
  const { id = '', name = '', rarity = 'common', type = '' } = attrs
  return { id, name, rarity, type }
}

/** What lies in the bag, piece by piece. A count that says nothing is one piece. */
export const computeItemCount = (items: readonly InventoryItem[] | undefined) =>
  Array.isArray(items) ? items.reduce((sum, { count }) => sum + (Number(count) || 1), 0) : 0

/**
 * Gold counts even at 0, since a known purse is worth showing; a capacity of 0 used and no max
 * does not.
 */
export const hasBelongings = ({ items, gold, equipped, capacity }: InventoryState) =>
  computeItemCount(items) > 0 ||
  gold !== undefined ||
  Object.keys(equipped ?? {}).length > 0 ||
  Boolean(capacity?.max || capacity?.used)
