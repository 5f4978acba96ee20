/*
 * Checks the three ways checkSession can treat a refusal: end the session, drop an answer meant
 * for an earlier one, or let the caller have it.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { storage } from '@/platform/storage'
import { checkSession, onSessionEnded } from './endedSession'

const end = vi.fn()

beforeEach(() => {
  end.mockReset()
  onSessionEnded(end)
  storage.set('accountId', '7')
  storage.set('accountToken', 'new')
  // The token counts as usable only with an owner equal to accountId; without this line no call
  // would belong to the current session.
  storage.set('accountTokenAccountId', '7')
})

const signedIn = { accountId: '7', accountToken: 'new' }

test.each([
  ['a session that is over', signedIn, 401, 'session_expired', 'ends it'],
  ['an older session', { ...signedIn, accountToken: 'old' }, 401, 'session_expired', 'is dropped'],
  ['another account', { ...signedIn, accountId: '8' }, 401, 'sign_in_required', 'is dropped'],
  ['a guest', {}, 401, 'sign_in_required', 'is passed on'],
  ['a call that may not be made', signedIn, 403, 'sign_in_required', 'is passed on'],
  ['another refusal', signedIn, 401, 'code_wrong', 'is passed on'],
])('the answer to %s', (_, header, statusCode, errorCode, outcome) => {
  const check = () => checkSession({ statusCode, data: { errorCode, error: 'Over.' } }, header)
  // Ending and dropping both throw the same abort, so only the calls of end tell them apart.
  if (outcome === 'is passed on') check()
  else expect(check).toThrow('abort')
  expect(end.mock.calls).toEqual(outcome === 'ends it' ? [['Over.']] : [])
})
