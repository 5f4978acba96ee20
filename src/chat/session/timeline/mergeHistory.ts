import type { ChatMessage } from './message'
import { isSameMessage, isStored } from './rows'

type Rows = readonly ChatMessage[]

const isIn = (rows: Rows, row: ChatMessage) => rows.some((other) => isSameMessage(other, row))

/** What belongs to this device alone: which parts are folded. */
const ownFields = [
  'thinkingCollapsed',
  'summaryExpanded',
  'prepTrailCollapsed',
] as const satisfies readonly (keyof ChatMessage)[]

/** The rows of a page, with what the device knows of the messages that were shown before. */
export function keepOwnFields(page: Rows, shown: Rows): ChatMessage[] {
  return page.map((row) => {
    const known = shown.find((other) => isSameMessage(other, row))
    const own = ownFields.filter((field) => known?.[field] !== undefined)
    const spoken = known?.content === row.content ? known.src : undefined
    const src = row.src || spoken
    return { ...row, src, ...Object.fromEntries(own.map((field) => [field, known![field]])) }
  })
}

/**
 * What is shown of older pages; nothing when the page doesn't join on, since what was said elsewhere may
 * be missing in between. A greeting that was made here gives way to the stored one, whose id it never
 * learned.
 */
export const rowsBeforePage = (shown: Rows, page: Rows): ChatMessage[] =>
  page[0] && isIn(shown, page[0]) ? shown.slice(0, joint(shown, page)).filter(isStored) : []

const joint = (shown: Rows, page: Rows) =>
  Math.max(
    0,
    shown.findIndex((row) => isIn(page, row)),
  )

/** Leaves out the messages that should stand on the newest page and don't: they are gone. */
export function withoutGoneRows(shown: Rows, page: Rows): ChatMessage[] {
  const start = joint(shown, page)
  return shown.filter((row, index) => index < start || !isStored(row) || isIn(page, row))
}

/**
 * Puts a page of the history among the rows that are shown. Where both have a message, the page's
 * row stands; rows before the page stay before it, and live rows after it.
 */
export function mergeHistoryPage(shown: Rows, page: Rows): ChatMessage[] {
  const after = shown.slice(joint(shown, page)).filter((row) => !isIn(page, row))
  return [...rowsBeforePage(shown, page), ...page, ...after]
}
