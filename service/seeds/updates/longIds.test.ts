/*
 * Checks that `forgetLongIds` empties or removes overlong ids and leaves ordinary ones alone.
 */
import { expect, test } from 'vitest'
import { turns, type Turn } from '../../chat/turns/turn'
import { dislikes } from '../../roles/publicRoles'
import { roles, type Role } from '../../roles/role'
import { Store } from '../../store/store'
import { keptImages } from '../../studio/dreams/keptImages'
import { forgetLongIds } from './longIds'

test('of ids that are as long as a book, none is left, and pictures stay', () => {
  const store = new Store(':memory:')
  const accountId = '1'
  store.put(roles, { characterRoleId: 'mei' } as Role)
  // The second id has 40,000 letters and names no character. Images and operations take only its
  // first nine as their own id, so just the references are too long.
  for (const id of ['mei', 'a'.repeat(40_000)]) {
    store.put(keptImages, { id: id.slice(0, 9), accountId, roleId: id, imageUrl: '' })
    store.put(dislikes, { accountId, characterRoleId: id })
    const operation = { operationId: id.slice(0, 9), clientOperationId: id, conversationId: '' }
    store.put(turns, { operation, clientTurnId: id } as Turn)
  }
  forgetLongIds(store)
  // The image outlives the id it named, while the dislike below goes altogether, as it says
  // nothing without its character.
  expect(store.list(keptImages).map(({ roleId }) => roleId)).toEqual(['', 'mei'])
  expect(store.list(dislikes).map(({ characterRoleId }) => characterRoleId)).toEqual(['mei'])
  const named = store.list(turns).map((one) => [one.clientTurnId, one.operation.clientOperationId])
  expect(named.sort()).toEqual([
    ['', ''],
    ['mei', 'mei'],
  ])
})
