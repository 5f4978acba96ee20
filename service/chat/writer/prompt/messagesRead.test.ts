/*
 * Checks where the reading of a long talk begins, for replies and for recaps, with an in-memory
 * store whose messages carry enough letters to reach the limit.
 */
import { expect, test } from 'vitest'
import { mostRead } from '../../../model/tokens'
import { Store } from '../../../store/store'
import { addMessage, lastMessage, messages } from '../../message'
import { readingFor, untoldBefore } from './messagesRead'

test('of a chat as long as a library, a reply reads the end, and a recap the beginning', () => {
  const store = new Store(':memory:')
  const said = { conversationId: 'talk', chatRole: 'USER', createTime: '' } as const
  // The middle message uses up all the letters alone, so neither reading gets past it: one comes
  // from the end, the other from the start.
  const [first] = ['Hello.', 'a'.repeat(mostRead), 'Bye.'].map((chatMessage, nth) =>
    addMessage(store, { ...said, chatId: `${nth}`, chatMessage }),
  )
  const last = lastMessage(store, 'talk')!
  expect(readingFor(store, last)).toEqual([last])
  // The first message is answered anew.
  expect(readingFor(store, first!)).toEqual([first])
  expect(untoldBefore(store, last).map(({ chatMessage }) => chatMessage)).toEqual(['Hello.'])
})

test('where thoughts fill a talk, a model reads on from the same message for forty', () => {
  const store = new Store(':memory:')
  const said = {
    conversationId: 'talk',
    chatRole: 'AI',
    chatMessage: 'Hm.',
    createTime: '',
  } as const
  // Thoughts count as letters too, so not quite a hundred messages fit.
  const contentThinking = 'a'.repeat(mostRead / 100)
  const begins: number[] = []
  for (let nth = 1; nth <= 250; nth++) {
    // Messages 4, 11, 18 and so on are deleted, which spares 1, 40, 80, 120 and 160, where reading
    // is expected to begin.
    const message = addMessage(store, { ...said, chatId: `${nth}`, contentThinking })
    // A talk isn’t cut because some of its messages are missing.
    if (nth % 7 === 0) store.delete(messages, `${nth - 3}`)
    begins.push(readingFor(store, message)[0]!.position)
  }
  expect([...new Set(begins)]).toEqual([1, 40, 80, 120, 160])
  expect(begins.lastIndexOf(1)).toBeGreaterThan(90)
})
