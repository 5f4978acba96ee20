/*
 * Hands over a world of account 7, then changes who is signed in and checks whether the editor
 * still finds it.
 */
import { expect, test } from 'vitest'
import { storage } from '@/platform/storage'
import { handOverWorld, worldHandedOver } from './worldData'

test.each([
  { reader: 'its author', accountId: '7', found: 'Pier' },
  { reader: 'its author, whose session has ended', accountId: '', found: 'Pier' },
  { reader: 'whoever signs in next', accountId: '8', found: undefined },
])('the editor shows $reader: $found', ({ accountId, found }) => {
  // A number here but text in the storage, so the two must be compared as text.
  handOverWorld({ worldName: 'Pier', accountId: 7 })
  storage.set('accountId', accountId)
  expect(worldHandedOver().worldName).toBe(found)
})
