/*
 * Checks that a sign-out clears both the field passed between pages and the stored keys tied to
 * the person who leaves.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test } from 'vitest'
import { storage } from '@/platform/storage'
import { useSession } from './session'

test('signing out clears what one page has left for the next, what was searched for and chosen models', () => {
  setActivePinia(createPinia())
  const session = useSession()
  session.login('7')
  session.setTempParam({ content: 'A reply of the last person' })
  // logout removes the first key by its name, the other two by a pattern on their prefixes.
  const kept = ['searchHistory', 'chatModelDisplay_mei', 'story_model_tide-museum']
  for (const key of kept) storage.set(key, 'Of the last person')
  session.logout()
  expect(session.tempParam).toBeNull()
  expect(storage.keys().filter((key) => kept.includes(key))).toEqual([])
})
