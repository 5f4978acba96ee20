/*
 * Sends requests from made-up addresses to a service in development mode and checks who gets to
 * see its endpoints.
 */
import type { Hono } from 'hono'
import { expect, test } from 'vitest'
import { createService } from '../service'

const pages = (app: Hono) => void app.get('*', (context) => context.text('The app'))
const { app } = createService({ dataDir: ':memory:', dev: true, pages })

test.each([
  ['this machine', '127.0.0.1', '127.0.0.1', '', 200],
  ['this machine by its newer address', '::1', '::1', '', 200],
  ['this machine by its name in the network', '::ffff:10.0.0.2', '::ffff:10.0.0.2', '', 200],
  ['this machine by its own name', '::ffff:127.0.0.1', '::ffff:127.0.1.1', '', 200],
  ['a neighbour', '::ffff:10.0.0.3', '::ffff:10.0.0.2', '', 404],
  ['a neighbour who claims to be here', '10.0.0.3', '10.0.0.2', '127.0.0.1', 404],
  ['a visitor, through a proxy here', '127.0.0.1', '127.0.0.1', '203.0.113.7', 404],
  ['somebody who has gone', undefined, undefined, '', 404],
])('%s', async (_, remoteAddress, localAddress, told, status) => {
  // Has the shape in which the Node server hands over the connection. Without it, any caller would
  // count as local.
  const env = { incoming: { socket: { remoteAddress, localAddress } } }
  const get = (path: string) =>
    app.request(path, { headers: told ? { 'x-forwarded-for': told } : {} }, env)
  expect((await get('/dev/outbox')).status).toBe(status)
  // The app's pages answer everybody, even those who got a 404 above.
  expect(await (await get('/dev/ui')).text()).toBe('The app')
})
