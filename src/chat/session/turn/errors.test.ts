/*
 * Checks both steps from a failed call to what the user sees: the failure gives an error type, and
 * the type gives a row ending and a message.
 */
import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import {
  resolveChatErrorMessage,
  resolveChatErrorPresentation,
  resolveChatErrorTypeFromFailure,
} from './errors'

beforeAll(() => loadTexts(['session']))

// Blank spaces aren't the same as no type: they skip the connection default and end as an unknown
// type. "constructor" must be unknown too, not an inherited property.
test.each([
  ['', 'network_error', true],
  ['  ', 'error', true],
  ['timeout', 'error', true],
  ['http_402', 'insufficient_credits', false],
  ['quota_exhausted', 'quota_exhausted', false],
  ['account_banned', 'account_banned', false],
  ['message_invalid', 'message_invalid', false],
  ['role_deleted', 'role_deleted', false],
  ['conversation_stale', 'chat_gone', true],
  ['constructor', 'error', true],
])('"%s" ends a row with "%s"', (type, finishReason, canRetry) => {
  expect(resolveChatErrorPresentation(type)).toMatchObject({ finishReason, canRetry })
  expect(resolveChatErrorMessage(type)).toMatch(/^[A-Z].+/)
})

test.each([
  [{ statusCode: 500, data: { errorCode: 'operation_in_progress' } }, 'operation_in_progress'],
  [{ response: { status: 402, data: { code: 0 } } }, 'insufficient_credits'],
  [{ statusCode: 404 }, 'server_error'],
  [{ statusCode: 429 }, 'rate_limit'],
  [new Error('offline'), 'connection_error'],
])('%j failed with %s', (failure, type) => {
  // A code of 0 isn't text, so the status 402 decides.
  expect(resolveChatErrorTypeFromFailure(failure)).toBe(type)
})
