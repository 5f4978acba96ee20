import type { RoleWithVoice } from '../../chat/writer/builtIn/voices'
import { roles, type Role } from '../../roles/role'
import { seedOnce } from '../../store/seed'
import type { Store } from '../../store/store'
import { dressSlips, replyForms } from '../replyForms'
import { roleOf, type RoleSeed } from './roleSeed'
import { giveVoices } from '../updates/giveVoices'
import { tellAnew } from '../updates/tellAnew'
import { tellCharacters } from '../updates/tellCharacters'
import { tellMore } from '../updates/tellMore'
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

/** Whoever has a voice of its own is among them. */
const seeds = {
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
} satisfies Record<RoleWithVoice, RoleSeed>

/**
 * Each role is planted once, so that a deleted one stays away. Those of an older store learn how
 * they are entered and who may see them.
 */
export function seedRoles(store: Store) {
  const seeded = Object.entries(seeds).map(([id, seed], index) => ({
    ...roleOf(id, seed, index),
    ...replyForms[id],
  }))
  const plant = (role: Role) => (into: Store) => {
    const { characterRoleId, roleEntry, roleVisibility } = role
    into.put(roles, { ...(into.get(roles, characterRoleId) ?? role), roleEntry, roleVisibility })
  }
  seedOnce(store, {
    ...Object.fromEntries(seeded.map((role) => [`role ${role.characterRoleId}`, plant(role)])),
    characters: (into) => tellCharacters(into, seeded),
    descriptions: (into) => tellMore(into, seeded),
    notes: tellAnew,
    speech: (into) => giveVoices(into, seeded),
    slips: dressSlips,
  })
}
