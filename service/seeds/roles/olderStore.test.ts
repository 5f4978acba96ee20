/*
 * Seeds one store from scratch as the yardstick, fills another with roles in their earlier form,
 * and compares the two after seeding the second.
 */
import { expect, test } from 'vitest'
import { roles, type Role } from '../../roles/role'
import { Store } from '../../store/store'
import { seedRoles } from '.'

test('roles of an older store learn who they are, unless somebody has edited them', () => {
  const newer = new Store(':memory:')
  seedRoles(newer)
  const older = new Store(':memory:')
  // `own` is spread last, so it can undo the earlier form or give the copy another id.
  const plantAsBefore = (id: string, own: Partial<Role> = {}) => {
    const role = newer.get(roles, id)!
    older.put(roles, { ...role, roleDetailDesc: role.roleDesc, talkExample: undefined, ...own })
  }
  plantAsBefore('mei-lantern')
  plantAsBefore('juno-medic', { characterRoleId: 'own-medic' })
  plantAsBefore('su-physician', { roleWelcome: 'Sit!' })
  // An empty list differs from `undefined` and counts as an edit.
  plantAsBefore('wen-sword', { talkExample: [] })
  seedRoles(older)

  const toldIn = (store: Store, id: string) => {
    const { roleDetailDesc, talkExample } = store.get(roles, id)!
    return { roleDetailDesc, talkExample }
  }
  expect(toldIn(older, 'mei-lantern')).toEqual(toldIn(newer, 'mei-lantern'))
  expect(toldIn(older, 'own-medic')).toEqual(toldIn(newer, 'juno-medic'))
  // Edited roles keep the short description as their detailed one.
  for (const id of ['su-physician', 'wen-sword'])
    expect(toldIn(older, id).roleDetailDesc).toEqual(newer.get(roles, id)!.roleDesc)
})
