/*
 * Runs parseAddress over a table of addresses, each with its expected path and query.
 */
import { expect, test } from 'vitest'
import { parseAddress } from './address'

test.each([
  ['/', '', {}],
  ['/ja/pages/chat/main/', 'ja/pages/chat/main', {}],
  ['/pages/a?x=1&y=&z', 'pages/a', { x: '1', y: '', z: '' }],
  ['/pages/a?name=%E6%98%9F%20%26%3D&x=a=b#part?no=1', 'pages/a', { name: '星 &=', x: 'a=b' }],
  ['/pages/a?once=%2525&lone=100%&url=/b?c', 'pages/a', { once: '%25', lone: '100%', url: '/b?c' }],
  [
    `/pages/a?${new URLSearchParams({ text: 'a b+c' })}&own=${encodeURIComponent('a b+c')}`,
    'pages/a',
    { text: 'a b+c', own: 'a b+c' },
  ],
])('%s', (url, path, query) => {
  // Decoding happens once, so %2525 gives %25; 100% can't be decoded and stays as it is.
  expect(parseAddress(url)).toEqual({ path, query })
})
