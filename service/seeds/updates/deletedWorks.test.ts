import { expect, test } from 'vitest'
import { addMessage } from '../../chat/message'
import { novelSessions } from '../../novels/session'
import { conversations } from '../../roles/conversation'
import { follows } from '../../roles/follow'
import { coverOf, roles } from '../../roles/role'
import { Store } from '../../store/store'
import { playThroughs } from '../../stories/playThrough'
import { premises } from '../../stories/premise'
import { giveChatsAFace } from './deletedWorks'

test('what was deleted in an older store has a name again, where somebody reads it', () => {
  const store = new Store(':memory:')
  const time = '2026-01-01T00:00:00Z'
  const chat = { accountId: '1', conversationTitle: '', createTime: time, lastUpdateTime: time }
  const lines = { read: ['Hello.', 'Hi!', 'You again.'], opened: ['Hello.'] }
  for (const [id, said] of Object.entries(lines)) {
    store.put(conversations, { ...chat, conversationId: id, roleId: id })
    for (const [index, chatMessage] of said.entries()) {
      const message = { chatId: `${id} ${index}`, conversationId: id, chatMessage }
      addMessage(store, { ...message, chatRole: index === 1 ? 'USER' : 'AI', createTime: time })
    }
  }
  store.put(playThroughs, { ...chat, conversationId: 'a', premiseId: 'tale', lastActiveTime: time })
  const game = { sessionId: 'b', accountId: '1', projectId: 'novel' }
  store.put(novelSessions, { ...game, lastChat: '', lastChatTime: time })

  const follow = { accountId: '1', what: 'role', id: 'read', followedAt: time } as const
  store.put(follows, follow)

  giveChatsAFace(store)
  expect(store.list(follows)).toEqual([])
  const roleName = expect.objectContaining({ en: 'Deleted character' })
  expect(store.get(roles, 'read')).toMatchObject({ accountId: '', roleName, roleWelcome: 'Hello.' })
  expect(store.get(roles, 'opened')).toBeUndefined()
  const title = expect.objectContaining({ en: 'Deleted story' })
  expect(store.get(premises, 'tale')).toMatchObject({ accountId: '', title })
  expect(coverOf(store, 'novel')).toMatchObject({ accountId: '', roleName: title })
})
