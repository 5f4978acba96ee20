import type { EntitlementKind } from '@/mods'
import { accounts, isCounted } from '../frame/account'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import type { KnownMod } from './knownMod'
import { isRestingFor } from './mod'

/** An account's right to use a mod. */
export interface ModRight {
  accountId: string
  modId: string
  kind: EntitlementKind
  acquiredAt: string
  /** Without it the right doesn't end. What is stored leaves out how long the mod rested since. */
  expiresAt?: string
  /** When that was settled, in milliseconds since 1970. */
  settledAt?: number
  /** The platform has paused it. */
  isSuspended?: boolean
}

export const modRights = defineKind<ModRight>({
  name: 'modRight',
  id: ({ accountId, modId }) => `${accountId} ${modId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: 'mod', id: ({ modId }) => modId },
  time: ({ acquiredAt }) => Date.parse(acquiredAt),
  indexes: ['modId'],
  countsFor: ({ accountId, modId, acquiredAt, expiresAt = 'ever' }) => [
    ...(isCounted(accountId) ? [modId, `${dayOf(acquiredAt)} ${modId}`] : []),
    `${modId} until ${dayOf(expiresAt)}`,
  ],
})

const dayOf = (time: string) => time.slice(0, 10)

/** Whether anybody can use a mod by a right of theirs, or could today if it hadn't rested. */
export function isHeld(store: Store, { modId, rests = [] }: KnownMod): boolean {
  const now = Date.now()
  const rested = rests.reduce((sum, { from, until = now }) => sum + until - from, 0)
  const first = dayOf(new Date(now - rested).toISOString())
  return [...store.counts(modRights, `${modId} until `).keys()].some((day) => day >= first)
}

/** All who have a mod, or had it. */
export const rightsTo = (store: Store, mod: KnownMod): ModRight[] =>
  store.list(modRights, { where: { modId: mod.modId } }).map((right) => prolonged(right, mod))

/** The right, which ends later by all the time that its mod has rested. */
function prolonged(right: ModRight, { rests = [] }: KnownMod): ModRight {
  const { expiresAt, settledAt = 0 } = right
  if (!expiresAt || !rests.length) return right
  let end = Date.parse(expiresAt)
  for (const { from, until = Date.now() } of rests)
    if (from >= settledAt && from < end) end += until - from
  return { ...right, expiresAt: new Date(end).toISOString() }
}

/** Authors have their own mods, and everybody those that the service gives away. */
export function rightTo(store: Store, accountId: string, mod: KnownMod): ModRight | undefined {
  const { modId } = mod
  const known = store.get(modRights, `${accountId} ${modId}`)
  const stored = known && prolonged(known, mod)
  if (stored && isRestingFor(accountId, mod)) return { ...stored, isSuspended: true }
  if (stored || !(mod.isGift || mod.accountId === accountId)) return stored
  const acquiredAt = store.get(accounts, accountId)?.createTime ?? ''
  const kind = mod.isGift ? 'free_permanent' : 'author_permanent'
  return { accountId, modId, kind, acquiredAt }
}

export const hasEnded = ({ expiresAt }: ModRight) =>
  !!expiresAt && Date.parse(expiresAt) <= Date.now()

export const isInForce = (right: ModRight | undefined): boolean =>
  !!right && !right.isSuspended && !hasEnded(right)
