/*
 * Checks each order by the positions that the sorted works had in the original list.
 */
import { expect, test } from 'vitest'
import { sortWorks, type SortOrder } from './sorting'

const works = [
  { roleName: 'Novel', talkNum: 5 },
  { roleName: 'beth', talkNum: 2, updatedAt: 10 },
  { roleName: 'Adam', talkNum: 9, updateTime: 30 },
  { worldName: 'Isle', talkNum: 2, updatedAt: 20 },
]

// "beth" and "Isle" tie at 2 talks and keep their order. By name, "beth" comes before "Isle"
// despite its small letter.
test.each<[SortOrder, number[]]>([
  ['recent', [0, 1, 2, 3]],
  ['updated', [2, 3, 1, 0]],
  ['talks', [2, 0, 1, 3]],
  ['name', [2, 1, 3, 0]],
])('by "%s"', (order, expected) => {
  expect(sortWorks(works, order).map((work) => works.indexOf(work))).toEqual(expected)
})
