/*
 * Checks the session against events that come out of order: an answer that arrives late, and a
 * prompt that a sign-in has made pointless.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { http } from '@/api/http'
import { shownDialog } from '@/ui/dialogs/dialog'
import { loginCheck } from './loginCheck'
import { useSession } from './session'
import { signIn, type SignInAnswer } from './signIn'

test('an answer to an earlier sign-in takes nobody’s place', async () => {
  setActivePinia(createPinia())
  // startSession loads the user record without waiting; askForRecord catches this rejection, so no
  // record gets into the test.
  vi.spyOn(http, 'get').mockRejectedValue(new Error('No record'))
  const session = useSession()
  const ask = (accountId: string) => {
    let answer = (_: { statusCode: number; data: SignInAnswer }) => {}
    const asked = new Promise<Parameters<typeof answer>[0]>((resolve) => (answer = resolve))
    const done = signIn({ ask: () => asked })
    return () => (answer({ statusCode: 200, data: { accountId } }), done)
  }
  const [anna, bert] = [ask('anna'), ask('bert')]
  await bert()
  // Anna asked as number 1, Bert as 2. Bert's answer has set newestAnswered to 2, so 1 < 2 and a
  // different account id make signIn return before startSession.
  await anna()
  expect(session.accountId).toBe('bert')
})

test('nobody is asked to sign in who has been signed in meanwhile', async () => {
  setActivePinia(createPinia())
  const session = useSession()
  session.logout()
  loginCheck()
  expect(shownDialog()).toBeDefined()
  session.login('anna')
  await nextTick()
  expect(shownDialog()).toBeUndefined()
})
