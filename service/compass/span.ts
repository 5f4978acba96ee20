import { turns } from '../chat/turns/turn'
import type { Field } from '../frame/fields'
import { fail } from '../frame/failure'
import { badFields } from '../frame/texts'
import { recentChats } from '../roles/conversation'
import { listedRoles } from '../roles/listedRole'
import { remembered } from '../store/memory'
import { countRecent } from '../store/recent'
import type { Store } from '../store/store'

/** Days of UTC. The first one counted is today, or lies so many days back; the others come before it. */
export interface Days {
  first: number
  days: number
}

/** A period by its name, or months written 2026-03. */
export interface Span {
  period: string
  startMonth?: string
  endMonth?: string
}

/** How far back each of these goes from its latest day. */
const named: Record<string, Days> = {
  last1d: { first: 1, days: 1 },
  last7d: { first: 0, days: 7 },
  last30d: { first: 0, days: 30 },
  last90d: { first: 0, days: 90 },
}
export const periods = [...Object.keys(named), 'lastMonth', 'lastQuarter', 'custom']

/** A call has to answer soon, and the app offers no more. */
const mostMonths = 6

export const month: Field<string> = (value) =>
  /^20\d\d-(?:0[1-9]|1[0-2])$/.test(String(value)) ? String(value) : fail(400, badFields)

/** Months since 2000. */
const monthOf = (code = '') => 12 * Number(code.slice(2, 4)) + Number(code.slice(5)) - 1

export function daysOf({ period, startMonth, endMonth }: Span): Days {
  if (Object.hasOwn(named, period)) return named[period]!
  const now = monthOf(new Date().toISOString().slice(0, 7))
  if (period === 'lastMonth') return monthsFrom(now - 1, 1)
  if (period === 'lastQuarter') return monthsFrom(now - (now % 3) - 3, 3)
  const start = monthOf(startMonth)
  const count = monthOf(endMonth) - start + 1
  return startMonth && count > 0 && count <= mostMonths
    ? monthsFrom(start, count)
    : fail(400, badFields)
}

const day = 24 * 3600_000

/** The last of them may not be over. */
function monthsFrom(start: number, count: number): Days {
  const dayOf = (month: number) => Date.UTC(2000, month) / day
  const today = Math.floor(Date.now() / day)
  const end = Math.min(today + 1, dayOf(start + count))
  return { first: today + 1 - end, days: Math.max(0, end - dayOf(start)) }
}

export const before = ({ first, days }: Days): Days => ({ first: first + days, days })

/** The chats that were begun then, by role. Those from before this service counted belong to no day. */
export const chatsDuring = (store: Store, { first, days }: Days): ReadonlyMap<string, number> =>
  remembered(listedRoles(store), `chats of ${days} days, ${first} ago`, () =>
    recentChats(store, 'begun', days, first),
  )

/** What readers wrote then, by role, whenever their chats were begun. */
export const messagesDuring = (store: Store, { first, days }: Days): ReadonlyMap<string, number> =>
  remembered(listedRoles(store), `messages of ${days} days, ${first} ago`, () =>
    countRecent(store, turns, days, first),
  )
