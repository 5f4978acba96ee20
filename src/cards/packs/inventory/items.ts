import type { TextKey } from '@/i18n'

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

export const getRarityLabelKey = (rarity: string) => own(rarities, rarity || 'common')
export const getTypeIcon = (type: string) => own(types, type)?.icon ?? '📦'
export const getTypeLabelKey = (type: string) => own(types, type)?.label

export function readItemAttrs(attrs: Readonly<Record<string, string>>) {
  const { id = '', name = '', rarity = 'common', type = '' } = attrs
  return { id, name, rarity, type }
}
