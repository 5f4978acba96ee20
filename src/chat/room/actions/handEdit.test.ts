/*
 * Takes edits through `takeHandEdit` and opens greetings with `doRewrite`, in a room that has just
 * the few fields these need. The service, the pages and the reports are mocked. Dialogs, the
 * loading sign and the kept edits are real, so a test has to answer the dialogs it causes. Answers
 * of the service are queued before the call that uses them, and the timeline shows the outcome.
 */
import { expect, test, vi } from 'vitest'
import { shallowReactive } from 'vue'
import { http } from '@/api/http'
import { navigateTo } from '@/platform/pages'
import { NoAnswerError } from '@/platform/transfer'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'
import { shownLoading } from '@/ui/dialogs/loading'
import { keepReplyEdit, openReplyEdit } from '../../history/replyEdit'
import type { ChatMessage } from '../../session'
import type { ChatRoom } from '../room'
import { confirmDelete } from './deleteMessage'
import { doRewrite, takeHandEdit } from './handEdit'

// Vitest lifts these mocks above the imports, so `handEdit` gets them although it is imported
// further up.
vi.mock('@/account', () => ({
  useSession: () => ({ setTempParam: vi.fn(), userInfo: {} }),
  loginCheck: () => true,
}))
vi.mock('@/api/http', () => ({ http: { get: vi.fn(), post: vi.fn() } }))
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
    tellError: vi.fn(),
    teardownStreamForConversationSwitch: vi.fn(),
    askForHistory: () => ({}),
  }
  const history = { page: 1, hasNextPage: false, load: 'loaded' }
  const room = { isActive: true, conversationId: 'c1', timeline: [reply], history, session }
  // The code under test waits for `room.isActive` and `room.history.load` with `watch`, so the
  // room must be reactive.
  return { session, room: shallowReactive(room) as never as ChatRoom }
}

test('a refused edit leaves the reply as it was, and is kept until it is saved', async () => {
  const { room, session } = createTestRoom()
  keepReplyEdit({ chatId: 'a1', original: 'Hello', text: 'Hello, you.' })
  // The `errorCode` decides the way: with one, the refusal is thrown and ends in `tellError`, and
  // no retry is offered. The kept text is forgotten only after a 200.
  const data = { errorCode: 'mutation_in_progress' }
  vi.mocked(http.post).mockResolvedValueOnce({ statusCode: 409, data, header: {} } as never)
  await takeHandEdit(room, edit)
  expect(session.tellError).toHaveBeenCalledWith('mutation_in_progress')
  expect(room.timeline).toEqual([reply])
  expect(openReplyEdit(reply)?.text).toBe('Hello, you.')

  vi.mocked(http.post).mockResolvedValueOnce({ statusCode: 200, data: {}, header: {} } as never)
  await takeHandEdit(room, edit)
  expect(room.timeline).toMatchObject([{ content: 'Hello, you.' }])
  // The kept edit is gone, so the editor starts from `reply` again, whose own text is still
  // 'Hello'.
  expect(openReplyEdit(reply)?.text).toBe('Hello')
})

test('an edit that got no answer is sent again, and asks for no new reply', async () => {
  const { room, session } = createTestRoom()
  vi.mocked(http.post).mockRejectedValueOnce(new NoAnswerError('network'))
  vi.mocked(http.post).mockResolvedValueOnce({ statusCode: 200, data: {}, header: {} } as never)
  const taken = takeHandEdit(room, edit)
  await expect.poll(shownDialog).toMatchObject({ confirmText: 'chat.retry' })
  answerDialog('confirmed')
  await taken
  expect(room.timeline).toMatchObject([{ content: 'Hello, you.' }])
  expect(session.tellError).not.toHaveBeenCalled()
})

test('an edit of a reply that is gone says so, and is not tried again', async () => {
  const { room } = createTestRoom()
  // Without an `errorCode`, a refusal for good shows the service's own words in an alert. That
  // counts as settled, so the loop ends after one request.
  const data = { error: 'This message no longer exists.' }
  vi.mocked(http.post).mockResolvedValueOnce({ statusCode: 404, data, header: {} } as never)
  const taken = takeHandEdit(room, edit)
  await expect.poll(shownDialog).toMatchObject({ content: data.error, showCancel: false })
  answerDialog('confirmed')
  await taken
  expect(room.timeline).toEqual([reply])
})

test.each([
  ['an edit', takeHandEdit, [{ content: 'Hello, you.' }]],
  ['a deletion', (room: ChatRoom) => confirmDelete(room, reply), []],
])('%s that is answered late leaves alone what was said since', async (_, change, changed) => {
  const { room, session } = createTestRoom()
  const live: ChatMessage = { id: 2, type: 0, content: 'Once upon a', operationBubbleId: 2 }
  const since: ChatMessage[] = [{ id: 1, type: 1, content: 'A story!' }, live]
  // While the request is under way, the user writes and the role begins to answer, which blocks
  // the timeline. The late answer may then touch its own row only: replacing the whole timeline
  // would drop rows 1 and 2, and a teardown would cut off the reply.
  vi.mocked(http.post).mockImplementationOnce(async () => {
    room.timeline = [reply, ...since]
    session.isTimelineMutationBlocked = true
    return { statusCode: 200, data: {}, header: {} } as never
  })
  void change(room, edit)
  // Only the deletion asks something; the edit has no dialog to answer.
  answerDialog('confirmed')
  await expect.poll(() => room.timeline).toMatchObject([...changed, ...since])
  expect(session.teardownStreamForConversationSwitch).not.toHaveBeenCalled()
})

test('an edit that comes before the history waits for it', async () => {
  const { room } = createTestRoom()
  room.timeline = []
  room.history = { ...room.history, load: 'loading' }
  vi.mocked(http.post).mockResolvedValueOnce({ statusCode: 200, data: {}, header: {} } as never)
  const taken = takeHandEdit(room, edit)
  await Promise.resolve()
  room.timeline = [reply]
  // Replaced as a whole, because the room is only shallowly reactive: setting `load` inside the
  // old object would wake nobody.
  room.history = { ...room.history, load: 'loaded' }
  await taken
  expect(room.timeline).toMatchObject([{ content: 'Hello, you.' }])
})

test('a greeting is edited by the id that the service tells after it shows', async () => {
  const { room } = createTestRoom()
  // Has the local id 1 and no `chatId`, so it doesn't count as stored until `learnId` adds 'a1'.
  const greeting = { ...reply, id: 1, isGreeting: true }
  room.timeline = [greeting]
  const learnId = async () => void (room.timeline = [{ ...greeting, chatId: 'a1' }])
  room.greeting = Promise.resolve().then(learnId)
  const opened = doRewrite(room, greeting)
  expect(shownLoading()).toBeTruthy()
  await opened
  expect(shownLoading()).toBeUndefined()
  expect(navigateTo).toHaveBeenLastCalledWith('/pages/chat/rewrite?chatId=a1')

  // What the service told was lost.
  room.timeline = [greeting]
  // The promise from above has settled and `http.get` has no answer queued, so no stored greeting
  // is found.
  void doRewrite(room, greeting)
  await vi.waitFor(() => expect(shownDialog()?.content).toBe('common.networkError'))
  answerDialog('confirmed')
  // This time the history knows the greeting, and the editor opens with the id from there.
  const chats = [{ chatId: 'a2', chatRole: 'AI', chatMessage: 'Hello' }]
  vi.mocked(http.get).mockResolvedValueOnce({ statusCode: 200, data: { chats } } as never)
  await doRewrite(room, greeting)
  expect(navigateTo).toHaveBeenLastCalledWith('/pages/chat/rewrite?chatId=a2')

  // After a reload in the editor, the room is new.
  room.timeline = [greeting]
  room.greeting = Promise.resolve().then(learnId)
  vi.mocked(http.post).mockResolvedValueOnce({ statusCode: 200, data: {}, header: {} } as never)
  // The edit names 'a1', which the row gets only when `room.greeting` settles, so the edit has to
  // wait for that.
  await takeHandEdit(room, edit)
  expect(room.timeline).toMatchObject([{ content: 'Hello, you.' }])
})
