/*
 * Drives an IMManager through sign-in, token refresh, reconnecting, history and sending, with a
 * fake plugin in place of the native one and a fake clock. A test calls standIn first, so that the
 * plugin is registered before the manager needs it, then starts its work and lets settle run the
 * timers. Answers passed to standIn replace the default ones by operation name. What it returns
 * lets a test look at the operations called and raise events.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { pageEventBus } from '@/platform/events'
import { registerNativePlugin } from '@/platform/plugins'
import { clientName } from './client'
import { IMManager } from './IMManager'

/**
 * An argument of type never lets each answer declare the argument type it needs.
 */
type Answers = Record<string, (argument: never) => unknown>

/** Signed in as whoever asked last; tests lay their own answers over it. */
function standIn(answers: Answers = {}) {
  const calls: string[] = []
  let user = ''
  const events = new Map<string, (payload?: unknown) => void>()
  // The default answers share user, so getLoginStatus changes with login and logout.
  const own: Answers = {
    initSDK: () => true,
    login: ({ userID }: { userID: string }) => void (user = userID),
    logout: () => void (user = ''),
    getLoginStatus: () => (user ? 3 : 1),
    getOneConversation: () => ({ conversationID: 'c' }),
    ...answers,
  }
  registerNativePlugin(clientName, {
    uuid: () => 'id',
    dataFolder: async () => '/data',
    // One listener is kept for an event; a later subscription replaces it.
    subscribe: (event: string, heard: () => void) => events.set(event, heard),
    unsubscribe: () => {},
    async asyncApi(operation: string, _id: string, argument: never) {
      // Status questions are answered but not recorded.
      if (operation !== 'getLoginStatus') calls.push(operation)
      // The pause keeps an operation open until the clock moves, so calls started together really
      // overlap.
      await new Promise((done) => setTimeout(done, 5))
      // An operation without an answer here gives undefined data, and an answer that throws
      // rejects the call.
      return { data: own[operation]?.(argument) }
    },
  })
  return { calls, tell: (event: string, payload?: unknown) => events.get(event)?.(payload) }
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.spyOn(console, 'warn').mockReturnValue()
})
afterEach(() => {
  vi.useRealTimers()
  registerNativePlugin(clientName)
})

/**
 * Handlers are attached before the clock runs, so a rejection on the way is not reported as
 * unhandled. It comes back as an object with error, which a test can compare like an answer.
 */
const settle = async <Answer>(work: Promise<Answer>) => {
  const settled = work.then(
    (answer) => answer,
    (error) => ({ error }),
  )
  await vi.runAllTimersAsync()
  return settled
}
const token = { userID: 'ann', imToken: 'fresh' }

test('sign-ins go one at a time, also after one that failed, and the same one runs once', async () => {
  let isBroken = true
  const { calls } = standIn({
    login() {
      if (isBroken) throw { errCode: 1 }
    },
    // The login above does not set user, so the default status would stay at 1.
    getLoginStatus: () => 3,
  })
  const manager = new IMManager()
  // The flag falls only once the first sign-in has failed. Had the others run beside it, they
  // would have failed too.
  const first = manager.login('ann', 'a').catch(() => (isBroken = false))
  const others = Promise.all([manager.login('ben', 'b'), manager.login('ben', 'b')])
  expect(await settle(others)).toEqual([true, true])
  await first
  // One for ann, which failed, and one that both requests for ben share.
  expect(calls.filter((call) => call === 'login')).toHaveLength(2)
  expect(manager.currentUserID).toBe('ben')
})

test('a token that is asked for by many is fetched once', async () => {
  standIn()
  const manager = new IMManager()
  const refresh = vi.fn(async () => token)
  manager.setTokenRefreshCallback(refresh)
  // All three ask before the clock moves, while no refresh has ended.
  const asked = [1, 2, 3].map(() => manager.handleTokenExpired())
  expect(await settle(Promise.all(asked))).toEqual([true, true, true])
  expect(refresh).toHaveBeenCalledOnce()
})

// The rows are no callback at all, one that brings an empty token, and one that rejects.
test.each([
  [undefined, 'no-callback'],
  [async () => ({ userID: 'ann', imToken: '' }), 'invalid-token'],
  [() => Promise.reject(new Error('offline')), 'refresh-failed'],
])('without a token the user is signed out (%#)', async (refresh, reason) => {
  standIn()
  const manager = new IMManager()
  await settle(manager.login('ann', 'a'))
  manager.setTokenRefreshCallback(refresh)
  const heard = vi.fn()
  pageEventBus.on('openim-token-expired', heard)
  expect(await settle(manager.handleTokenExpired())).toBe(false)
  expect(heard).toHaveBeenCalledWith(expect.objectContaining({ reason }))
  expect(manager.getConnectionState()).toBe('disconnected')
  // The bus is shared by the tests, so the listener must be taken off.
  pageEventBus.off('openim-token-expired', heard)
})

test('a lost line is tried again for 31 seconds', async () => {
  const { tell } = standIn()
  const manager = new IMManager()
  await settle(manager.login('ann', 'a'))
  const refresh = vi.fn(async () => undefined)
  manager.setTokenRefreshCallback(refresh)
  const gaveUp = vi.fn()
  pageEventBus.on('openim-connection-failed', gaveUp)
  tell('onConnectFailed')
  // Four tries up to here and the fifth a millisecond later fit waits of 1, 2, 4, 8 and 16
  // seconds, 31 in all.
  await vi.advanceTimersByTimeAsync(30_999)
  expect(refresh).toHaveBeenCalledTimes(4)
  await vi.advanceTimersByTimeAsync(1)
  expect(refresh).toHaveBeenCalledTimes(5)
  expect(gaveUp).toHaveBeenCalledOnce()
  pageEventBus.off('openim-connection-failed', gaveUp)
})

test('history comes oldest first, once the client is ready; else the read fails', async () => {
  // Three failures use up the three retries and the fourth read succeeds; with four, set below,
  // the last error comes through.
  let failures = 3
  standIn({
    getAdvancedHistoryMessageListReverse() {
      if (failures-- > 0) throw { errCode: 10004 }
      // The message without a time is listed last here and must come out first.
      return { messageList: [{ clientMsgID: 'b', sendTime: 2 }, { clientMsgID: 'a' }] }
    },
  })
  const manager = new IMManager()
  const page = await settle(manager.getHistoryMessages({ groupID: 'g' }))
  expect(page).toMatchObject([{ clientMsgID: 'a' }, { clientMsgID: 'b' }])
  failures = 4
  expect(await settle(manager.getHistoryMessages({ userID: 'ben' }))).toEqual({
    error: { errCode: 10004 },
  })
})

test('a text whose answer was lost is sent again as the same message', async () => {
  // Counts the messages created: the second send reuses m1, and the third, after an answered one,
  // makes m2.
  let made = 0
  let isLost = true
  standIn({
    createTextMessage: () => ({ clientMsgID: `m${++made}` }),
    sendMessage({ message }: { message: object }) {
      if (isLost) throw new Error('offline')
      return message
    },
  })
  const manager = new IMManager()
  expect(await settle(manager.sendText({ userID: 'ben' }, 'Hi'))).toHaveProperty('error')
  isLost = false
  expect(await settle(manager.sendText({ userID: 'ben' }, 'Hi'))).toEqual({ clientMsgID: 'm1' })
  expect(await settle(manager.sendText({ userID: 'ben' }, 'Hi'))).toEqual({ clientMsgID: 'm2' })
})
