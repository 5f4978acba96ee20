import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { registerNativePlugin } from '@/platform/plugins'
import { request } from '@/platform/request'
import { settings } from '@/platform/settings'
import { storage } from '@/platform/storage'
import { ga4Events } from './events'
import { startIdentity } from './identity'
import { buildEnhancedUserData } from './userData'

vi.mock('@/platform/request', () => ({ request: vi.fn(async () => ({ statusCode: 204 })) }))
vi.mock('@/platform/storage', async (original) => {
  const { memoryStorage } = await original<typeof import('@/platform/storage')>()
  return { storage: memoryStorage() }
})

const sent = () => vi.mocked(request).mock.calls.map(([call]) => call.data)

beforeEach(() => void vi.mocked(request).mockClear())
afterEach(() => {
  settings.analyticsSecret = ''
  registerNativePlugin('VX-FirebaseAnalytics')
})

test('an event carries its session, and nothing is sent without a secret', async () => {
  ga4Events.reportCustomEvent('app_open')
  expect(sent()).toEqual([])
  settings.analyticsSecret = 'secret'
  ga4Events.setUserId('7')
  ga4Events.reportCustomEvent('app_open', { is_logged_in: true, session_id: 'mine' })
  expect(sent()).toEqual([
    {
      client_id: expect.stringMatching(/^\d+\.\d{10}$/),
      user_id: '7',
      events: [
        {
          name: 'app_open',
          params: {
            is_logged_in: true,
            engagement_time_msec: 100,
            session_id: expect.stringMatching(/^\d{10}$/),
            platform: 'app',
          },
        },
      ],
    },
  ])
})

test("a phone's own reporter gets an event as it was built", async () => {
  const logEvent = vi.fn()
  registerNativePlugin('VX-FirebaseAnalytics', { logEvent })
  const purchase = { transaction_id: 'a', value: 1, currency: 'USD', items: [] }
  ga4Events.reportPurchase({ ...purchase, tax: 0 })
  await expect.poll(() => logEvent).toHaveBeenCalled()
  expect(logEvent.mock.calls[0]![0]).toEqual({ name: 'purchase', params: purchase })
  expect(sent()).toEqual([])
})

test.each([
  { idle: 29 * 60_000 + 59_000, goesOn: true },
  { idle: 30 * 60_000, goesOn: false },
])('after $idle ms a session goes on: $goesOn', ({ idle, goesOn }) => {
  storage.remove('ga4_session')
  const first = startIdentity(1_800_000_000_000)
  const second = startIdentity(1_800_000_000_000 + idle)
  expect(second.sessionId === first.sessionId).toBe(goesOn)
  expect(second.clientId).toBe(first.clientId)
})

test('only the digest of an address leaves the device, the same for all its spellings', async () => {
  const digest = await buildEnhancedUserData(' I.R.is@Gmail.com ')
  expect(digest).toEqual(await buildEnhancedUserData('iris@gmail.com'))
  expect(digest.sha256_email_address).toMatch(/^[0-9a-f]{64}$/)
  expect(await buildEnhancedUserData('iris@nowhere')).toEqual({})
})
