/*
 * Checks how the server's records of turns are laid over a loaded history. Each test projects
 * records onto the same three rows and compares the resulting order of ids, in which a row added
 * for a record is called operation-status- followed by the operation's id. The cases cover records
 * that add a row, records that add none, repeated projection and records that can't be read.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import { projectOperationOutcomesOntoHistory } from './historyProjection'
import { idsOf, rowsOf } from './testRows'

beforeAll(() => loadTexts(['session']))

/**
 * The first question has its reply in a2, while u3 is still without one.
 */
const rows = rowsOf('u1 Hi', 'a2 Hello', 'u3 Go on')
/**
 * The fields of a case come last, so it can replace the kind or the conversation given here.
 */
const answerWith = (...operations: object[]) => ({
  schemaVersion: 'outcome_v1',
  operations: operations.map((operation) => ({
    operationId: 'op',
    conversationId: 'c1',
    kind: 'send',
    ...operation,
  })),
})

// Each case gives its name, the record, the expected ids and the finish reason of the last row.
// Where the added row lands before u3, as in the failed rewrite of u1, that reason is the one of
// u3 and therefore undefined.
test.each<[string, object, string, string | undefined]>([
  [
    'a stored reply',
    { state: 'interrupted', sourceChatId: 'u1', assistantChatId: 'a2' },
    'u1 a2 u3',
    undefined,
  ],
  [
    'no reply',
    { state: 'failed_retryable', sourceChatId: 'u3' },
    'u1 a2 u3 operation-status-op',
    'server_error',
  ],
  [
    'no reply that a filter let through',
    { state: 'failed_retryable', sourceChatId: 'u3', reasonCode: 'content_filter' },
    'u1 a2 u3 operation-status-op',
    'content_filter_input',
  ],
  ['a reply to come', { state: 'generating', sourceChatId: 'u3' }, 'u1 a2 u3', undefined],
  [
    'a rewrite that failed',
    { state: 'failed_retryable', kind: 'rewrite_response', sourceChatId: 'u1' },
    'u1 a2 operation-status-op u3',
    undefined,
  ],
  [
    'a rewrite that wrote next to nothing',
    {
      state: 'failed_retryable',
      kind: 'rewrite_response',
      sourceChatId: 'u3',
      outputDisposition: 'none',
    },
    'u1 a2 u3 operation-status-op',
    'rewrite_below_threshold',
  ],
  [
    'a rewrite that was stopped before its first word',
    { state: 'stopped', kind: 'rewrite_response', sourceChatId: 'u3', outputDisposition: 'none' },
    'u1 a2 u3 operation-status-op',
    'user_stop',
  ],
  ['a rewind', { state: 'completed', kind: 'backward', sourceChatId: 'u1' }, 'u1 a2 u3', undefined],
  ['another conversation', { state: 'stopped', conversationId: 'c2' }, 'u1 a2 u3', undefined],
])('a record of %s', (_, operation, ids, reason) => {
  const projected = projectOperationOutcomesOntoHistory(rows, answerWith(operation), {
    conversationId: 'c1',
  })
  expect(idsOf(projected)).toBe(ids)
  expect(projected.at(-1)?.finishReason).toBe(reason)
})

test('a prepared reply that broke off can be resumed from its own row', () => {
  const broken = {
    state: 'failed_retryable',
    reasonCode: 'agent_progress_preserved',
    sourceChatId: 'u3',
  }
  // The traces are keyed by operation id, here the "op" that answerWith fills in.
  const answer = { ...answerWith(broken), agentPrepTraces: { op: [{ stage: 'drafting' }] } }
  const [row] = projectOperationOutcomesOntoHistory(rows, answer).slice(-1)
  expect(row).toMatchObject({
    agentInterrupted: true,
    prepTrail: ['Drafting this reply'],
    systemOnly: false,
  })

  // Projecting onto a result that already holds the added row must not add it twice.
  const again = projectOperationOutcomesOntoHistory(
    projectOperationOutcomesOntoHistory(rows, answer),
    answer,
  )
  expect(idsOf(again)).toBe('u1 a2 u3 operation-status-op')
})

test('while the records cannot be read, what was known of them stays', () => {
  const known = projectOperationOutcomesOntoHistory(
    rows,
    answerWith({ state: 'failed_terminal', sourceChatId: 'u3', allowedActions: ['retry'] }),
  )
  const [unsent] = rowsOf('u8 Still on its way')
  // With no operations in the answer, the status row can only come from the last known messages.
  // The unsent u8 is in neither the history nor the records and has to survive too.
  const unreadable = { ...answerWith(), operationStatusAvailable: false }
  const shown = projectOperationOutcomesOntoHistory(rows, unreadable, {
    lastKnownMessages: [...known, { ...unsent!, transportTransient: true }],
  })
  expect(idsOf(shown)).toBe('u1 a2 u3 operation-status-op u8')
  expect(shown[3]?.allowedActions).toEqual(['retry'])
})
