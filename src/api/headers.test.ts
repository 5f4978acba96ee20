/*
 * Checks signedHeaders against a storage made for the test: which headers go out, that the call's
 * own win, and which addresses get the account token. The platform is shared state on device, so
 * it is put back after each test.
 */
import { afterEach, expect, test } from 'vitest'
import { device } from '@/platform/device'
import { settings } from '@/platform/settings'
import { memoryStorage } from '@/platform/storage'
import { signedHeaders } from './headers'

const api = `https://${settings.apiHosts[0]}`
/**
 * The token is stored beside the id of its account, here equal to accountId. The version is a
 * number, yet must go out as the text '180000'.
 */
const store = memoryStorage({
  accountId: '42',
  accountToken: 'secret',
  accountTokenAccountId: '42',
  version: 180000,
})

afterEach(() => void (device.platform = 'web'))

test('the service learns who calls, from what and in which language', () => {
  device.platform = 'ios'
  // The token is new for each call, so only its shape is fixed: 004 and 68 more characters, 71 in
  // all.
  expect(signedHeaders('/api/ai/character/userInfo', {}, store)).toEqual({
    language: 'en',
    key: settings.clientKey,
    token: expect.stringMatching(/^004.{68}$/),
    from: 'app',
    version: '180000',
    'X-Client-Platform': 'ios-appstore',
    'X-API-Version': '2',
    'X-XMLV3-Feature-Level': '4',
    accountId: '42',
    accountToken: 'secret',
  })
})

test('a guest sends no account', () => {
  const headers = signedHeaders('/api/ai/character/recommend', {}, memoryStorage())
  expect(headers).not.toHaveProperty('accountId')
  expect(headers).not.toHaveProperty('accountToken')
  expect(headers.version).toBe('')
})

// AccountToken differs in case from the usual name, but must still keep the stored token out.
test("the call's own headers win", () => {
  const own = { language: 'ja', accountId: '7', AccountToken: 'mine' }
  const headers = signedHeaders('/api/ai/character/userInfo', own, store)
  expect(headers).toMatchObject(own)
  expect(headers).not.toHaveProperty('accountToken')
})

// The host must match whole and '/ai' must end at a segment, so '/aide' gets nothing.
test.each([
  ['/ai/character/userInfo', true],
  ['/ai', true],
  ['/writecard', true],
  [`${api}/ai/character/userInfo`, true],
  [`${api.toUpperCase()}/ai/character/userInfo`, true],
  ['ws://auto/api/ai/character/conversation/wsChat', true],
  ['/api/ai/character/emailLogin', false],
  [`${api}/ai/character/appleLogin?from=app#top`, false],
  ['/aide', false],
  ['/static/a.png', false],
  ['https://downloads.velmora.example/service.md', false],
  [`${api}.evil.example/ai/character/userInfo`, false],
  [`https://evil.example/${api}/ai`, false],
  ['//evil.example/api/ai', false],
])('%s gets the account token: %s', (url, carries) => {
  expect('accountToken' in signedHeaders(url, {}, store)).toBe(carries)
})
