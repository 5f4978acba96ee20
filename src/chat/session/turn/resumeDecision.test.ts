/*
 * Checks which way back decideStreamResume picks for a stored turn, given its age and the ids it
 * holds, and that an accepted entry no longer contains the message. The fixtures pass one entry
 * through the streamEntry functions in the order of a real turn: pending, streaming, accepted,
 * tracked.
 */
import { expect, test } from 'vitest'
import { normalizePreAdmissionFailure } from './preAdmission'
import { decideStreamResume } from './resumeDecision'
import {
  createPendingStreamEntry,
  markStreamEntryAccepted,
  mergeOperationStatusIntoStreamEntry,
  mergeStreamMetaIntoPendingEntry,
} from './streamEntry'

const payload = { conversationId: 'c1', accountId: 'a1', clientTurnId: 't1', message: 'Hello' }
const recorded = { ...payload, supportsOperationOutcome: true, clientOperationId: 'x' }
const operation = { operationId: 'op', state: 'generating' }

const unaccepted = createPendingStreamEntry(payload, 0)
const streaming = mergeStreamMetaIntoPendingEntry(unaccepted, { streamId: 's', now: 0 })
const accepted = markStreamEntryAccepted(streaming, { streamId: 's', lastEventId: 9, now: 0 })
const tracked = mergeOperationStatusIntoStreamEntry(accepted, operation, 0)
const sought = { ...accepted, clientOperationId: 'x' }
const refused = normalizePreAdmissionFailure({ error_type: 'server_busy' }, 1)

// Ages are in seconds and lie on either side of the default limits: 20 for an unaccepted turn, 600
// for the stream of an accepted one. So 25 is too old for the first, 500 still finds the stream
// and 601 does not.
test.each<[string, object, number, object]>([
  ['sent just now', unaccepted, 5, { kind: 'byConv' }],
  ['sent and streaming', streaming, 5, { kind: 'byStreamId', streamId: 's' }],
  ['sent too long ago', streaming, 25, { kind: 'expired', draft: 'Hello' }],
  [
    'sent too long ago, on record',
    createPendingStreamEntry(recorded, 1000),
    25,
    { kind: 'byClientOperationId', expired: false },
  ],
  [
    'refused',
    { ...createPendingStreamEntry(recorded, 1000), preAdmissionFailure: refused },
    5,
    { kind: 'byClientOperationId', expired: false },
  ],
  ['incomplete', createPendingStreamEntry({ message: 'Hello' }, 1000), 5, { kind: 'recoverDraft' }],
  ['accepted', accepted, 500, { kind: 'byStreamId', streamId: 's' }],
  ['accepted, without a record', accepted, 601, { kind: 'expired' }],
  ['accepted, on record', tracked, 601, { kind: 'byOperationId' }],
  ['accepted, by our own id', sought, 601, { kind: 'byClientOperationId', expired: true }],
  [
    'accepted, prepared in passes',
    { ...sought, agentTurn: true },
    601,
    { kind: 'byClientOperationId', expired: false },
  ],
])('a turn that was %s', (_, entry, age, decision) => {
  // The fixtures were made at time 0, which the decision reads as no time at all, so both stamps
  // move to 1000. An accepted entry has no pendingSince and must not gain one here.
  const stored = {
    ...entry,
    updatedAt: 1000,
    ...('pendingSince' in entry && { pendingSince: 1000 }),
  }
  expect(decideStreamResume(stored, 1000 + age * 1000)).toEqual(decision)
})

test('an accepted turn leaves no text on the device', () => {
  expect(JSON.stringify(tracked)).not.toContain('Hello')
  // The new updatedAt proves that the status was merged and the entry not just handed back.
  expect(
    mergeOperationStatusIntoStreamEntry(tracked, { ...operation, state: 'completed' }, 1),
  ).toMatchObject({
    operationState: 'completed',
    updatedAt: 1,
  })
})
