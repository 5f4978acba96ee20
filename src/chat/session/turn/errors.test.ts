import { beforeAll, expect, test } from 'vitest'
import { loadTexts } from '@/i18n'
import {
  resolveChatErrorMessage,
  resolveChatErrorPresentation,
  resolveChatErrorTypeFromFailure,
} from './errors'

beforeAll(() => loadTexts(['session']))

test.each([
  ['', 'network_error', ''],
  ['  ', 'error', ''],
  ['timeout', 'error', ''],
  ['http_402', 'insufficient_credits', 'openVip'],
  ['quota_exhausted', 'quota_exhausted', 'openVip'],
  ['constructor', 'error', ''],
])('"%s" ends a row with "%s"', (type, finishReason, action) => {
  expect(resolveChatErrorPresentation(type)).toEqual({ finishReason, action })
  expect(resolveChatErrorMessage(type)).toMatch(/^[A-Z].+/)
})

test.each([
  [{ statusCode: 500, data: { errorCode: 'operation_in_progress' } }, 'operation_in_progress'],
  [{ response: { status: 402, data: { code: 0 } } }, 'insufficient_credits'],
  [{ statusCode: 404 }, 'server_error'],
  [{ statusCode: 429 }, 'rate_limit'],
  [new Error('offline'), 'connection_error'],
])('%j failed with %s', (failure, type) => {
  expect(resolveChatErrorTypeFromFailure(failure)).toBe(type)
})
