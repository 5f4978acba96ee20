/*
 * Starts real services on free ports, with records in memory, to check how startService treats a
 * named port that is in use and a connection that sends too much.
 */
import { once } from 'node:events'
import { connect } from 'node:net'
import { expect, test, vi } from 'vitest'
import { startService } from './server'

test('a port that was named is that one or none', async () => {
  const options = { dataDir: ':memory:', dev: false }
  const first = await startService({ ...options, port: 0 })
  await expect(startService({ ...options, port: first.port })).rejects.toThrow('is taken')
  await first.close()
})

test('whoever sends two calls at once is answered, and whoever sends on and on is cut off', async () => {
  const service = await startService({ dataDir: ':memory:', dev: false, port: 0 })
  const line = connect(service.port)
  let told = ''
  line.on('data', (piece) => (told += piece))
  const answers = () => told.split('HTTP/1.1 404').length - 1
  const ask = (calls: number) =>
    line.write('GET /api/nothing HTTP/1.1\r\nHost: a\r\n\r\n'.repeat(calls))
  for (let asked = 2; asked <= 20; asked += 2) {
    ask(2)
    // Waiting for both answers keeps the open calls at two, within the three that cutFloods
    // allows.
    await vi.waitUntil(() => answers() === asked, { interval: 1, timeout: 4000 })
  }
  ask(100)
  await once(line, 'close')
  // Still the 20 from before: the fourth of the hundred destroys the socket before the first three
  // are answered.
  expect(answers()).toBe(20)
  await service.close()
})
