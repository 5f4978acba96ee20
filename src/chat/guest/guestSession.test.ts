/*
 * Checks what a guest's chat looks like after it was saved and loaded again, and who may load it.
 * All tests share one storage, and each writes what it needs before it reads. Some put raw values
 * under the key to stand for older or broken data, while others go through saveGuestSession, which
 * also sets aside the chat of the role before.
 */
import { expect, test } from 'vitest'
import { forgetOwnedChat, giveGuestChatsTo, guestConversations } from '@/account/guestChats'
import { storage } from '@/platform/storage'
import { loadGuestSession, saveGuestSession } from './guestSession'

const session = {
  roleId: 'kai',
  accountId: '',
  inviteCode: 'c9',
  knownCode: 'c9',
  conversationId: 'c1',
  roundCount: 2,
  talkList: [
    { id: 0, type: 0, content: 'Hi' },
    { id: 1, type: 1, content: 'Hello' },
    { id: 2, type: 0, content: 'How a' },
    { id: 3, type: 1, content: 'Well?', isUnsent: true },
  ],
} satisfies Parameters<typeof saveGuestSession>[0]

test('a restored chat has what never went out in its composer, and still knows the reply that was running', () => {
  // Earlier versions kept the composer's text here too.
  storage.set('guestSession', { ...session, draft: 'And th' })
  const { talkList, draft, ...kept } = loadGuestSession('kai', '1001')!
  expect(kept).toEqual({ conversationId: 'c1', roundCount: 2, knownCode: 'c9' })
  // The unsent row leaves the list and comes first in the draft, before the text that was stored
  // as such.
  expect(draft).toBe('Well?\nAnd th')
  expect(talkList).toEqual(session.talkList.slice(0, 3))
})

// The old flag fills in both new ones, but a value stored under a new name wins, as in the second
// case, where hasLifeline stays false.
test.each([
  [{ isLifeline: true }, { namesHelp: true, hasLifeline: true }],
  [
    { isLifeline: true, hasLifeline: false },
    { namesHelp: true, hasLifeline: false },
  ],
  [{ isLifeline: false, hasLifeline: false }, { hasLifeline: false }],
])('a reply that an earlier build kept with %j has %j', (kept, told) => {
  const reply = { id: 0, type: 0, content: 'You matter.' }
  storage.set('guestSession', { ...session, talkList: [{ ...reply, ...kept }] })
  expect(loadGuestSession('kai', '')!.talkList).toEqual([{ ...reply, ...told }])
})

test('only its role and its account get a chat back', () => {
  saveGuestSession({ ...session, accountId: '1001' })
  expect(loadGuestSession('mara', '1001')).toBeUndefined()
  expect(loadGuestSession('kai', '1002')).toBeUndefined()
  // An owned chat is closed to somebody without an account, too. One without an owner opens for
  // any account, as the first test shows.
  expect(loadGuestSession('kai', '')).toBeUndefined()
  expect(loadGuestSession('kai', '1001')).toBeDefined()
  storage.set('guestSession', 'torn')
  expect(loadGuestSession('kai', '1001')).toBeUndefined()
})

test('who talks with several roles keeps all that was said, and takes it along', () => {
  const others = { ...session, roleId: 'mara', conversationId: 'c2' }
  const unread = { ...others, roleId: 'odo', conversationId: 'c3', talkList: [] }
  // Saving one role moves the last one's chat aside, but only if the user said something in it. So
  // c3, with no rows, is gone once "kai" is saved again, while c1 and c2 stay.
  for (const one of [session, others, unread, session, others]) saveGuestSession(one)
  expect(loadGuestSession('kai', '')).toMatchObject({ conversationId: 'c1' })
  expect(loadGuestSession('mara', '')).toMatchObject({ conversationId: 'c2' })
  expect(guestConversations()?.split(',').sort()).toEqual(['c1', 'c2'])
  giveGuestChatsTo('1001')
  expect(guestConversations()).toBeUndefined()
  expect(loadGuestSession('kai', '')).toBeUndefined()
  expect(loadGuestSession('mara', '1001')).toBeDefined()
  forgetOwnedChat()
  expect(loadGuestSession('mara', '1001')).toBeUndefined()
})
