import { expect, test } from 'vitest'
import { mostRead } from '../../../model/tokens'
import { Store } from '../../../store/store'
import { addMessage, lastMessage } from '../../message'
import { readingFor, untoldBefore } from './messagesRead'

test('of a chat as long as a library, a reply reads the end, and a recap the beginning', () => {
  const store = new Store(':memory:')
  const said = { conversationId: 'talk', chatRole: 'USER', createTime: '' } as const
  const [first] = ['Hello.', 'a'.repeat(mostRead), 'Bye.'].map((chatMessage, nth) =>
    addMessage(store, { ...said, chatId: `${nth}`, chatMessage }),
  )
  const last = lastMessage(store, 'talk')!
  expect(readingFor(store, last)).toEqual([last])
  // That one is answered anew.
  expect(readingFor(store, first!)).toEqual([first])
  expect(untoldBefore(store, last).map(({ chatMessage }) => chatMessage)).toEqual(['Hello.'])
})
