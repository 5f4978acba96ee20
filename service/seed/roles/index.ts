/*
 * Gathers the themed seed lists into one table and adds a role for each entry, built from its id,
 * its seed and its position.
 */
import { roles } from '../../roles/role'
import type { Store } from '../../store/store'
import { replyForms } from '../replyForms'
import { roleOf, type RoleSeeds } from './roleSeed'
import { cardWriters } from './cardWriters'
import { campus } from './campus'
import { city } from './city'
import { fantasy } from './fantasy'
import { future } from './future'
import { home } from './home'
import { mystery } from './mystery'
import { novels } from './novels'
import { wuxia } from './wuxia'

export { looks } from './looks'

/**
 * On a duplicate id the later list wins, but the role keeps its first position. That position
 * reaches roleOf as index, so reordering the lists changes what it receives.
 */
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
}

/** Adds those that the store doesn't know yet. */
export function seedRoles(store: Store) {
  Object.entries(seeds).forEach(([id, seed], index) =>
    store.add(roles, { ...roleOf(id, seed, index), ...replyForms[id] }),
  )
}
