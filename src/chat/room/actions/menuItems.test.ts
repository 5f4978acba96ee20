/*
 * Checks what the menu offers for a user's message and for a reply. A timeline with these two is
 * enough of a room, as choosing the entries reads nothing else of it.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test } from 'vitest'
import type { ChatMessage } from '../../session'
import { orderPicture } from '../pictures/generate'
import type { ChatRoom } from '../room'
import { menuItemsOf } from './menuItems'

const reply = { id: 'm1', type: 0, content: 'Rain' } satisfies ChatMessage
const own = { id: 'm2', type: 1, content: 'Hello' } satisfies ChatMessage
const room = { timeline: [reply, own] } as unknown as ChatRoom
const labelsOf = (row: ChatMessage) => menuItemsOf(room, row).map(({ label }) => label)

test('users can delete what they wrote', () => {
  expect(labelsOf(own)).toContain('chat.delete')
})

test('no second picture is ordered while one that is paid for is drawn', () => {
  // Picture orders need an active Pinia. The test above does without, because the menu of a user's
  // message returns before it looks at orders.
  setActivePinia(createPinia())
  expect(labelsOf(reply)).toContain('chat.generateImageShort')
  orderPicture(reply, 'square')
  expect(labelsOf(reply)).not.toContain('chat.generateImageShort')
})
