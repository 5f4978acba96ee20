import { expect, test } from 'vitest'
import { storage } from './storage'

test('a browser that may keep nothing remembers while the app is open', () => {
  expect(() => localStorage).toThrow()
  storage.set('count', 1)
  expect([storage.get('count'), storage.keys()]).toEqual([1, ['count']])
})
