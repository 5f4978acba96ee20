import { roles } from '../../roles/role'
import { seedOnce } from '../../store/seed'
import type { Store } from '../../store/store'
import { replyForms } from '../replyForms'
import { roleOf, type RoleSeeds } from './roleSeed'
import { cardWriters } from './cardWriters'
import { campus } from './campus'
import { city } from './city'
import { fantasy } from './fantasy'
import { future } from './future'
import { games } from './games'
import { home } from './home'
import { mystery } from './mystery'
import { novels } from './novels'
import { wuxia } from './wuxia'

const seeds: RoleSeeds = {
  ...wuxia,
  ...city,
  ...campus,
  ...fantasy,
  ...future,
  ...mystery,
  ...home,
  ...novels,
  ...cardWriters,
  ...games,
}

/**
 * Each role is planted once, so that a deleted one stays away. Those of an older store learn how
 * they are entered and who may see them.
 */
export function seedRoles(store: Store) {
  const plant = (id: string, seed: RoleSeeds[string], index: number) => (into: Store) => {
    const seeded = { ...roleOf(id, seed, index), ...replyForms[id] }
    const { roleEntry, roleVisibility } = seeded
    into.put(roles, { ...(into.get(roles, id) ?? seeded), roleEntry, roleVisibility })
  }
  seedOnce(
    store,
    Object.fromEntries(
      Object.entries(seeds).map(([id, seed], index) => [`role ${id}`, plant(id, seed, index)]),
    ),
  )
}
