import {
  packs,
  type MembershipType,
  type OrderType,
  type UnlimitedType,
} from '@/shop/catalogue/products'
import { accounts, prolong } from '../frame/account'
import { addPoints } from './points'
import type { Store } from '../store/store'

const day = 24 * 3600

/** Time as a member, and the points that come with it once. */
const memberships: Record<MembershipType, { days: number; points: number }> = {
  TwoWeekMember: { days: 14, points: 63_000 },
  MonthMember: { days: 30, points: 110_000 },
  SeasonMember: { days: 91, points: 276_000 },
  YearMember: { days: 365, points: 840_000 },
}
const unlimitedDays: Record<UnlimitedType, number> = { limit1: 1, limit3: 3 }

const isIn = <Key extends string>(table: Record<Key, unknown>, key: string): key is Key =>
  Object.hasOwn(table, key)

/** Gives an account what it bought. Call it once, in one transaction with the note of the payment. */
export function grantPlan(store: Store, accountId: string, plan: OrderType) {
  if (isIn(packs, plan)) return addPoints(store, accountId, packs[plan].points, 'purchase')
  const account = store.get(accounts, accountId)!
  if (isIn(unlimitedDays, plan)) {
    const noLimitMember = prolong(account.noLimitMember, unlimitedDays[plan] * day)
    store.put(accounts, { ...account, noLimitMember })
  } else {
    const { days, points } = memberships[plan]
    store.put(accounts, { ...account, member: prolong(account.member, days * day) })
    addPoints(store, accountId, points, 'membership')
  }
}
