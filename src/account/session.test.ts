import { createPinia, setActivePinia } from 'pinia'
import { expect, test } from 'vitest'
import { useSession } from './session'

test('signing out clears what one page has left for the next', () => {
  setActivePinia(createPinia())
  const session = useSession()
  session.login('7')
  session.setTempParam({ content: 'A reply of the last person' })
  session.logout()
  expect(session.tempParam).toBeNull()
})
