/*
 * Gives the resolvers small settings objects and checks the address or the error that comes out.
 * Importing the module also reads the settings of the build itself, so those must be valid before
 * any test here can run.
 */
import { expect, test } from 'vitest'
import { requireEnv, resolveApiBase, resolveImEndpoints, resolveWsBase } from './settings'

test('addresses lose blanks around them and slashes at their end', () => {
  // Blanks go first: the one at the end would otherwise hide the slashes from a pattern that looks
  // only at the very end.
  expect(resolveWsBase({ APP_WS_BASE: '  wss://chat.example/api/// ' })).toBe(
    'wss://chat.example/api',
  )
  expect(resolveApiBase('android', { APP_API_BASE: 'https://api.example//' })).toBe(
    'https://api.example',
  )
})

test('a browser build finds its service without an absolute base', () => {
  expect(resolveApiBase('web', {})).toBe('/api')
  expect(resolveApiBase('web', { APP_API_PROXY_PATH: ' ' })).toBe('/api')
  expect(resolveApiBase('web', { APP_API_PROXY_PATH: ' /backend ' })).toBe('/backend')
})

test.each([
  [() => requireEnv({ APP_API_BASE: '   ' }, 'APP_API_BASE'), '環境變數 APP_API_BASE 未設定。'],
  [() => resolveApiBase('ios', {}), '環境變數 APP_API_BASE 未設定。'],
  [() => resolveImEndpoints({ APP_IM_WS: 'ws://im' }), '環境變數 APP_IM_API 未設定。'],
  [
    () => resolveImEndpoints({ APP_IM_API: 'http://im', APP_IM_WS: 'WSS://im/' }),
    'APP_IM_WS 必須以 ws:// 或 wss:// 開頭，目前是「WSS://im」。',
  ],
  [
    () => resolveWsBase({ APP_WS_BASE: 'https://chat.example/' }),
    'APP_WS_BASE 必須以 ws:// 或 wss:// 開頭，目前是「https://chat.example」。',
  ],
])('a missing or malformed setting is named: %#', (read, message) => {
  // A text given to toThrow need only be part of the message, so the advice about .env files is
  // left out above.
  expect(read).toThrow(message)
})
