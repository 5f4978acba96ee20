/*
 * Checks when the preferred model is asked for, kept or ignored, with the network, the account and
 * the page's reconnect event replaced by mocks. `open` starts the composable and leaves each
 * preference request hanging until the test calls `answer`, so sign-outs, choices and reconnects
 * can be placed before a reply. The session object and the hook list are shared by the tests;
 * storage and `hasLogin` are reset after each one.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { useSession } from '@/account'
import { load } from '@/api/load'
import { storage } from '@/platform/storage'
import { firstStoryModel } from '../premise'
import { useStoryModel } from './useStoryModel'

vi.mock('@/api/load', () => ({ load: vi.fn() }))
vi.mock('@/api/post', () => ({ post: vi.fn() }))
vi.mock('@/account', async () => {
  const { reactive } = await import('vue')
  const session = reactive({ hasLogin: true, epoch: 0 })
  return { useSession: () => session }
})
const session = useSession()
/**
 * Mock factories are lifted above the imports, so the list they push to has to be lifted with
 * them.
 */
const hooks = vi.hoisted(() => [] as (() => unknown)[])
vi.mock('@/platform/pages', () => ({ onReconnect: (hook: () => void) => hooks.push(hook) }))

const chosen = 'deepseek-v4-flash'
const gemma = [{ families: [{ family: 'Gemma', variants: [{ value: 'gemma3' }] }] }]

/** Opens a story. What the service knows of its model comes when the test says so, or is lost. */
function open(list: object[] = []) {
  // Without this, `reconnect` would also run the hooks of stories opened earlier.
  hooks.length = 0
  const asked: ((answer?: object) => void)[] = []
  vi.mocked(load).mockImplementation(async (path) => {
    if (path !== '/story/pref/get') return list
    const answer = await new Promise<object | undefined>((resolve) => asked.push(resolve))
    if (!answer) throw new Error('offline')
    return answer
  })
  return {
    ...useStoryModel('tide'),
    asked,
    async answer(value?: string) {
      // Settles the newest request only. No argument makes the load fail as 'offline', while '' is
      // an answer without a stored choice.
      asked.at(-1)!(value === undefined ? undefined : { data: { value } })
      // Lets the promise callbacks behind the answer finish before the test goes on.
      await new Promise(setImmediate)
    },
    reconnect: () => hooks.forEach((hook) => hook()),
  }
}

afterEach(() => {
  storage.keys().forEach((key) => storage.remove(key))
  session.hasLogin = true
})

test('whoever signs in again gets their model, though the first answer was lost', async () => {
  const { selected, label, loadKnown, answer, reconnect } = open(gemma)
  await answer()
  await loadKnown()
  expect([selected.value, label.value]).toEqual(['', ''])
  reconnect()
  await answer(chosen)
  expect(selected.value).toBe(chosen)
})

test('a guest reads the name of the model that the service begins with', async () => {
  session.hasLogin = false
  const { label } = open(gemma)
  await vi.waitFor(() => expect(label.value).toBe('Gemma'))
})

test('whoever signs in while the story is open gets their model, too', async () => {
  session.hasLogin = false
  const { selected, answer } = open()
  session.hasLogin = true
  await nextTick()
  await answer(chosen)
  expect(selected.value).toBe(chosen)
})

test('an answer that comes after a sign-out leaves nothing for the next person', async () => {
  const { answer } = open()
  // The epoch moves while the request is pending, so the late answer must not reach storage, where
  // the next `open` would read it.
  session.epoch++
  await answer(chosen)
  expect(open().selected.value).toBe('')
})

test('once the model is known, it changes only when its reader chooses another one', async () => {
  const { selected, select, asked, answer, reconnect } = open()
  await answer()
  reconnect()
  select(firstStoryModel)
  await answer(chosen)
  reconnect()
  // Two requests: one on opening, one on the first reconnect. The second reconnect asks nothing,
  // as a model is selected by then.
  expect([selected.value, asked.length]).toEqual([firstStoryModel, 2])

  // Otherwise the next `open` would start with the model chosen above.
  storage.remove('story_model_tide')
  const other = open()
  await other.answer('')
  other.reconnect()
  expect([other.selected.value, other.asked.length]).toEqual([firstStoryModel, 1])
})
