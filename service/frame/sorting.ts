import { pageOf } from './paging'

/** The highest score comes first. */
export const sortedBy = <Row>(rows: readonly Row[], score: (row: Row) => number): Row[] =>
  rows
    .map((row) => ({ row, score: score(row) }))
    .sort((a, b) => b.score - a.score)
    .map(({ row }) => row)

/** One page of the rows, with the highest score first. */
export const pageBy = <Row>(
  rows: readonly Row[],
  score: (row: Row) => number,
  asked: { pageNum: number; pageSize: number },
) => pageOf(highest(rows, score, asked.pageNum * asked.pageSize + 1), asked)

/** The rows with the highest scores. Others stay unsorted: a page of a long list needs few. */
export function highest<Row>(
  rows: readonly Row[],
  score: (row: Row) => number,
  count: number,
): Row[] {
  const best: { row: Row; score: number }[] = []
  let least = -Infinity
  for (const row of rows) {
    const own = score(row)
    if (best.length >= count && own <= least) continue
    best.splice(placeFor(best, own), 0, { row, score: own })
    if (best.length > count) best.pop()
    least = best.at(-1)?.score ?? Infinity
  }
  return best.map(({ row }) => row)
}

/** A row goes behind those with the same score. */
function placeFor(best: { score: number }[], score: number): number {
  let start = 0
  let end = best.length
  while (start < end) {
    const middle = (start + end) >> 1
    if (best[middle]!.score >= score) start = middle + 1
    else end = middle
  }
  return start
}
