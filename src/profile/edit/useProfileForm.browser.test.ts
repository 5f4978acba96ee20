/*
 * Checks which draft remains after a save, with the form mounted in an empty component and the
 * HTTP calls stubbed. The draft is read from storage after unmounting: either there is none, or
 * its `before` holds just the field that was typed over during the request.
 */
import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, nextTick } from 'vue'
import { useSession, type UserInfo } from '@/account'
import { http } from '@/api/http'
import { pageKey } from '@/platform/pages/hooks'
import { storage } from '@/platform/storage'
import { useProfileForm } from './useProfileForm'

test.each([
  ['all of it went out', 'Ann', '', undefined],
  ['the service has to find a name', '', '', undefined],
  ['more was typed meanwhile', 'Ann', 'Ann Marie', { nickName: 'Ann' }],
])('what was saved is no text that has changed since: %s', async (_, nickName, more, before) => {
  localStorage.clear()
  setActivePinia(createPinia())
  const session = useSession()
  session.login('anna')
  session.setUserInfo({ accountId: 'anna', nickName: 'A' } as UserInfo)
  let profile!: ReturnType<typeof useProfileForm>
  const Form = defineComponent(() => {
    profile = useProfileForm()
    return () => null
  })
  const page = { query: {}, visible: true }
  const screen = await render(Form, { global: { provide: { [pageKey as symbol]: page } } })
  vi.spyOn(http, 'post').mockImplementation(async () => {
    // Runs while the save awaits its answer: 'Ann' has been sent, but the form now says 'Ann
    // Marie'. The draft must then start from 'Ann', which the service has taken, not from the
    // session's earlier 'A'.
    if (more) profile.form.nickName = more
    return { statusCode: 200, data: {}, header: {} } as never
  })
  const record = { accountId: 'anna', nickName: 'Reader 7', authorDesc: 'I write.' }
  vi.spyOn(http, 'get').mockResolvedValue({ statusCode: 200, data: record, header: {} } as never)
  Object.assign(profile.form, { nickName, authorDesc: 'I write.' })
  // Lets the form's watchers see the typed values before the save begins.
  await nextTick()
  await profile.save()
  await nextTick()
  await screen.unmount()
  const draft = storage.get('profile_draft') as { _draftMeta: { before: object } } | undefined
  expect(draft?._draftMeta.before).toEqual(before)
})
