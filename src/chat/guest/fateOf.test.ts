/*
 * Checks how fateOf judges a message whose reply nobody heard to the end. Each case writes a
 * conversation oldest first, and the record helper turns it round, as fateOf reads newest first
 * and looks for the reply just before the message.
 */
import { expect, test } from 'vitest'
import { fateOf, type Recorded } from './fateOf'

/** Oldest first: "U" before what the user said. */
const record = (...said: string[]): Recorded[] =>
  said
    .map((text, index) => ({
      chatId: `c${index}`,
      chatRole: text.startsWith('U ') ? 'USER' : 'AI',
      chatMessage: text.replace('U ', ''),
    }))
    .reverse()

test.each([
  ['answered', ['Hi', 'U One', 'Well'], 'Well'],
  ['still written', ['Hi', 'U One'], 'writing'],
  ['never arrived', ['Hi'], 'missing'],
  ['said before, and now never arrived', ['Hi', 'U One', 'Known', 'U Two', 'Known'], 'missing'],
  ['said before, and now still written', ['Hi', 'U One', 'Known', 'U One'], 'writing'],
  ['said before, and now answered', ['Hi', 'U One', 'Known', 'U One', 'Well'], 'Well'],
])('a message that was %s', (_, said, expected) => {
  const chats = record(...said)
  // "Known" marks replies already on screen. In the fourth case "One" is found with c2 after it,
  // which is among these, so that pair is an old one and the result is "missing".
  const others = chats.filter((chat) => chat.chatMessage === 'Known').map(({ chatId }) => chatId)
  const fate = fateOf({ message: 'One', replyId: 'reply-1', others }, chats)
  expect(typeof fate === 'string' ? fate : fate.chatMessage).toBe(expected)
})

test('a reply that had begun is known by its id; a recap is no reply', () => {
  const [reply, ...earlier] = record('U One', 'Well')
  const recap = { chatId: 'r', chatRole: 'AI', chatMessage: 'So far', isSummary: true }
  const lost = { message: 'One', replyId: 'c1', others: [] }
  expect(fateOf(lost, [recap, reply!, ...earlier])).toBe(reply)
  // Without the recap filter, the recap would be newest before "One" and pass for its reply.
  expect(fateOf(lost, [recap, ...earlier])).toBe('writing')
})
