/*
 * Checks which verdict a rollback's answer gets from its HTTP status and body together.
 */
import { expect, test } from 'vitest'
import { classifyBackwardOperationResponse } from './rollingBack'

// A failed state outweighs status 200, the code tells the two 409 answers apart, and a body
// without fields leaves the status to decide.
test.each([
  [200, {}, 'success'],
  [200, { operation: { state: 'repair_pending' } }, 'pending'],
  [200, { status: 'failed' }, 'terminal_failure'],
  [202, {}, 'pending'],
  [409, { errorCode: 'mutation_in_progress' }, 'pending'],
  [409, { errorCode: 'rollback_target_missing' }, 'terminal_failure'],
  [400, { error: 'rollback_client_unsupported' }, 'legacy_fallback'],
  [404, { error: 'This conversation no longer exists.' }, 'terminal_failure'],
  [429, {}, 'retry'],
  [502, '<html>', 'retry'],
])('a rollback that is answered with %i %j: %s', (statusCode, body, verdict) => {
  expect(classifyBackwardOperationResponse(statusCode, body)).toBe(verdict)
})
