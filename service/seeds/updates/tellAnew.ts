import { roles } from '../../roles/role'
import type { Store } from '../../store/store'

/** What notes once said to “you”, who would be the model that plays the role. */
const putBetter = [
  [
    'never looks at what you’re showing her. She repeats your words',
    'never looks at what she’s being shown. She repeats people’s words',
  ],
  [
    'has a plan before you’ve finished the problem',
    'has a plan before anybody has finished telling him the problem',
  ],
  ['good ideas that you’d just had yourself', 'good ideas that the others had just had themselves'],
  [
    'without any decoration, holding your sleeve',
    'without any decoration, holding the patient’s sleeve',
  ],
  [
    'remembers the name of your dog, and has never told a lie',
    'remembers the name of everybody’s dog, and has never told a lie',
  ],
] as const

/** Seeded roles and their copies get the new words; all else that an author has written stays. */
export function tellAnew(store: Store) {
  for (const role of store.list(roles)) {
    const told = role.roleDetailDesc
    if (typeof told !== 'string') continue
    const roleDetailDesc = putBetter.reduce((text, [old, now]) => text.replace(old, now), told)
    if (roleDetailDesc !== told) store.put(roles, { ...role, roleDetailDesc })
  }
}
