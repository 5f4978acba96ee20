/*
 * Checks the picture-drawing composables and their helpers against a faked service. Reads go
 * through `load`, which looks up `answers`; writes go through `post`, which records each call in
 * `posts` and refuses the address named by `refused`. The composables run outside a page, so the
 * page hooks are stubs and `page` stands for the open page. Timers are fake, so polling moves only
 * when a test advances the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { load } from '@/api/load'
import { post } from '@/api/post'
import { pageEventBus } from '@/platform/events'
import { answerDialog, shownDialog } from '@/ui/dialogs/dialog'
import { ageLabel } from './ageLabel'
import { findOpenTask, loadTask } from './client'
import { denoiseOf } from './order'
import { shownImage } from './shownImage'
import { useDreamForm } from './useDreamForm'
import { useDreamResults } from './useDreamResults'
import { useDreamTask } from './useDreamTask'

vi.mock('@/api/load', () => ({ load: vi.fn(), RefusedError: Error }))
// The first argument comes back unchanged, so a failure message doesn't depend on what the service
// answered.
vi.mock('@/api/post', () => ({ post: vi.fn(), reasonOr: (own: string) => own }))
vi.mock('@/api/http', () => ({
  http: {
    // One stub serves both calls made through `http`: an order reads `taskId` from it, a
    // suggestion reads `prompt`. The role's name picks the words, so Mei gets "Rain" and any other
    // role gets "Fog".
    post: async (_: string, { data }: { data: { roleName?: string } }) => {
      const prompt = data.roleName === 'Mei' ? 'Rain' : 'Fog'
      return { statusCode: 200, data: { taskId: 'ordered', prompt } }
    },
  },
}))
// A member who is logged in: without a login `refresh` looks for no task, and without membership
// `generate` stops before it orders.
vi.mock('@/account', async () => ({
  ...(await import('@/account/userInfo')),
  useSession: () => ({ hasLogin: true, userInfo: { isMember: true } }),
}))
/**
 * Shared and changeable. The form reads `roleId` when it is created, so a test can switch roles
 * between two forms.
 */
const page = { visible: true, query: { roleId: 'mei' } }
vi.mock('@/platform/pages', () => ({
  usePage: () => page,
  // Runs at once, so `useDreamTask` starts its first reading while it is being set up.
  onShow: (hook: () => void) => hook(),
  onHide() {},
  onUnload() {},
  onReconnect() {},
}))
vi.mock('../wizard/client', () => ({ tell: vi.fn() }))
vi.spyOn(console, 'warn').mockReturnValue()

/** What the service answers to a GET, by the end of its address. */
const answers: Record<string, object | undefined> = {}
/**
 * In the order of the calls, so a test can check the sequence as well as the content.
 */
const posts: [end: string, data: object][] = []
let refused = ''
const endOf = (url: string) => url.split('/').at(-1)!

// `answers` isn't emptied here and carries over from test to test, so each test sets the entries
// that it relies on.
beforeEach(() => {
  vi.useFakeTimers()
  posts.length = 0
  refused = ''
  vi.mocked(load).mockImplementation(async (url) => {
    const answer = answers[endOf(url)]
    // An entry that is missing or undefined acts as a lost connection.
    if (!answer) throw new Error('offline')
    return answer as never
  })
  vi.mocked(post).mockImplementation(async (url, data) => {
    posts.push([endOf(url), data])
    return (endOf(url) === refused ? { ok: false } : { ok: true, data: {} }) as never
  })
})
afterEach(() => void vi.useRealTimers())

// The freedom is 1.25 - 0.5 * weight, held between 0.25 and 1: 0.8 gives 1.25 - 0.4 = 0.85. A
// weight of 0 is taken as 1, hence 0.75, and 9 would give -3.25, so it ends at 0.25.
test.each([
  [0.5, 1],
  [0.8, 0.85],
  [1, 0.75],
  [2, 0.25],
  [0, 0.75],
  [9, 0.25],
])('a reference that counts %d leaves a freedom of %d', (weight, denoise) => {
  expect(denoiseOf(weight)).toBeCloseTo(denoise)
})

const now = Date.parse('2026-12-20T12:00:00Z')
// The age counts in spans of 24 hours: 23 hours is still today, 25 are not. A time ahead of `now`
// is today as well, a month back gives the plain date, and what can't be read as a time gives no
// label.
test.each([
  [now - 23 * 3600_000, 'chatDream.today'],
  [String(now - 25 * 3600_000), 'chatDream.daysAgo'],
  ['2026-12-25T12:00:00Z', 'chatDream.today'],
  ['2026-11-20T12:00:00Z', new Date('2026-11-20T12:00:00Z').toLocaleDateString()],
  ['', ''],
  [undefined, ''],
  ['some day', ''],
])('a picture of %j is "%s" old', (created, label) => {
  expect(ageLabel(created, now)).toBe(label)
})

test('a picture comes by the address, else from the page before', () => {
  const handed = { id: '1', imageUrl: '/a', roleId: 'mei' }
  // The two sources aren't mixed: with a picture in the address, the id stays empty although the
  // page before handed over "1".
  expect(shownImage({ imageUrl: '/b', roleId: 'kiko' }, handed)).toMatchObject({
    imageUrl: '/b',
    imageId: '',
    roleId: 'kiko',
  })
  expect(shownImage({}, handed)).toMatchObject({ imageUrl: '/a', imageId: '1', roleId: 'mei' })
  expect(shownImage({}, undefined).imageUrl).toBe('')
  // A link that anybody wrote.
  expect(shownImage({ imageUrl: 'https://stranger.invalid/a' }, undefined).imageUrl).toBe('')
})

test('the first task that is open counts, and what its record says in any form', async () => {
  // "a" is complete and the running one has no id, so both are passed over. "b" has no state at
  // all and still counts as open.
  const tasks = [{ taskId: 'a', taskState: 'COMPLETE' }, { taskState: 'RUNNING' }, { taskId: 'b' }]
  answers.listTask = { tasks }
  expect(await findOpenTask('mei')).toMatchObject({ taskId: 'b' })
  answers.detail = {
    taskState: 'SUCCESS',
    resultImgPath: 'x, ,y',
    taskParam: { originPrompt: 'P' },
  }
  expect(await loadTask('b')).toMatchObject({ resultImages: ['x', 'y'], prompt: 'P' })
  // The parameters may be an object, as above, or the same object as JSON text.
  answers.detail = { taskState: 'ERROR', taskParam: '{"originPrompt":"P"}' }
  expect(await loadTask('b')).toMatchObject({ resultImages: [], prompt: 'P' })
})

test('a drawing is followed to its end, also over a lost answer', async () => {
  answers.listTask = { tasks: [{ taskId: 'a', taskState: 'RUNNING' }] }
  answers.detail = { taskState: 'RUNNING' }
  // The scope stands in for a component, which would otherwise own the composable's effects.
  const tracked = effectScope().run(() => useDreamTask('mei'))!
  await vi.advanceTimersByTimeAsync(5000)
  // The reading at this step fails. The task held so far is still running, so the next poll is set
  // all the same.
  answers.detail = undefined
  await vi.advanceTimersByTimeAsync(5000)
  answers.detail = { taskState: 'SUCCESS', resultImgPath: 'overview', dispatchType: 'MJ' }
  await vi.advanceTimersByTimeAsync(5000)
  expect(tracked.task.value?.taskState).toBe('SUCCESS')
  // The end is told to the list once; the polls that found it running post nothing.
  expect(posts).toEqual([['updateTask', { roleId: 'mei', taskId: 'a', taskState: 'SUCCESS' }]])
  // An overview alone offers nothing to choose.
  expect(tracked.isFailed.value).toBe(true)
  vi.mocked(load).mockClear()
  // Time for four more polls. A task that has ended sets no timer, so none comes.
  await vi.advanceTimersByTimeAsync(20_000)
  expect(load).not.toHaveBeenCalled()
})

test('kept pictures are added once, in their order, however often the end must be told', async () => {
  answers.detail = { taskState: 'SUCCESS', resultImgPath: 'x,y,z' }
  const left = vi.fn()
  const complete = vi.fn()
  pageEventBus.on('taskComplete', complete)
  const results = useDreamResults('a', 'mei', left)
  // Lets the first loading finish; before that there is no picture to decide on.
  await vi.advanceTimersByTimeAsync(0)
  // Decided from last to first, and the middle one is then changed to no. What is kept must be "x"
  // and "z" in the order of the task, not of the taps.
  for (const [nth, isKept] of [
    [2, true],
    [1, true],
    [0, true],
    [1, false],
  ] as const) {
    results.index.value = nth
    results.decide(isKept)
  }
  expect(results.isDecided.value).toBe(true)
  refused = 'updateTask'
  // The second call comes while the first is running and must add no posts of its own. The
  // pictures are added, but closing the task is refused, so the page stays open.
  await Promise.all([results.save(), results.save()])
  expect(left).not.toHaveBeenCalled()
  refused = ''
  // The pictures are in the gallery already, so this try only closes the task: one `addImage` in
  // all, but two `updateTask`.
  await results.save()
  expect(posts.map(([end]) => end)).toEqual(['addImage', 'updateTask', 'updateTask'])
  expect(posts[0]![1]).toEqual({ roleId: 'mei', imageUrlList: ['x', 'z'] })
  expect([complete, left].map(({ mock }) => mock.calls.length)).toEqual([1, 1])
})

test('a picture that was ordered but not remembered is remembered at the next tap', async () => {
  // The first attempt to remember the task fails, the later ones succeed.
  const start = vi.fn().mockResolvedValueOnce(false).mockResolvedValue(true)
  const { wish, generate } = useDreamForm(start)
  wish.prompt = 'Snow'
  answers.canTask = {}
  await generate()
  // It is being drawn, so the service takes no other.
  answers.canTask = undefined
  await generate()
  expect(start.mock.calls).toEqual([['ordered'], ['ordered']])
})

test('a suggestion takes the place of typed words only if their author agrees', async () => {
  const role = { roleName: 'Mei' } as never
  const { wish, suggest } = useDreamForm(vi.fn())
  // Neither an empty field nor the words of the last suggestion are the user's own, so both are
  // replaced without a question.
  for (const untyped of ['', 'Rain']) {
    wish.prompt = untyped
    await suggest(role)
    expect(wish.prompt).toBe('Rain')
  }
  // A suggestion for another role comes in between. "Rain" in Mei's form must still be known as
  // suggested afterwards.
  page.query.roleId = 'ann'
  await useDreamForm(vi.fn()).suggest({ roleName: 'Ann' } as never)
  page.query.roleId = 'mei'
  const again = suggest(role)
  expect(shownDialog()).toBeUndefined()
  await again
  for (const [answer, prompt] of [
    ['cancelled', 'Snow'],
    ['confirmed', 'Rain'],
  ] as const) {
    wish.prompt = 'Snow'
    const suggested = suggest(role)
    // The question is up as soon as `suggest` has been called, before anything is awaited. That is
    // why the check for no dialog above can also be made at once.
    expect(shownDialog()).toBeDefined()
    answerDialog(answer)
    await suggested
    expect(wish.prompt).toBe(prompt)
  }
})
