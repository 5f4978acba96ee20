/*
 * Plays the deletion of an account through both dialogs, with a faked network. The fake changes
 * the session in the middle of a request, to show whose data is touched when the account differs
 * before and after the answer.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { useSession } from '@/account'
import { storage } from '@/platform/storage'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'
import { askToDeleteAccount } from './askToDeleteAccount'

async function confirmDeletion() {
  // Not awaited: it can't finish before the loop below has answered its dialogs.
  void askToDeleteAccount()
  for (let question = 0; question < 2; question++) {
    await vi.waitFor(() => expect(shownDialog()).toBeDefined())
    answerDialog('confirmed')
  }
}

test.each([
  ['userInfo', []],
  ['deleteAccount', ['anna']],
])('whoever signs in before %s is answered stays, with their account', async (late, expected) => {
  setActivePinia(createPinia())
  const session = useSession()
  session.login('anna')
  const deleted: string[] = []
  vi.stubGlobal('fetch', async (url: string) => {
    // Noted before the login below, so the list tells who was signed in when the deletion was
    // sent. A switch during the earlier question about the user leaves it empty.
    if (url.includes('deleteAccount')) deleted.push(session.accountId)
    if (url.includes(late)) session.login('bert')
    return Response.json({})
  })
  await confirmDeletion()
  await vi.waitFor(() => expect(session.accountId).toBe('bert'))
  // Leaves time for a late step to sign bert out, which would show in the next line.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect([session.accountId, deleted]).toEqual(['bert', expected])
})

test('a deleted account leaves no drafts, also when its session ends before the answer', async () => {
  setActivePinia(createPinia())
  const session = useSession()
  session.login('anna')
  storage.set('chatDraft_mei', { text: 'Hello', _draftMeta: { accountId: 'anna' } })
  vi.stubGlobal('fetch', async (url: string) => {
    if (url.includes('deleteAccount')) session.logout()
    return Response.json({})
  })
  await confirmDeletion()
  await vi.waitFor(() => expect(storage.get('chatDraft_mei')).toBeUndefined())
})
