import { hashOf, scatter } from '../content/random'
import { pageOf } from '../frame/paging'
import type { ListedRole } from '../roles/listedRole'
import { remembered } from '../store/memory'

/** Orders that look measured: the same for the same name, and nearer the top for busy roles. */
export function rankOf(name: string): (role: ListedRole) => number {
  const ranking = hashOf(name)
  return (role) => role.talkNum * (0.2 + scatter(ranking ^ role.luck))
}

export const sortedBy = <Row>(rows: readonly Row[], score: (row: Row) => number): Row[] =>
  rows
    .map((row) => ({ row, score: score(row) }))
    .sort((a, b) => b.score - a.score)
    .map(({ row }) => row)

/** Roles that stay together in each order by chance, so that a page of it looks at a few of these. */
const groupCount = 256
const groupsOf = (roles: readonly ListedRole[]) =>
  remembered(roles, 'by luck', () => {
    const groups = Array.from({ length: groupCount }, (_, luck) => ({
      luck,
      own: [] as ListedRole[],
    }))
    for (const role of roles) groups[role.luck & (groupCount - 1)]!.own.push(role)
    return groups
  })

/** The beginning of an order that is the same for the same name, and tells nothing. */
export function byChance(roles: readonly ListedRole[], name: string, count: number): ListedRole[] {
  const order = hashOf(name)
  const chanceOf = ({ luck }: { luck: number }) => scatter(order ^ luck)
  const chosen: ListedRole[] = []
  for (const { own } of sortedBy(groupsOf(roles), chanceOf))
    if (chosen.length < count) chosen.push(...sortedBy(own, chanceOf))
  return chosen
}

/** One page of that order. */
export const pageBy = <Row>(
  rows: readonly Row[],
  score: (row: Row) => number,
  asked: { pageNum: number; pageSize: number },
) => pageOf(highest(rows, score, asked.pageNum * asked.pageSize + 1), asked)

/** The beginning of that order. All the others aren't put into any: pages of long lists need few. */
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

/** Behind those with the same score. */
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
