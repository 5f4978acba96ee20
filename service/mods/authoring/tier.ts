/*
 * Finds the tier that an author has reached and the prices it allows. `achieved` gathers the
 * figures, `tierOf` compares them with the lanes of each tier, and `ceilings` turns the tier's
 * limit into one per plan. The endpoint and `priceCeilings` both rely on `tierOf`, so the limits
 * shown to authors are those their prices are held to. No tier is stored: it is worked out anew on
 * each call and can fall again.
 */
import type { AuthorTier } from '@/mods/client/authorTier'
import type { Plan } from '@/mods'
import { MOD_COMMISSION_BANDS, MOD_PLAN_PRICE_MAX } from '@/mods/commerce/rules'
import { accounts } from '../../frame/account'
import { endpoint } from '../../frame/endpoint'
import { rolesOf } from '../../roles/groups'
import type { Store } from '../../store/store'
import { modPurchases } from '../market/commerce/purchase'
import { listedMods } from '../market/listedMod'
import { isForSale } from '../market/offers'
import { modRights } from '../right'

/** Each tier is reached by any one of its ways. */
const tiers = [
  { tier: 't0', maxPointPrice: 300, lanes: {} },
  {
    tier: 't1',
    maxPointPrice: 2000,
    lanes: {
      strength: { published_roles: 3, other_people_conversations: 50 },
      time: { account_age_days: 30, free_listed_mods: 1 },
    },
  },
  {
    tier: 't2',
    maxPointPrice: 6000,
    lanes: {
      sales: { paid_sales: 50, distinct_paid_buyers: 20 },
      time: { account_age_days: 180, free_listed_mods: 5 },
    },
  },
] as const

const day = 24 * 3600_000
/** More than any tier asks for. */
const mostBuyers = 100

/**
 * The keys have to be those used in `tiers`: `lanesOf` takes a missing one for 0, and its lane
 * could not be reached.
 */
function achieved(store: Store, accountId: string): Record<string, number> {
  const own = listedMods(store).filter((mod) => mod.accountId === accountId)
  const published = rolesOf(store, accountId).filter(
    ({ roleVisibility }) => roleVisibility === 'public',
  )
  // Each kind has its own limit, so up to 200 rights are read per mod. The set below counts
  // somebody who bought several mods once.
  const rights = own.flatMap(({ modId }) => [
    ...store.list(modRights, { where: { modId, kind: 'points_timed' }, limit: mostBuyers }),
    ...store.list(modRights, { where: { modId, kind: 'points_lifetime' }, limit: mostBuyers }),
  ])
  // An unknown account or an unreadable time gives `NaN`, which is replaced by now and makes the
  // age 0 days.
  const since = Date.parse(store.get(accounts, accountId)?.createTime ?? '') || Date.now()
  return {
    account_age_days: Math.floor((Date.now() - since) / day),
    free_listed_mods: own.filter((mod) => !isForSale(mod)).length,
    published_roles: published.length,
    other_people_conversations: published.reduce((sum, { talkNum }) => sum + talkNum, 0),
    paid_sales: own.reduce((sum, { modId }) => sum + store.count(modPurchases, modId), 0),
    distinct_paid_buyers: new Set(rights.map((right) => right.accountId)).size,
  }
}

/**
 * Without `current` each requirement shows 0, as in the general rules that the endpoint lists.
 */
const lanesOf = (lanes: object, current?: Record<string, number>) =>
  Object.entries(lanes).map(([key, requirements]) => ({
    key,
    requirements: Object.entries(requirements as Record<string, number>).map(([key, required]) => ({
      key,
      required,
      current: current?.[key] ?? 0,
    })),
  }))

function tierOf(store: Store, accountId: string) {
  const current = achieved(store, accountId)
  const isReached = ({ lanes }: { lanes: object }) =>
    lanesOf(lanes, current).some(({ requirements }) =>
      requirements.every((one) => one.current >= one.required),
    )
  // The first tier has no lanes, so a newcomer gives -1, which is raised to 0. Tiers can be
  // skipped: 50 sales to 20 buyers reach the third one even if no lane of the second is met.
  const place = Math.max(0, tiers.findLastIndex(isReached))
  // Above the last tier there is nothing, so `next` is an empty list there.
  return { ...tiers[place]!, next: lanesOf(tiers[place + 1]?.lanes ?? {}, current) }
}

/**
 * The lower of both limits counts: a plan capped at 5000 may cost 2000 in a tier that allows 2000.
 */
const ceilings = (maxPointPrice: number) =>
  Object.fromEntries(
    Object.entries(MOD_PLAN_PRICE_MAX).map(([plan, most]) => [plan, Math.min(most, maxPointPrice)]),
  ) as Record<Plan, number>

/** The most that this author may ask, by plan. */
export const priceCeilings = (store: Store, accountId: string) =>
  ceilings(tierOf(store, accountId).maxPointPrice)

export const tier = endpoint(
  'GET',
  '/ai/mod/author/tier',
  { account: 'required', code: 0 },
  ({ store, account }): AuthorTier => {
    const { tier, maxPointPrice, next } = tierOf(store, account.accountId)
    return {
      tier,
      maxPointPrice,
      planMaxPointPrice: ceilings(maxPointPrice),
      conditions: next.flatMap(({ requirements }) => requirements),
      lanes: next,
      rules: {
        commissionBands: [...MOD_COMMISSION_BANDS],
        planCeilings: MOD_PLAN_PRICE_MAX,
        tierRules: tiers.map(({ tier, maxPointPrice, lanes }) => ({
          tier,
          maxPointPrice,
          lanes: lanesOf(lanes),
        })),
      },
    }
  },
)
