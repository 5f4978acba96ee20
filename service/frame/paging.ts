import { count, type Field, place, rowCount } from './fields'

export const paging = { pageNum: count, pageSize: rowCount }

/** Where a list goes on, as its last page has told the app. It is empty for the first page. */
export const cursor: Field<number> = (value) => place(value || 0)

/** One page of a list, as feeds answer it. */
export function pageOf<Row>(
  rows: readonly Row[],
  { pageNum, pageSize }: Record<'pageNum' | 'pageSize', number>,
) {
  const start = (pageNum - 1) * pageSize
  const page = rows.slice(start, start + pageSize)
  return { page, size: page.length, hasNextPage: start + pageSize < rows.length }
}
