/*
 * Defines the shapes that the breakdown is passed around in, and the builders for their zero
 * values. The segment table fixes the keys, labels, colours and order, and `emptyItem` turns one
 * of its rows into a complete item that a reader then overwrites with what it knows. `sumSizes` is
 * the one place where sizes are added, both for checking details and for making up a total.
 */
import type { TextKey } from '@/i18n'

/** Where the text of a prompt comes from, in drawing order. */
export const BREAKDOWN_META = [
  { key: 'system', labelKey: 'promptBreakdown.system', color: '#60A5FA' },
  { key: 'roleCard', labelKey: 'promptBreakdown.roleCard', color: '#F5C542' },
  { key: 'mod', labelKey: 'promptBreakdown.mod', color: '#465CFF' },
  { key: 'notepad', labelKey: 'promptBreakdown.notepad', color: '#84CC16' },
  { key: 'directive', labelKey: 'promptBreakdown.directive', color: '#DB2777' },
  { key: 'userProfile', labelKey: 'promptBreakdown.userProfile', color: '#34D399' },
  { key: 'summary', labelKey: 'promptBreakdown.summary', color: '#A78BFA' },
  { key: 'history', labelKey: 'promptBreakdown.history', color: '#FB7185' },
  { key: 'worldbook', labelKey: 'promptBreakdown.worldbook', color: '#22D3EE' },
  { key: 'memory', labelKey: 'promptBreakdown.memory', color: '#F97316' },
  { key: 'currentInput', labelKey: 'promptBreakdown.currentInput', color: '#C084FC' },
] as const satisfies { key: string; labelKey: TextKey; color: string }[]

/**
 * Derived from the table, so a new row there extends this type by itself.
 */
export type SegmentKey = (typeof BREAKDOWN_META)[number]['key']

export interface Size {
  charCount: number
  estimatedTokens: number
}

/** Where the text of a mod sits in the prompt. */
export type ModPositions = Record<'mainPrompt' | 'prefixRules' | 'suffixRules', Size>

/**
 * The reader accepts a detail only if its own size equals the sum of its three positions,
 * `runtimeSupport` and `sharedOverhead`.
 */
export interface ModDetail extends Size {
  modId: string
  enabledVersion: string
  name: string
  nameEn: string
  nameJa: string
  nameKo: string
  percent: number
  positions: ModPositions
  runtimeSupport: Size
  sharedOverhead: Size
}

export interface BreakdownItem extends Size {
  key: SegmentKey
  labelKey: TextKey
  color: string
  available: boolean
  sourceCount: number
  percent: number
  /** Details, like all that follows, are there for the mods only. */
  detailsAvailable: boolean
  /**
   * Empty when the details are shown, and also when the server gave no reason that is known.
   */
  detailsUnavailableReason: string
  /**
   * Details are accepted only when this number and `sourceCount` both equal their count.
   */
  totalDetailCount: number
  details: ModDetail[]
  positions: ModPositions
  runtimeSupport: Size
  sharedOverhead: Size
}

export interface CacheReport {
  available: boolean
  /**
   * Null means that no rate is known, which is different from a known rate of 0.
   */
  hitRate: number | null
  inputTokens: number
  readTokens: number
  writeTokens: number
  hasWriteTokens: boolean
}

export interface BillingReport {
  available: boolean
  totalPoints: number
  inputPoints: number
  cacheReadPoints: number
  outputPoints: number
  cacheHitRate: number | null
}

/** What the prompt of the latest reply consisted of. */
export interface PromptBreakdownReport {
  items: BreakdownItem[]
  /**
   * The reader keeps the server's own total if it has tokens, so this need not equal the sum of
   * the items.
   */
  total: Size
  cache: CacheReport
  billing: BillingReport
  /** This and all that follows is in a report of the server only. */
  schemaVersion?: 2
  supported?: boolean
  status?: string
  conversationId?: unknown
  roleId?: unknown
  model?: unknown
  turnIndex?: unknown
}

/**
 * A function and not a shared constant, because `sumSizes` adds into the object it gets. One
 * shared object would carry figures from one sum into the next.
 */
export const noSize = (): Size => ({ charCount: 0, estimatedTokens: 0 })

export const noPositions = (): ModPositions => ({
  mainPrompt: noSize(),
  prefixRules: noSize(),
  suffixRules: noSize(),
})

/**
 * The row supplies key, label and colour. Everything else starts as zero, empty or unavailable, so
 * a reader need only set what it has read.
 */
export function emptyItem(meta: (typeof BREAKDOWN_META)[number]): BreakdownItem {
  return {
    ...meta,
    ...noSize(),
    available: false,
    sourceCount: 0,
    percent: 0,
    detailsAvailable: false,
    detailsUnavailableReason: '',
    totalDetailCount: 0,
    details: [],
    positions: noPositions(),
    runtimeSupport: noSize(),
    sharedOverhead: noSize(),
  }
}

/**
 * Adds into a fresh object and leaves the given sizes untouched. An empty list gives zeros.
 */
export function sumSizes(sizes: readonly Size[]): Size {
  const sum = noSize()
  for (const { charCount, estimatedTokens } of sizes) {
    sum.charCount += charCount
    sum.estimatedTokens += estimatedTokens
  }
  return sum
}
