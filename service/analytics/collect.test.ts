/*
 * Fills the store of analytics reports beyond its limit and checks which ones remain.
 */
import { expect, test } from 'vitest'
import { settings } from '@/platform/settings'
import { testClient } from '../testing/testClient'

test('keeps the newest reports of those who know the secret, as far as they fit', async () => {
  const { post, get } = testClient()
  const send = (client_id: string, events: object[] = [], secret = settings.analyticsSecret) =>
    post(`/mp/collect?measurement_id=G-1&api_secret=${secret}`, { client_id, events })
  expect((await send('1.0', [], 'wrong')).status).toBe(400)
  // Nine names of 90,000 letters make about 810,000 bytes. Two such reports fit into 2 ** 21
  // (2,097,152) bytes, three don't, so 1.1 has to go.
  const large = Array.from({ length: 9 }, () => ({ name: 'x'.repeat(90_000) }))
  for (const id of ['1.1', '1.2', '1.3']) expect((await send(id, large)).status).toBe(204)
  await send('1.4')
  const { data } = await get('/dev/analytics')
  expect(data.map((report: { client_id: string }) => report.client_id)).toEqual([
    '1.2',
    '1.3',
    '1.4',
  ])
  // An exact comparison, so it also shows that the secret isn't kept.
  expect(data[2]).toEqual({ client_id: '1.4', events: [] })
})
