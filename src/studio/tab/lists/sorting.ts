/*
 * Offers the orders for a list of works and sorts rows that are already loaded. Characters and
 * worlds name their fields differently, so small readers reduce both to one time, count or name to
 * compare.
 */
import { locale, t } from '@/i18n'

export type SortOrder = 'recent' | 'updated' | 'talks' | 'name'

/**
 * A function, so the labels are translated at each call.
 */
export const sortOptions = () => [
  { value: 'recent', label: t('create.sort.optionRecent'), hint: 'createdAt DESC' },
  { value: 'updated', label: t('create.sort.optionUpdated'), hint: 'updatedAt DESC' },
  { value: 'talks', label: t('create.sort.optionTalks'), hint: 'talkNum DESC' },
  { value: 'name', label: t('create.sort.optionName'), hint: 'name ASC' },
]

interface Work {
  roleName?: string
  worldName?: string
  talkNum?: string | number
  updatedAt?: number
  updateTime?: number
}

/**
 * A missing or unreadable time becomes 0 and sorts last, where NaN would upset the comparison.
 */
const timeOf = ({ updatedAt, updateTime }: Work) => Number(updatedAt ?? updateTime) || 0
const talksOf = ({ talkNum }: Work) => Number(talkNum) || 0
const nameOf = ({ roleName, worldName }: Work) => roleName ?? worldName ?? ''

/** The loaded rows in another order; "recent" is the service's own. */
export function sortWorks<Row extends Work>(rows: readonly Row[], order: SortOrder): Row[] {
  // `sort` works in place, and the caller's rows must keep the service's order.
  const copy = [...rows]
  if (order === 'updated') return copy.sort((one, other) => timeOf(other) - timeOf(one))
  if (order === 'talks') return copy.sort((one, other) => talksOf(other) - talksOf(one))
  if (order === 'name')
    return copy.sort((one, other) => nameOf(one).localeCompare(nameOf(other), locale.value))
  return copy
}
