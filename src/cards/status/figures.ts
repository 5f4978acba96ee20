import type { InventoryItem, StatusEntry } from '../markup/stateBlock'
import { isKnown } from './records'

const isNumber = (value: unknown): value is number => typeof value === 'number'

/** The number that the bar of an entry shows, if it has one. */
export const currentOf = ({ current, value }: StatusEntry) => [current, value].find(isNumber)

export function formatStatusValue(entry?: StatusEntry): string {
  if (!entry) return ''
  const current = currentOf(entry)
  if (current === undefined) return String(entry.value ?? '')
  return isKnown(entry.max) ? `${current} / ${entry.max}` : `${current}`
}

/** How far a bar is filled, from 0 to 100. */
export function computePercent(value: unknown, max: unknown): number {
  if (!(Number(max) > 0)) return 0
  const percent = (Number(value) / Number(max)) * 100 || 0
  return Math.round(Math.min(Math.max(percent, 0), 100) * 10) / 10
}

export interface ItemStat {
  label: string
  value: string
}

const amountAndName = /^([+\-±]?\s*\d+(?:\.\d+)?%?)\s+(.+)$/s

/** What an item does for its owner: "+5 ATK", or a record that says the same. */
export function normalizeStats(stats: InventoryItem['stats']): ItemStat[] {
  if (!Array.isArray(stats)) return []
  return stats.map(statOf).filter(({ label, value }) => label || value)
}

function statOf(stat: NonNullable<InventoryItem['stats']>[number] | null): ItemStat {
  if (typeof stat === 'string') {
    const [, value = stat.trim(), label = ''] = amountAndName.exec(stat.trim()) ?? []
    return { label, value }
  }
  return {
    label: String(stat?.label || stat?.name || ''),
    value: String(stat?.value ?? stat?.amount ?? ''),
  }
}
