import { roles, type Role } from '../roles/role'
import type { Store } from '../store/store'
import { premises } from '../stories/premise'
import { worlds } from '../studio/worlds/world'

const accountId = '1001'

/** Copies of seeded roles that the member has published. */
const published: [from: string, id: string, state: Partial<Role>][] = [
  ['juno-medic', 'own-medic', { recommendStatus: 'recommended' }],
  ['oskar-butler', 'own-butler', { recommendStatus: 'demoted' }],
]

/** Gives the member something of each kind, so that the Create tab has all its rows. */
export function seedWorks(store: Store) {
  published.forEach(([from, characterRoleId, state], index) => {
    const source = store.get(roles, from)!
    // Unlisted, else Discover would show each of them twice.
    const own = { accountId, id: 4101 + index, roleVisibility: 'unlisted' as const }
    store.put(roles, { ...source, ...own, characterRoleId, ...state })
  })
  const novel = store.list(roles).find(({ projectId }) => projectId === 'clockwork-heart')
  if (novel) store.put(roles, { ...novel, accountId })
  const story = store.get(premises, 'winter-letters')
  if (story) store.put(premises, { ...story, accountId })
  const world = store.get(worlds, 'maple-street')
  if (world) store.put(worlds, { ...world, accountId })
}
