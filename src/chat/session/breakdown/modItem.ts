/*
 * Builds the mod segment from raw server data on top of an empty item. Totals are read leniently,
 * with unreadable values becoming zero, while details are read strictly. Each detail must be
 * complete and match the sum of its own five parts, and then all details together must match the
 * item's totals. A single failure drops the whole list but keeps the character and token totals.
 */
import { fieldsOf, isFields, textOf, wholeNumber, type Fields } from '../fields'
import { figure } from './figure'
import {
  noPositions,
  noSize,
  sumSizes,
  type BreakdownItem,
  type ModDetail,
  type ModPositions,
  type Size,
} from './report'

/**
 * A reason outside this list is turned into an empty string, so callers meet only these values or
 * ''.
 */
const knownReasons = [
  'legacy_snapshot',
  'projection_error',
  'runtime_missing',
  'invalid_detail',
  'reconcile_error',
  'size_guard',
]

/** The segment of the mods. Its details are shown only when every sum in them is right. */
export function readModItem(
  item: BreakdownItem,
  raw: Fields | undefined,
  supported: boolean,
): BreakdownItem {
  if (!raw) return item
  const read: BreakdownItem = {
    ...item,
    available: supported && raw.available !== false,
    sourceCount: wholeNumber(raw.sourceCount) ?? 0,
    charCount: wholeNumber(raw.charCount) ?? 0,
    totalDetailCount: wholeNumber(raw.totalDetailCount) ?? 0,
    estimatedTokens: supported ? (wholeNumber(raw.estimatedTokens) ?? 0) : 0,
    percent: supported ? figure(raw.percent) : 0,
    positions: readPositions(raw.positions) ?? noPositions(),
    runtimeSupport: readSize(raw.runtimeSupport) ?? noSize(),
    sharedOverhead: readSize(raw.sharedOverhead) ?? noSize(),
  }
  // Details are read only when the server says explicitly that they are there; a missing flag
  // counts as no.
  if (!read.available || raw.detailsAvailable !== true) {
    const reason = textOf(raw.detailsUnavailableReason)
    return { ...read, detailsUnavailableReason: knownReasons.includes(reason) ? reason : '' }
  }
  const sent = Array.isArray(raw.details) ? raw.details : []
  // A rejected detail becomes an empty array and disappears here, so a shorter result than `sent`
  // reveals that at least one was bad.
  const details = sent.flatMap((detail) => readDetail(detail) ?? [])
  return details.length === sent.length && addsUp(read, details)
    ? { ...read, detailsAvailable: true, details }
    : { ...read, sourceCount: 0, detailsUnavailableReason: 'invalid_detail' }
}

function readSize(input: unknown): Size | undefined {
  const raw = fieldsOf(input)
  const charCount = wholeNumber(raw.charCount)
  const estimatedTokens = wholeNumber(raw.estimatedTokens)
  // Zero is a valid count, hence the comparison with undefined instead of a test for truthiness.
  if (charCount === undefined || estimatedTokens === undefined) return undefined
  return { charCount, estimatedTokens }
}

function readPositions(input: unknown): ModPositions | undefined {
  const raw = fieldsOf(input)
  const mainPrompt = readSize(raw.mainPrompt)
  const prefixRules = readSize(raw.prefixRules)
  const suffixRules = readSize(raw.suffixRules)
  // One unreadable position makes the whole result undefined. The item then falls back to zeros,
  // whereas a detail is rejected.
  return mainPrompt && prefixRules && suffixRules && { mainPrompt, prefixRules, suffixRules }
}

function readDetail(input: unknown): ModDetail | undefined {
  if (!isFields(input)) return undefined
  const size = readSize(input)
  const percent = wholeNumber(input.percent)
  const positions = readPositions(input.positions)
  const runtimeSupport = readSize(input.runtimeSupport)
  const sharedOverhead = readSize(input.sharedOverhead)
  const [modId, enabledVersion] = [textOf(input.modId), textOf(input.enabledVersion)]
  if (!modId || !enabledVersion || !size || percent === undefined || percent > 100) return undefined
  if (!positions || !runtimeSupport || !sharedOverhead) return undefined
  const detail: ModDetail = {
    modId,
    enabledVersion,
    name: textOf(input.name),
    nameEn: textOf(input.nameEn),
    nameJa: textOf(input.nameJa),
    nameKo: textOf(input.nameKo),
    ...size,
    percent,
    positions,
    runtimeSupport,
    sharedOverhead,
  }
  // With parts of 10, 5, 0, 3 and 2 characters the detail has to state 20, and its tokens have to
  // match in the same way.
  return isSameSize(sumSizes(partsOf(detail)), size) ? detail : undefined
}

type Parts = Pick<ModDetail, 'positions' | 'runtimeSupport' | 'sharedOverhead'>

/**
 * The order matters: `addsUp` compares the parts of the item and of its details by index, so both
 * must come from this function.
 */
const partsOf = ({ positions, runtimeSupport, sharedOverhead }: Parts): Size[] => [
  positions.mainPrompt,
  positions.prefixRules,
  positions.suffixRules,
  runtimeSupport,
  sharedOverhead,
]

const isSameSize = (one: Size, other: Size) =>
  one.charCount === other.charCount && one.estimatedTokens === other.estimatedTokens

/**
 * Compares the details with the item by count, by size, by each of the five parts and by percent.
 * Percents of 60 and 40 pass, 60 and 39 don't. When the item has no tokens the percents must add
 * up to 0 instead, so an empty list passes for an item whose counts and sizes are all zero.
 */
function addsUp(item: BreakdownItem, details: ModDetail[]): boolean {
  const percents = details.reduce((sum, detail) => sum + detail.percent, 0)
  return (
    item.sourceCount === details.length &&
    item.totalDetailCount === details.length &&
    isSameSize(sumSizes(details), item) &&
    partsOf(item).every((part, index) =>
      isSameSize(sumSizes(details.map((detail) => partsOf(detail)[index]!)), part),
    ) &&
    percents === (item.estimatedTokens === 0 ? 0 : 100)
  )
}
