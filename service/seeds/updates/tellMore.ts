import { roles, type Role } from '../../roles/role'
import type { Translations, Words } from '../../frame/words'
import type { Store } from '../../store/store'

/** Descriptions of seeded roles once ended after a sentence or two, and so did those of copies. */
export function tellMore(store: Store, seeded: Role[]) {
  const byPortrait = new Map(seeded.map((role) => [role.roleAvatar, role]))
  for (const role of store.list(roles)) {
    const whole = byPortrait.get(role.roleAvatar)?.roleDesc
    if (whole && isBeginningOf(whole, role.roleDesc)) store.put(roles, { ...role, roleDesc: whole })
  }
}

/** Whoever edits a description leaves it in one language. */
const isBeginningOf = (whole: Words, words: Words) =>
  typeof whole === 'object' &&
  typeof words === 'object' &&
  words.en !== whole.en &&
  (Object.keys(whole) as (keyof Translations)[]).every((language) =>
    whole[language].startsWith(words[language]),
  )
