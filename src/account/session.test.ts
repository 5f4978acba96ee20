import { createPinia, setActivePinia } from 'pinia'
import { expect, test } from 'vitest'
import { storage } from '@/platform/storage'
import { useSession } from './session'

test('signing out clears what one page has left for the next, and what was searched for', () => {
  setActivePinia(createPinia())
  const session = useSession()
  session.login('7')
  session.setTempParam({ content: 'A reply of the last person' })
  storage.set('searchHistory', [{ text: 'Of the last person' }])
  session.logout()
  expect(session.tempParam).toBeNull()
  expect(storage.get('searchHistory')).toBeUndefined()
})
