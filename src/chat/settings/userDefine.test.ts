/*
 * Runs the settings of one role against a replaced `http` and an in-memory `localStorage`.
 * Loading, saving, dialogs, texts and the device's cache are the real ones, so the tests see what
 * reaches the form, the service and the storage. Each test queues the answers that it needs, and
 * `beforeEach` clears whatever the one before left behind.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { useSession } from '@/account'
import { http } from '@/api/http'
import { setLocale, loadTexts } from '@/i18n'
import { storage } from '@/platform/storage'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'
import { getCachedModelDisplay } from './modelDisplay'
import { saveSettings } from './saveSettings'
import { getShowThinkingProcess } from './thinkingDisplay'
import { defaultUserDefine } from './userDefine'
import { useUserDefine } from './useUserDefine'

const kept = new Map<string, string>()
vi.stubGlobal('localStorage', {
  getItem: (key: string) => kept.get(key) ?? null,
  setItem: (key: string, value: string) => kept.set(key, value),
})

const get = vi.spyOn(http, 'get')
const post = vi.spyOn(http, 'post')
/**
 * Cast to `never`, so that one short answer fits whatever type a request expects.
 */
const answer = (data: object, statusCode = 200) => ({ statusCode, data, header: {} }) as never

beforeEach(async () => {
  kept.clear()
  // Closes what an earlier test left open, such as "Busy", because a later one expects no dialog.
  answerDialog('dismissed')
  vi.spyOn(console, 'warn').mockReturnValue()
  get.mockReset()
  // The reset also drops queued answers. After it, a save succeeds unless a test says otherwise.
  post.mockReset().mockResolvedValue(answer({}))
  setActivePinia(createPinia())
  await setLocale('en')
  await loadTexts(['userDefine'])
})

test('a failed load keeps the stored record from being overwritten, and can be tried again', async () => {
  const form = defaultUserDefine('mei')
  const { getUserDefine, setUserDefine, recordState } = useUserDefine(form)
  // Two kinds of failure follow: no answer at all, then an answer with an error, which is shown.
  // Neither sets the state to "loaded", so `setUserDefine` refuses before it posts anything.
  get.mockRejectedValueOnce(new Error('offline'))
  await getUserDefine()
  expect(await setUserDefine({ userName: 'Ann' })).toBe(false)
  get.mockResolvedValueOnce(answer({ error: 'Busy' }, 500))
  await getUserDefine()
  expect(shownDialog()?.content).toBe('Busy')
  expect(await setUserDefine({ userName: 'Ann' })).toBe(false)
  expect(post).not.toHaveBeenCalled()
  expect(getCachedModelDisplay('mei')).toBeNull()

  get.mockResolvedValueOnce(answer({ selectModel: 'a', selectModelName: 'A', userName: 'Ann' }))
  await getUserDefine()
  expect(recordState.value).toBe('loaded')
  expect(getCachedModelDisplay('mei')).toEqual({ selectModel: 'a', selectModelName: 'A' })
  expect(await setUserDefine({ showAll: true })).toBe(true)
  // Only the change goes out with the role's id; the loaded name "Ann" isn't sent back.
  expect(post.mock.lastCall?.[1]?.data).toEqual({ roleId: 'mei', showAll: true })
})

test.each([
  ['arrived', { userName: 'Ann', talkExample: 'null' }, true],
  ['did not arrive', { userName: 'Old' }, false],
])('a change without an answer that %s is found out before anything is said', async (...row) => {
  const [, stored, isSaved] = row
  const settings = defaultUserDefine('mei')
  post.mockRejectedValueOnce(new Error('offline'))
  // After the failed post, the stored record decides: "Ann" is there, so it was saved; "Old" means
  // it wasn't, and the form keeps its empty name.
  get.mockResolvedValueOnce(answer(stored))
  expect(await saveSettings(settings, { userName: 'Ann' })).toBe(isSaved)
  expect(settings.userName).toBe(isSaved ? 'Ann' : '')
})

test('an answer sets what it names and leaves what was changed meanwhile', async () => {
  const form = defaultUserDefine('mei')
  form.talkExample = [{ roleType: 'ai', content: 'Hello' }]
  get.mockImplementationOnce(() => {
    // Happens after `getUserDefine` has copied the form, so the name differs from that copy and
    // the loaded "Ann" doesn't replace it.
    form.userName = 'typed just now'
    return Promise.resolve(
      answer({
        userName: 'Ann',
        userSex: 'women',
        talkExample: 'null',
        speechSpeed: 0,
        systemPrompt: 'Rhyme.',
        templateStyle: null,
      }),
    )
  })
  await useUserDefine(form).getUserDefine()
  expect(form).toMatchObject({
    userName: 'typed just now',
    userSexDesc: 'Female',
    talkExample: [{ roleType: 'ai', content: 'Hello' }],
    speechSpeed: 0,
    systemPrompt: 'Rhyme.',
    templateStyle: 'chat',
  })
})

test('a role without a record begins with the model of its user', async () => {
  // Not just once, because this test loads twice.
  get.mockResolvedValue(answer({ error: 'record not found' }, 404))
  const form = defaultUserDefine('mei')
  const { getUserDefine } = useUserDefine(form)
  await getUserDefine()
  expect(form).toMatchObject({ selectModel: 'qwen:32b', selectModelName: 'VelmoraFree' })
  const session = useSession()
  session.hasLogin = true
  session.setUserInfo({ ...session.userInfo, isTryMember: true })
  // The first load succeeded, so this one compares with the form as it is now. The free model
  // counts as untouched and gives way to the member's.
  await getUserDefine()
  const begun = {
    selectModel: 'kiro-claude-sonnet-4-5',
    selectModelName: 'Kiro Claude Sonnet 4.5',
  }
  expect(form).toMatchObject(begun)
  expect(getCachedModelDisplay('mei')).toEqual(begun)
  expect(shownDialog()).toBeUndefined()
})

test.each([
  [undefined, true],
  ['', true],
  ['0', false],
  ['false', false],
  [false, false],
  ['no', true],
])('a stored %j shows thinking: %s', (stored, shown) => {
  // Undefined stands for a device where nothing was ever stored.
  if (stored !== undefined) storage.set('velmoraShowThinkingProcess_mei', stored)
  expect(getShowThinkingProcess('mei')).toBe(shown)
})
