import { contributions } from '../../mods/contributions/contribution'
import { mods, type Mod } from '../../mods/mod'
import { modRights } from '../../mods/right'
import { roleMods } from '../../mods/roleMod'
import type { Store } from '../../store/store'
import { bindings } from '../../worldbooks/worldbook'
import { forms } from './forms'
import { gifts } from './gifts'
import { seedMarket } from './market'
import { memberMods } from './memberMods'
import { stoppingTrain, stoppingTrainProposals } from './stoppingTrain'
import { tools } from './tools'
import { weatherGlass } from './weatherGlass'

/** They are part of the service: a newer build brings newer ones. */
export function seedMods(store: Store) {
  seedMarket(store)
  const seeded: Mod[] = [...gifts, weatherGlass, ...forms, ...tools]
  for (const mod of seeded.reverse()) store.put(mods, mod)
  // Whoever begins with this template can look into its lore.
  const target = { targetType: 'mod', targetId: 'weather-glass' } as const
  store.put(bindings, { ...target, worldbookId: 'library-en-4', accountId: '' })
}

const accountId = '1001'
const day = 24 * 3600_000
const fromNow = (days: number) => new Date(Date.now() + days * day).toISOString()

const owned = [
  'weather-glass',
  'letters-home',
  'stage-play',
  'grand-bestiary',
  'endless-atlas',
  'last-almanac',
]

/** With the version that each role uses, as mods on it were added. */
const used: Record<string, Record<string, string>> = {
  'mei-lantern': {
    'lantern-hours': '1.0.0',
    'weather-glass': '1.1.0',
    'borrowed-compass': '1.0.0',
  },
  'orrin-smith': {
    'grand-bestiary': '1.0.0',
    'endless-atlas': '1.0.0',
    'last-almanac': '1.0.0',
    'open-cipher': '1.0.0',
  },
}

/**
 * The member has a shelf of mods. On one role, one waits for its update and one ran out; on another
 * the context is full, and the platform has stepped in.
 */
export function seedMemberMods(store: Store) {
  for (const mod of [...memberMods, stoppingTrain]) store.put(mods, mod)
  for (const proposal of stoppingTrainProposals()) store.put(contributions, proposal)
  const free = { accountId, kind: 'free_permanent', acquiredAt: fromNow(-40) } as const
  for (const modId of owned) store.put(modRights, { ...free, modId })
  store.put(modRights, { ...free, modId: 'open-cipher', isSuspended: true })
  store.put(modRights, {
    accountId,
    modId: 'borrowed-compass',
    kind: 'points_timed',
    acquiredAt: fromNow(-31),
    expiresAt: fromNow(-1),
  })
  for (const [roleId, versions] of Object.entries(used))
    for (const [modId, version] of Object.entries(versions))
      store.put(roleMods, {
        accountId,
        roleId,
        modId,
        version,
        enabled: true,
        paramsValue: {},
        addedAt: fromNow(-30),
      })
}
