/*
 * Asks each GET endpoint while writing to the store fails, and expects no 503. Other failures,
 * such as a 404, don't count here.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { endpoints } from './service'
import { addBonus } from './shop/points'
import { NotStored } from './store/store'
import { testClient } from './testing/testClient'
import { usualCall } from './testing/usualCalls'

const hour = 3600_000
afterEach(() => void vi.useRealTimers())

test('a full disk keeps nobody from reading', async () => {
  const client = testClient()
  const { accountId } = await client.signIn('member@example.com')
  // Lasts an hour, so it has expired when the clock jumps 30 hours ahead.
  addBonus(client.store, accountId, 20, 'checkin', Date.now() + hour)
  // The session is older than a day, and something has expired.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 30 * hour })
  // Replaced only now, since signing in and adding the bonus have to write.
  for (const change of ['put', 'add', 'delete', 'forget'] as const)
    vi.spyOn(client.store, change).mockImplementation(() => {
      throw new NotStored(new Error('The disk is full'))
    })
  const failed: string[] = []
  for (const endpoint of endpoints.filter(({ method }) => method === 'GET')) {
    const sent = usualCall(endpoint)
    // Fills “:name” in the path from the usual fields, which are all sent as the query too.
    const address = endpoint.path.replace(/:(\w+)/g, (_, name) => String(sent[name]))
    const query = Object.entries(sent).map(([name, value]) => [name, String(value)])
    const { status } = await client.get(`${address}?${new URLSearchParams(query)}`)
    if (status === 503) failed.push(endpoint.path)
  }
  expect(failed).toEqual([])
})
