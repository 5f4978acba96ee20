/*
 * Checks which messages endOfTalk keeps of a long talk, and in which order.
 */
import { expect, test } from 'vitest'
import { Store } from '../../store/store'
import { addMessage, messages } from '../message'
import { endOfTalk } from './endOfTalk'

test('of a talk as long as a library, a card is made of the last million letters', () => {
  const store = new Store(':memory:')
  const last = Array.from({ length: 250 }, (_, nth) => `${nth}`)
  // Read from the newest, the numbers left after the deletion make 637 letters, so the long
  // message still gets in, passes the limit and shuts out “Forgotten.”
  for (const chatMessage of ['Forgotten.', 'a'.repeat(1_000_000), ...last])
    addMessage(store, {
      ...{ chatId: chatMessage.slice(0, 9), conversationId: 'talk', chatRole: 'USER' },
      ...{ chatMessage, createTime: '' },
    })
  store.delete(messages, '120')
  const told = endOfTalk(store, 'talk').map(({ chatMessage }) => chatMessage.slice(0, 9))
  expect(told).toEqual(['aaaaaaaaa', ...last.filter((one) => one !== '120')])
})
