/*
 * Checks that loadUserInfo drops an answer once the stored account id differs from the session's.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { getUsableAccountToken, persistAccountTokenFromResponseData } from '@/api/accountToken'
import { storage } from '@/platform/storage'
import { useSession } from './session'
import { loadUserInfo } from './userRecord'

test('an answer for whoever was signed in before takes no token from the next one', async () => {
  setActivePinia(createPinia())
  useSession().login('7')
  vi.stubGlobal('fetch', async () => {
    // Another tab signs somebody else in meanwhile.
    persistAccountTokenFromResponseData({ accountId: '8', accountToken: 'theirs' })
    // Storage now says 8 while this tab's session still holds 7. Its epoch hasn't changed, so only
    // the comparison of ids shows that the answer is late.
    storage.set('accountId', '8')
    return Response.json({ accountId: '7', accountToken: 'mine' })
  })
  await loadUserInfo()
  expect(getUsableAccountToken()).toBe('theirs')
})
