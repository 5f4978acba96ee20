import { roles, type Role } from '../../roles/role'
import type { Store } from '../../store/store'

/** Seeded roles and their copies were once silent. Whoever has saved one has chosen, if only “No voice”. */
export function giveVoices(store: Store, seeded: Role[]) {
  const byPortrait = new Map(seeded.map((role) => [role.roleAvatar, role]))
  for (const role of store.list(roles)) {
    const roleSpeech = byPortrait.get(role.roleAvatar)?.roleSpeech
    if (roleSpeech && role.roleSpeech === undefined) store.put(roles, { ...role, roleSpeech })
  }
}
