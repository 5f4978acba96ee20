/*
 * Checks that values survive in memory when the browser's own storage throws or is undefined.
 */
import { expect, test } from 'vitest'
import { storage } from './storage'

test.each([
  [
    'refuses',
    () => {
      throw new Error('refused')
    },
  ],
  ['lacks', () => undefined],
])('a browser that %s a storage remembers while the app is open', (_, get) => {
  // Configurable, so that the second case can define it again.
  Object.defineProperty(globalThis, 'localStorage', { get, configurable: true })
  storage.set('count', 1)
  expect([storage.get('count'), storage.keys()]).toEqual([1, ['count']])
})
