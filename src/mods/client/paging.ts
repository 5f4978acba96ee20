/*
 * Bounds page sizes and reads list answers into rows with a cursor, whose emptiness marks the end.
 */
import { asNumber, listOf, recordOf } from './values'

export interface ModPage<Row> {
  items: Row[]
  /** Empty at the end. */
  nextCursor: string
  hasMore: boolean
}

const usualLimit = 20
const mostRows = 50

/**
 * Asking for 0 counts as not asking and gives 20; 200 gives 50.
 */
export const limitOf = (asked: unknown) =>
  Math.min(mostRows, Math.max(1, asNumber(asked) || usualLimit))

export function readPage<Row>(payload: unknown, readRow: (row: unknown) => Row): ModPage<Row> {
  const { items, nextCursor: sent } = recordOf(payload)
  const nextCursor = typeof sent === 'string' ? sent : ''
  return { items: listOf(items).map(readRow), nextCursor, hasMore: nextCursor !== '' }
}
