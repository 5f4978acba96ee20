/*
 * Checks which actions the last finished reply offers and which rows a retry would start from. The
 * rows are one message and one reply, and each case lays its own marks over the reply.
 */
import { expect, test } from 'vitest'
import type { ChatMessage } from './message'
import { retryTargetOf } from './retryTarget'
import {
  latestTerminalAIIndex,
  resolveOperationRetryAction,
  terminalServerActionFor,
} from './terminalActions'
import { rowsOf } from './testRows'

const rows = rowsOf('u1 Hi', 'a2 Hello')
const withLast = (marks: Partial<ChatMessage>) => [rows[0]!, { ...rows[1]!, ...marks }]

// An empty text means that the row is the last finished reply but the server doesn't accept the
// action; false means that the row isn't such a reply. A row without a list accepts what is asked,
// while an empty list refuses it.
test.each<[Partial<ChatMessage>, string, string | false]>([
  [{}, 'retry', 'retry'],
  [{ allowedActions: ['retry_rewrite'], operationKind: 'rewrite' }, 'retry', 'retry_rewrite'],
  [{ allowedActions: ['retry_rewrite'], operationKind: 'send' }, 'retry', ''],
  [{ allowedActions: [] }, 'continue', ''],
  [{ operationBubbleId: 'a2' }, 'retry', false],
  [{ chatFinish: false }, 'retry', false],
])('on a row with %j "%s" is "%s"', (marks, action, expected) => {
  expect(terminalServerActionFor(withLast(marks), 1, action)).toBe(expected)
})

test('recaps after the last reply do not hide its actions', () => {
  const [recap] = rowsOf('a3 So far')
  const notice = { ...recap!, finishReason: 'compact_no_input' }
  expect(latestTerminalAIIndex([...rows, { ...recap!, isSummary: true }, notice])).toBe(1)
})

test('a retry starts from the rows that the record names, while they still stand', () => {
  const retryTarget = retryTargetOf(rows[0], rows[1])
  const plan = (timeline: ChatMessage[]) =>
    resolveOperationRetryAction(timeline, timeline.at(-1)!, 'retry')
  expect(plan(withLast({ retryTarget, operationKind: 'rewrite' }))).toMatchObject({
    mode: 'rewrite',
    index: 1,
  })
  // The same record under a send leads to a new generation from the message at 0, not to a
  // rewrite.
  expect(plan(withLast({ retryTarget, operationKind: 'send' }))).toMatchObject({
    mode: 'retry_generation',
    userIndex: 0,
    terminalIndex: 1,
  })
  const [user, reply] = withLast({ retryTarget, operationKind: 'rewrite' })
  // With a7 at index 1 the reply moves to 2, so its message at 0 no longer stands right before it.
  expect(plan([user!, ...rowsOf('a7 Between'), reply!])).toBeNull()
  expect(plan(withLast({ operationKind: 'rewrite' }))).toBeNull()
})
