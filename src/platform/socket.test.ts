/*
 * Connects openSocket to a real WebSocket server in the same process. The server sends back the
 * headers it decoded from the sub-protocol, then echoes what it hears, so the messages received
 * show both directions.
 */
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { expect, onTestFinished, test, vi } from 'vitest'
import { WebSocket, WebSocketServer } from 'ws'
import { openSocket } from './socket'

test('the headers reach the service, and one close ends it', async () => {
  vi.stubGlobal('WebSocket', WebSocket)
  const server = new WebSocketServer({ port: 0, handleProtocols: () => 'velmora.chat.v2' })
  onTestFinished(() => server.close())
  server.on('connection', (socket, { headers }) => {
    socket.on('message', (text) => socket.send(`heard ${text}`))
    const [version, coded = ''] = String(headers['sec-websocket-protocol']).split(',')
    const json = Buffer.from(coded.replace('velmora.headers.', ''), 'base64url').toString()
    socket.send(`${version} ${json}`)
  })
  // The system picks the port, which is known only once the server listens.
  await once(server, 'listening')

  const { port } = server.address() as AddressInfo
  const events = { open: vi.fn(() => socket.send('hello')), message: vi.fn(), close: vi.fn() }
  // In plain Base64 the bytes 9B 3F 3E within this text become "mz8+", so the "+" has to travel as
  // "-".
  const header = { language: 'ja', note: '愛?>~' }
  const socket = openSocket(`ws://localhost:${port}`, header, events)
  // The handshake can't have finished in the same turn, so the socket is still connecting.
  expect(() => socket.send('too early')).toThrow()
  await expect.poll(() => events.message).toHaveBeenCalledTimes(2)
  expect(events.message.mock.calls).toEqual([
    [`velmora.chat.v2 ${JSON.stringify(header)}`],
    ['heard hello'],
  ])

  socket.close(1000, 'client_close')
  await expect.poll(() => events.close).toHaveBeenCalledWith(1000, 'client_close')
})
