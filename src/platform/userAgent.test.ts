/*
 * Checks which marks are found in a browser's description of itself, including a false hit.
 */
import { expect, test } from 'vitest'
import { detectPlatform } from './userAgent'

test.each([
  ['Mozilla/5.0 (iPad; CPU OS 17_2 like Mac OS X) FBAV/1', ['isMobile', 'isIOS', 'isFacebook']],
  ['Mozilla/5.0 (Linux; Android 14) MicroMessenger/8', ['isMobile', 'isAndroid', 'isWeChat']],
  ['An online reader', ['isLine']],
])('%s', (userAgent, expected) => {
  const found = Object.entries(detectPlatform(userAgent)).filter(([, is]) => is)
  // Names come in the order of the marks. "online" contains "line", hence the last case.
  expect(found.map(([name]) => name)).toEqual(expected)
})
