import { mods, type Mod } from '../../mods/mod'
import { modRights } from '../../mods/right'
import { roleMods } from '../../mods/roleMod'
import type { Store } from '../../store/store'
import { forms } from './forms'
import { gifts } from './gifts'
import { tools } from './tools'
import { weatherGlass } from './weatherGlass'

/** They are part of the service: a newer build brings newer ones. */
export function seedMods(store: Store) {
  const seeded: Mod[] = [...gifts, weatherGlass, ...forms, ...tools]
  for (const mod of seeded.reverse()) store.put(mods, mod)
}

const accountId = '1001'
const day = 24 * 3600_000
const fromNow = (days: number) => new Date(Date.now() + days * day).toISOString()

/** The member has a shelf of mods, and three on one role: one waits for its update, one ran out. */
export function seedMemberMods(store: Store) {
  const owned = ['weather-glass', 'letters-home', 'stage-play', 'grand-bestiary']
  for (const modId of owned)
    store.put(modRights, { accountId, modId, kind: 'free_permanent', acquiredAt: fromNow(-40) })
  store.put(modRights, {
    accountId,
    modId: 'borrowed-compass',
    kind: 'points_timed',
    acquiredAt: fromNow(-31),
    expiresAt: fromNow(-1),
  })
  const used = { 'lantern-hours': '1.0.0', 'weather-glass': '1.1.0', 'borrowed-compass': '1.0.0' }
  for (const [modId, version] of Object.entries(used))
    store.put(roleMods, {
      accountId,
      roleId: 'mei-lantern',
      modId,
      version,
      enabled: true,
      paramsValue: {},
      addedAt: fromNow(-30),
    })
}
