import { expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { doRewrite, takeHandEdit } from './handEdit'

const account = vi.hoisted(() => ({ hasLogin: true, setTempParam: vi.fn() }))
vi.mock('@/account', () => ({ useSession: () => account, loginCheck: () => account.hasLogin }))
vi.mock('@/api/http', () => ({ http: { post: vi.fn() } }))
vi.mock('@/platform/pages', () => ({ navigateTo: vi.fn() }))
vi.mock('./reportAction', () => ({ reportAction: vi.fn() }))

const reply: ChatMessage = {
  id: 'a1',
  type: 0,
  content: 'Hello',
  chatFinish: true,
}
const edit = { chatId: 'a1', reWriteContent: 'Hello, you.' }

function createTestRoom() {
  const session = {
    isTimelineMutationBlocked: false,
    appendChatErrorBubble: vi.fn(),
    teardownStreamForConversationSwitch: vi.fn(),
  }
  return { session, room: { timeline: [reply], session } as never as ChatRoom }
}

/** What the editor opens with. */
async function offered(room: ChatRoom) {
  await doRewrite(room, room.timeline[0]!)
  return account.setTempParam.mock.lastCall![0].content
}

test('a refused edit leaves the reply as it was, and is offered again', async () => {
  const { room, session } = createTestRoom()
  const data = { errorCode: 'mutation_in_progress' }
  vi.mocked(http.post).mockResolvedValueOnce({ statusCode: 409, data, header: {} } as never)
  await takeHandEdit(room, edit)
  expect(session.appendChatErrorBubble).toHaveBeenCalledWith('mutation_in_progress')
  expect(room.timeline).toEqual([reply])
  expect(await offered(room)).toBe('Hello, you.')

  vi.mocked(http.post).mockResolvedValueOnce({ statusCode: 200, data: {}, header: {} } as never)
  await takeHandEdit(room, edit)
  room.timeline = [{ ...room.timeline[0]!, content: 'Regenerated' }]
  expect(await offered(room)).toBe('Regenerated')
})
