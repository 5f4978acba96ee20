/*
 * Checks how turn records are read, when a newer one replaces the one held, when waiting ends, and
 * what a server's list says about a turn. The cases lean on the edges: equal versions, missing
 * versions, unreadable times and turns that a list doesn't name.
 */
import { expect, test } from 'vitest'
import { isChatOperationVisibleOutcomeExpired } from './deadline'
import { normalizeChatOperationStatus, shouldApplyChatOperationStatus } from './operation'
import {
  authoritativePendingOperationDisposition,
  classifyOperationCapabilityResponse,
} from './operationList'

// A schemaVersion that is present but null is refused, while a record without that field is read.
// Ids are trimmed; an unknown state or a missing id makes the whole record unreadable.
test.each<[unknown, string | undefined]>([
  [{ operationId: ' a ', state: 'generating' }, 'a'],
  [{ schemaVersion: 'outcome_v1', operation: { operationId: 'a', state: 'stopped' } }, 'a'],
  [{ schemaVersion: null, operationId: 'a', state: 'stopped' }, undefined],
  [{ operationId: 'a', state: 'sleeping' }, undefined],
  [{ state: 'stopped' }, undefined],
  ['a', undefined],
])('%j is the record of %s', (input, id) => {
  expect(normalizeChatOperationStatus(input)?.operationId).toBe(id)
})

// A dash leaves the version out. At equal versions just the same state is let in, and a finished
// turn isn't reopened even by version 9.
test.each([
  ['3 generating', '3 completed', false],
  ['3 generating', '2 completed', false],
  ['3 generating', '4 completed', true],
  ['3 generating', '3 generating', true],
  ['3 generating', '- completed', false],
  ['- generating', '- completed', true],
  ['3 completed', '9 generating', false],
])('%s gives way to %s: %s', (held, incoming, expected) => {
  const read = (text: string, operationId = 'a') => {
    const [version, state] = text.split(' ')
    return { operationId, state, ...(version !== '-' && { version }) }
  }
  expect(shouldApplyChatOperationStatus(read(held), read(incoming))).toBe(expected)
  // The versions of two turns aren't compared, so a record of another turn gets in even where the
  // same one was refused above.
  expect(shouldApplyChatOperationStatus(read(held), read(incoming, 'b'))).toBe(true)
})

test.each([
  [{ acceptedAt: '2026-01-01T00:00:00Z' }, true],
  [{ acceptedAt: '1767225900000' }, false],
  [{ acceptedAt: 'soon', localStartedAt: 1767225600000 }, true],
  [{ localStartedAt: 1767225600000, agentTurn: true }, false],
  [{ localStartedAt: 1767229200000 }, false],
  [{}, false],
])('five minutes later a turn with %j is given up: %s', (turn, expected) => {
  // One millisecond past five minutes after midnight UTC. 1767225600000 is that midnight, so its
  // turn has waited 300001 ms; 1767225900000 is five minutes later, so 1 ms has passed.
  // 1767229200000 lies ahead at one o'clock, which gives a negative wait. "soon" isn't a time, so
  // the local start counts instead.
  const now = Date.parse('2026-01-01T00:05:00.001Z')
  expect(isChatOperationVisibleOutcomeExpired({ ...turn, now })).toBe(expected)
})

const list = { schemaVersion: 'outcome_v1', operations: [] as object[] }

// A 404 can still come from a server that keeps records: operation_not_found says that the one
// asked for is missing, not the service.
test.each([
  [404, { errorCode: 'operation_not_found' }, 'supported'],
  [404, { error: 'Not found' }, 'legacy'],
  [200, list, 'supported'],
  [200, { ...list, operationStatusAvailable: false }, 'legacy'],
  [200, { operations: [] }, 'unknown'],
  [500, {}, 'unknown'],
])('%i %j comes from a server whose records are %s', (statusCode, data, capability) => {
  expect(classifyOperationCapabilityResponse({ statusCode, data })).toBe(capability)
})

test('a list tells whether a turn runs, is over or never was', () => {
  const answer = {
    ...list,
    operations: [
      { operationId: 'a', clientOperationId: 'x', conversationId: 'c1', state: 'generating' },
      { operationId: 'b', clientOperationId: 'y', conversationId: 'c1', state: 'completed' },
    ],
  }
  const tell = (turn: object, from: object = answer) =>
    authoritativePendingOperationDisposition(from, turn)
  expect(tell({ operationId: 'a' })).toBe('active')
  expect(tell({ clientOperationId: 'y' })).toBe('terminal')
  // A turn that the list lacks may not have reached the server yet; once it was accepted, the same
  // gap means that it is absent.
  expect(tell({ clientOperationId: 'z' })).toBe('unknown')
  expect(tell({ clientOperationId: 'z', accepted: true })).toBe('absent')
  // The flag outweighs the list, even though the record of "a" is in it.
  expect(tell({ operationId: 'a' }, { ...answer, operationStatusAvailable: false })).toBe('unknown')
})
