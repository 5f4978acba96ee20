import { expect, test } from 'vitest'
import { settings } from '@/platform/settings'
import { testClient } from '../testing/testClient'

test('keeps the newest 1000 reports of those who know the secret', async () => {
  const { post, get } = testClient()
  const send = (client_id: string, secret = settings.analyticsSecret) =>
    post(`/mp/collect?measurement_id=G-1&api_secret=${secret}`, { client_id, events: [] })
  expect((await send('1.0', 'wrong')).status).toBe(400)
  for (let count = 1; count <= 1001; count++) expect((await send(`1.${count}`)).status).toBe(204)
  const { data } = await get('/dev/analytics')
  expect([data.length, data[0], data[999].client_id]).toEqual([
    1000,
    { client_id: '1.2', events: [] },
    '1.1001',
  ])
})
