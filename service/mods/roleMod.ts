import type { ParamValues } from '@/mods'
import { defineKind } from '../store/kind'
import type { Store } from '../store/store'
import { anyMod } from './access'
import { isInForce, rightTo } from './right'

/** A mod that an account has put on a role. It keeps its settings when it is switched off. */
export interface RoleMod {
  accountId: string
  roleId: string
  modId: string
  version: string
  enabled: boolean
  paramsValue: ParamValues
  addedAt: string
  /** When it first took part in a reply. */
  usedAt?: string
}

export const roleMods = defineKind<RoleMod>({
  name: 'roleMod',
  id: ({ accountId, roleId, modId }) => `${accountId} ${roleId} ${modId}`,
  owner: { kind: 'account', id: ({ accountId }) => accountId },
  deletedWith: { kind: 'mod', id: ({ modId }) => modId },
  time: ({ addedAt }) => Date.parse(addedAt),
})

/** The mods on a role, in the order in which they were added. */
export const modsOn = (store: Store, accountId: string, roleId: string) =>
  store
    .list(roleMods, { owner: accountId, where: { roleId } })
    .reverse()
    .flatMap((entry) => {
      const mod = anyMod(store, entry.modId)
      return mod ? [{ entry, mod, right: rightTo(store, accountId, mod) }] : []
    })

/** Remembers which mods a reply was written with. */
export function noteUse(store: Store, accountId: string, roleId: string) {
  for (const { entry, right } of modsOn(store, accountId, roleId))
    if (entry.enabled && !entry.usedAt && isInForce(right))
      store.put(roleMods, { ...entry, usedAt: new Date().toISOString() })
}

export const hasUsed = (store: Store, accountId: string, modId: string): boolean =>
  store.list(roleMods, { owner: accountId, where: { modId } }).some(({ usedAt }) => !!usedAt)
