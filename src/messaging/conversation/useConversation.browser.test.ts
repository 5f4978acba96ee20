/*
 * Runs `useConversation` in a real browser against a small manager in memory, whose line can be
 * cut with `isDown`. `say` adds messages to the store without telling any listener, so they can
 * reach the rows only by being read. Each test then emits the reconnect event and expects the rows
 * to equal the store.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent } from 'vue'
import { loginToIM } from '@/account'
import { pageEventBus } from '@/platform/events'
import { pageKey } from '@/platform/pages/hooks'
import type { Message } from '../manager/client'
import { useConversation } from './useConversation'

let stored: Message[]
let isDown = false
const ask = async <Answer>(answer: Answer) => {
  if (isDown) throw new Error('The line is down')
  return answer
}
const manager = {
  getHistoryMessages(_: unknown, count: number, before?: string) {
    // Without `before` nothing is found, and the end is left open: the newest `count` messages are
    // given.
    const end = stored.findIndex(({ clientMsgID }) => clientMsgID === before)
    return ask(stored.slice(0, end < 0 ? undefined : end).slice(-count))
  },
  onMessages: vi.fn(() => () => {}),
  markRead: () => ask(undefined),
}
// `vi.mock` is moved above the imports, so `manager` may be touched only when the inner function
// is called, not while the mock is made.
vi.mock('../index', () => ({ messagingManager: () => manager }))
vi.mock('@/account', () => ({ loginToIM: vi.fn(() => ask('me')) }))

function say(count: number) {
  const first = stored.length + 1
  for (let number = first; number < first + count; number++)
    stored.push({ clientMsgID: `m${number}`, sendTime: number })
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue()
  stored = []
  isDown = false
  manager.onMessages.mockClear()
})

async function open() {
  let conversation!: ReturnType<typeof useConversation>
  const Page = defineComponent(() => {
    conversation = useConversation({ groupID: 'g' }, () => true)
    return () => null
  })
  // It never enters the document, so both of its heights are 0 and it counts as unable to scroll.
  const scroller = document.createElement('div')
  const page = { query: {}, visible: true, scroller }
  await render(Page, { global: { provide: { [pageKey as symbol]: page } } })
  return conversation
}

test('all that came while the line was down is there when it is back', async () => {
  say(30)
  const { rows, history } = await open()
  // Nothing can be scrolled here, so the older ones come by themselves.
  await expect.poll(() => history.value).toBe('ended')
  // More than two pages of 20, so a single read wouldn't close the gap to m30.
  say(50)
  pageEventBus.emit('openim-reconnected')
  await expect.poll(() => rows.value).toEqual(stored)
})

test('a conversation that was opened without a network opens when it is back', async () => {
  say(30)
  isDown = true
  const { rows, history, isOpening } = await open()
  await expect.poll(() => [history.value, isOpening.value]).toEqual(['failed', false])
  expect(loginToIM).toHaveBeenCalled()
  isDown = false
  pageEventBus.emit('openim-reconnected')
  await expect.poll(() => rows.value).toEqual(stored)
  // The first opening failed at signing in, before it subscribed; the second one subscribes once.
  expect(manager.onMessages).toHaveBeenCalledOnce()
})
