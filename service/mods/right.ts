import type { EntitlementKind } from '@/mods'
import { accounts } from '../frame/account'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import type { KnownMod } from './knownMod'

/** An account's right to use a mod. */
export interface ModRight {
  accountId: string
  modId: string
  kind: EntitlementKind
  acquiredAt: string
  /** Without it the right doesn't end. */
  expiresAt?: string
  /** The platform has paused it. */
  isSuspended?: boolean
}

export const modRights = defineKind<ModRight>({
  name: 'modRight',
  id: ({ accountId, modId }) => `${accountId} ${modId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  goesWith: { kind: 'mod', id: ({ modId }) => modId },
  time: ({ acquiredAt }) => Date.parse(acquiredAt),
  foundBy: ['modId'],
  countsFor: ({ modId, acquiredAt, expiresAt = 'ever' }) => [
    modId,
    `${dayOf(acquiredAt)} ${modId}`,
    `${modId} until ${dayOf(expiresAt)}`,
  ],
})

const dayOf = (time: string) => time.slice(0, 10)

/** Whether anybody can use a mod by a right of theirs, or could today. */
export function isHeld(store: Store, modId: string): boolean {
  const today = dayOf(new Date().toISOString())
  return [...store.counts(modRights, `${modId} until `).keys()].some((day) => day >= today)
}

/** All who have a mod, or had it. */
export const rightsTo = (store: Store, modId: string): ModRight[] =>
  store.list(modRights, { where: { modId } })

/** Authors have their own mods, and everybody those that the service gives away. */
export function rightTo(store: Store, accountId: string, mod: KnownMod): ModRight | undefined {
  const { modId } = mod
  const stored = store.get(modRights, `${accountId} ${modId}`)
  // What its author has taken off the market rests for everybody else.
  if (stored && mod.status && mod.accountId !== accountId) return { ...stored, isSuspended: true }
  if (stored || !(mod.isGift || mod.accountId === accountId)) return stored
  const acquiredAt = store.get(accounts, accountId)?.createTime ?? ''
  const kind = mod.isGift ? 'free_permanent' : 'author_permanent'
  return { accountId, modId, kind, acquiredAt }
}

export const hasEnded = ({ expiresAt }: ModRight) =>
  !!expiresAt && Date.parse(expiresAt) <= Date.now()

export const isInForce = (right: ModRight | undefined): boolean =>
  !!right && !right.isSuspended && !hasEnded(right)
