/*
 * Checks when a stored account token may be used, how an answer of the service changes it, and
 * what a failing storage leads to. Each case works on a store of its own, and those that depend on
 * age pass a fixed time, so neither another case nor the real clock can sway them.
 */
import { expect, test } from 'vitest'
import { memoryStorage } from '@/platform/storage'
import {
  ACCOUNT_TOKEN_MAX_AGE_MS,
  canUseChatOperationOutcome,
  getUsableAccountToken,
  persistAccountTokenFromResponseData,
  type AccountProof,
} from './accountToken'

const now = 1_735_689_600_000
const signedIn = {
  accountId: '42',
  accountToken: 'secret',
  accountTokenAccountId: '42',
  accountTokenStoredAt: now,
}

// The age limit is inclusive, and a token without a time counts as stored just now. The two ids
// are compared as trimmed text, and an empty one matches nothing.
test.each([
  ['of the account that is signed in', {}, 'secret'],
  ['of an id with blanks around it', { accountId: ' 42 ' }, 'secret'],
  ['of an id kept as a number', { accountId: 42 }, 'secret'],
  ['as old as it may be', { accountTokenStoredAt: now - ACCOUNT_TOKEN_MAX_AGE_MS }, 'secret'],
  ['without a time', { accountTokenStoredAt: undefined }, 'secret'],
  ['of another account', { accountId: '43' }, ''],
  ['after sign-out', { accountId: '' }, ''],
  ['that nobody owns', { accountTokenAccountId: undefined }, ''],
])('a token %s', (_, changes, expected) => {
  const store = memoryStorage(withoutMissing({ ...signedIn, ...changes }))
  expect(canUseChatOperationOutcome(store, now)).toBe(expected !== '')
  expect(getUsableAccountToken(store, now)).toBe(expected)
})

test('a token that is too old is gone', () => {
  const store = memoryStorage({
    ...signedIn,
    accountTokenStoredAt: now - ACCOUNT_TOKEN_MAX_AGE_MS - 1,
  })
  expect(getUsableAccountToken(store, now)).toBe('')
  // Expiry takes the token, its time and its owner together, but leaves the account signed in.
  expect(store.keys()).toEqual(['accountId'])
})

test('another tab that asks between the two halves of a sign-in takes nothing from it', () => {
  const store = memoryStorage({ accountId: '' })
  // The token comes before the account id, so its owner '42' doesn't match '' yet. It is withheld
  // but not cleared, or the sign-in would lose it here.
  persistAccountTokenFromResponseData({ accountId: '42', accountToken: 'secret' }, store, now)
  expect(getUsableAccountToken(store, now)).toBe('')
  store.set('accountId', '42')
  expect(getUsableAccountToken(store, now)).toBe('secret')
})

// Without a token, only an answer that names a different account clears the stored one. A token
// without an account is kept, hence true, but its owner is removed, so it can't be used.
test.each([
  ['brings a new token', { accountToken: ' new ', accountId: 42 }, 'new'],
  ['says nothing of a token', { accountId: '42' }, 'secret'],
  ['has a blank token', { accountToken: '  ', accountId: '42' }, 'secret'],
  ['is about another account', { accountId: '43' }, ''],
  ['names no account for its token', { accountToken: 'new' }, ''],
])('an answer that %s', (_, answer: AccountProof, expected) => {
  const store = memoryStorage(signedIn)
  const isNew = String(answer.accountToken).trim() === 'new'
  expect(persistAccountTokenFromResponseData(answer, store, now)).toBe(isNew)
  expect(getUsableAccountToken(store, now)).toBe(expected)
})

test('a storage that fails means no session, not a failed call', () => {
  // Each method throws, so the calls below must turn the error into a plain false or ''.
  const broken = () => {
    throw new Error('Access denied')
  }
  const store = { get: broken, set: broken, remove: broken, keys: broken }
  expect(persistAccountTokenFromResponseData(signedIn, store)).toBe(false)
  expect(getUsableAccountToken(store)).toBe('')
})

/**
 * Leaves undefined fields out, so that their keys are truly absent from the store. It may stand
 * last because the tests run after the whole module has been evaluated.
 */
const withoutMissing = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined))
