import { roles } from '../../roles/role'
import type { Store } from '../../store/store'
import { roleOf, type RoleSeeds } from './roleSeed'
import { wuxia } from './wuxia'

export { looks } from './looks'

const seeds: RoleSeeds = { ...wuxia }

export function seedRoles(store: Store) {
  Object.entries(seeds).forEach(([id, seed], index) => store.put(roles, roleOf(id, seed, index)))
}
