/*
 * Runs usePickedModel against a faked HTTP client and checks which lane a stored choice ends on
 * and what save sends. Each test opens the model with a record, waits by polling until list and
 * record have settled, then picks, edits or saves. The get and post spies are shared by the tests,
 * so post is reset before each one, and open gives get its answers anew.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { http } from '@/api/http'
import { loadTexts, setLocale } from '@/i18n'
import type { ModelGroup } from '../models/model'
import { usePickedModel } from './usePickedModel'

// Nothing is ever found in storage, so no test depends on what another one kept.
vi.stubGlobal('localStorage', { getItem: () => null, setItem() {} })

const answer = (data: object, statusCode = 200) => ({ statusCode, data, header: {} }) as never
const get = vi.spyOn(http, 'get')
const post = vi.spyOn(http, 'post')

const depths = ['off', 'high', 'max'].map((value) => ({ value }))
const groups: ModelGroup[] = [
  { group: 'Free', families: [{ family: 'Free', variants: [{ value: 'VelmoraFree-1' }] }] },
  {
    group: 'Paid',
    families: [
      {
        family: 'Sonnet',
        isCacheStable: true,
        contextBudgetOptions: [{ value: 2 }, { value: 3 }],
        variants: [{ value: 'kiro-claude-sonnet-4-5', channelLabel: 'Kiro' }],
      },
      { family: 'Harbor', variants: [{ value: 'harbor', thinkingDepthOptions: depths }] },
    ],
  },
]

/** The service has these settings, or refuses to tell them. */
function open(record: object, status = 200, list = groups) {
  // Only the record can be refused: the status applies to getUserDefine, and every other address
  // gets the list with 200.
  get.mockImplementation((url: string) =>
    Promise.resolve(url.includes('getUserDefine') ? answer(record, status) : answer(list)),
  )
  const picked = usePickedModel('mei')
  picked.load()
  return picked
}

beforeEach(async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  // pick also posts, and chains a catch on the result, so post has to return a promise even where
  // a test ignores it.
  post.mockReset().mockResolvedValue(answer({}))
  setActivePinia(createPinia())
  await setLocale('en')
  await loadTexts(['userDefine', 'modelSelect'])
})

test('a model of long ago is the one that took its place, with a context that it can read', async () => {
  const { settings, lane, isLoading } = open({ selectModel: 'claude-sonnet-4-5-20250929' })
  await expect.poll(() => isLoading.value).toBe(false)
  expect(lane.value?.value).toBe('kiro-claude-sonnet-4-5')
  // The lane has no name of its own here, so the stored name is built from family and channel. The
  // context has to end on one that the family offers, 2 or 3.
  expect(settings).toMatchObject({
    selectModelName: 'Sonnet · Kiro',
    context: 2,
    autoCompactEnabled: true,
  })
})

test('a listed model stays itself, also where another list has it under a newer name', async () => {
  const variants = [{ value: 'claude-sonnet-4-6' }]
  const own = [{ group: 'Your own', families: [{ variants: [{ value: 'gemma3' }] }, { variants }] }]
  // The stored value is looked up as it is before any newer id is tried. With the steps swapped,
  // this lane could be renamed to one that the list lacks.
  const { lane } = open({ selectModel: 'claude-sonnet-4-6' }, 200, own)
  await expect.poll(() => lane.value?.value).toBe('claude-sonnet-4-6')
})

test('a model that is gone gives way to the first one', async () => {
  const { lane } = open({ selectModel: 'gone' })
  await expect.poll(() => lane.value?.value).toBe('VelmoraFree-1')
})

test('a chosen model thinks as deep as it can, and the family of the visit stays first', async () => {
  const { settings, lane, pinned, pick } = open({ selectModel: 'VelmoraFree-1' })
  await expect.poll(() => lane.value).toBeTruthy()
  pick('harbor')
  // choose empties the depth first, so the default of the new lane is taken and nothing is carried
  // over. The pin was set when the choice settled and later picks don't move it.
  expect(settings.thinkingDepth).toBe('max')
  expect(pinned.value).toBe('VelmoraFree-1')
})

test('whoever has only looked at another model keeps how theirs thinks and what it reads', async () => {
  // Picking the stored model again brings back its depth and context from the record. save fits
  // the stored values to the lane before comparing, so a context of 5 that had to be adjusted
  // doesn't count as a change.
  const stored = { selectModel: 'harbor', thinkingDepth: 'high', context: 5 }
  const { lane, pick, save } = open(stored)
  await expect.poll(() => lane.value).toBeTruthy()
  pick('kiro-claude-sonnet-4-5')
  pick('harbor')
  // Forgets the progress posts that pick made, so that what follows sees only those of save.
  post.mockClear()
  expect(await save()).toBe(true)
  expect(post).not.toHaveBeenCalled()
})

test('settings that did not load are never replaced by defaults', async () => {
  const { recordState, isLoading, save, getUserDefine, pick } = open({ error: 'Busy' }, 500)
  await expect.poll(() => recordState.value).toBe('failed')
  expect(isLoading.value).toBe(false)
  pick('harbor')
  post.mockClear()
  expect(await save()).toBe(false)
  expect(post).not.toHaveBeenCalled()

  // The service recovers. The pick made in the meantime must outlive the late record, and because
  // it differs from the stored model, all that goes with it is sent. The unchanged userName stays
  // out.
  get.mockResolvedValue(answer({ selectModel: 'VelmoraFree-1', userName: 'Ann' }))
  await getUserDefine()
  expect(await save()).toBe(true)
  expect(post.mock.lastCall?.[1]?.data).toEqual({
    roleId: 'mei',
    selectModel: 'harbor',
    selectModelName: 'Harbor',
    thinkingDepth: 'max',
    context: 1,
  })
})

test('of the stored model only what was changed is saved', async () => {
  const stored = { selectModel: 'harbor', selectModelName: 'Older name', thinkingDepth: 'high' }
  const { settings, lane, save } = open(stored)
  // Settling has already replaced "Older name" by the lane's current name, yet that alone must not
  // cause a post.
  await expect.poll(() => lane.value).toBeTruthy()
  await save()
  expect(post).not.toHaveBeenCalled()
  settings.thinkingDepth = 'off'
  await save()
  expect(post.mock.lastCall?.[1]?.data).toEqual({ roleId: 'mei', thinkingDepth: 'off' })
})
