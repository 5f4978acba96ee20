/*
 * Checks which buttons stand below a reply, given its finish reason, the actions that the server
 * allows and the rows around it. The last cases are ends that give no notice at all.
 */
import { expect, test } from 'vitest'
import type { ChatMessage } from '../../session'
import { noticeButtons } from './noticeButtons'
import { noticeOf } from './notices'

const user: ChatMessage = { id: 'u1', type: 1, content: 'Hi' }
const reply = (finishReason: string, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id: 'a2',
  type: 0,
  content: 'Hello',
  chatFinish: true,
  finishReason,
  ...more,
})

/**
 * With `isRefused`, retryPlan takes the way for messages turned down before their turn began.
 */
const refused: Partial<ChatMessage> = {
  isRefused: true,
  operationKind: 'send',
  allowedActions: ['retry'],
}

// In the last case the server's list leaves only `switch_model`, which then replaces the `retry`
// that the notice of "error" would bring.
test.each([
  ['a stopped reply goes on', reply('user_stop'), ['continue']],
  ['a failed one is tried again', reply('server_error'), ['retry']],
  ['without credits only credits help', reply('insufficient_credits'), ['open_vip']],
  ['a refused message has to be changed first', reply('content_filter_input'), []],
  ['a chat that is gone begins anew', reply('chat_gone', refused), ['retry']],
  [
    'a suspended account can only read',
    reply('account_banned', { ...refused, allowedActions: [] }),
    [],
  ],
  ['an unknown end offers nothing', reply('odd'), []],
  [
    'the server names what it takes',
    reply('error', { allowedActions: ['retry', 'switch_model'] }),
    ['switch_model'],
  ],
])('%s', (_, row, buttons) => expect(noticeButtons([user, row], 1)).toEqual(buttons))

test('nobody is led to the shop where they were in despair', () => {
  // A lifeline in any row closes the way to the shop, even with a later reply below it.
  const lifeline = reply('stop', { namesHelp: true, hasLifeline: true })
  const timeline = [user, lifeline, user, reply('insufficient_credits')]
  expect(noticeButtons(timeline, 3)).toEqual([])
  // Here the last reply with content is the one without credits, so the question above it no
  // longer counts.
  const question = reply('stop', { namesHelp: true, hasLifeline: false })
  expect(noticeButtons([user, question, ...timeline.slice(2)], 3)).toEqual(['open_vip'])
  // An empty reply is passed over, which makes the question the last one again.
  const refused = reply('insufficient_credits', { content: '' })
  expect(noticeButtons([user, question, refused], 2)).toEqual([])
})

test('an older reply keeps its notice without a way on, unless that leads elsewhere', () => {
  const after = [user, reply('stop', { id: 'a4' })]
  expect(noticeButtons([user, reply('user_stop'), ...after], 1)).toEqual([])
  // Opening a page starts no turn, so it isn't held back by the rows that follow.
  expect(noticeButtons([user, reply('quota_exhausted'), ...after], 1)).toEqual(['open_checkin'])
})

// "agent_progress_preserved" does have a notice; it is `agentInterrupted` that silences it here.
test.each([
  ['stop', {}],
  ['resume_unavailable', {}],
  ['agent_progress_preserved', { agentInterrupted: true }],
  ['error', { chatFinish: false }],
])('%s says nothing', (reason, more) => expect(noticeOf(reply(reason, more))).toBeUndefined())
