import { roles, type Role } from '../../roles/role'
import type { Store } from '../../store/store'

/** Seeded roles once knew no more about themselves than their description, nor did their copies. */
export function tellCharacters(store: Store, seeded: Role[]) {
  const byPortrait = new Map(seeded.map((role) => [role.roleAvatar, role]))
  for (const role of store.list(roles)) {
    const source = byPortrait.get(role.roleAvatar)
    if (!source?.talkExample?.length || isEdited(role)) continue
    const { roleName, roleDesc, roleWelcome, roleDetailDesc, talkExample } = source
    const texts = { roleName, roleDesc, roleWelcome, roleDetailDesc, talkExample }
    store.put(roles, { ...role, ...texts })
  }
}

/** Whoever saves a role says how it talks, and leaves out translations of what they changed. */
const isEdited = ({ talkExample, roleName, roleDesc, roleWelcome, roleDetailDesc }: Role) =>
  !!talkExample ||
  [roleName, roleDesc, roleWelcome, roleDetailDesc].some((words) => typeof words === 'string')
