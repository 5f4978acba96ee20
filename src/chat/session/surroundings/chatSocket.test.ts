/*
 * Opens the chat socket against a real local server and checks that a close with 1009 reaches the
 * chat as a refusal first and as a close second.
 */
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { expect, onTestFinished, test, vi } from 'vitest'
import { WebSocket, WebSocketServer } from 'ws'
import { openChatSocket } from './chatSocket'

test('what is too large for the service is refused in words', async () => {
  // "hello" has five bytes, one more than allowed, so the server closes with 1009.
  const server = new WebSocketServer({ port: 0, maxPayload: 4 })
  onTestFinished(() => server.close())
  server.on('connection', (socket) => socket.on('error', () => {}))
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  const toServer = function (_: string, protocols: string[]) {
    return new WebSocket(`ws://localhost:${port}`, protocols)
  }
  // The stub ignores the address it is given, so the connection goes to the local port.
  vi.stubGlobal('WebSocket', Object.assign(toServer, { OPEN: WebSocket.OPEN }))
  const heard = vi.fn()
  const events = { open: () => socket.send('hello'), message: heard, close: heard }
  const socket = openChatSocket(events)
  await expect.poll(() => heard).toHaveBeenCalledTimes(2)
  expect(heard.mock.calls).toEqual([[expect.stringContaining('message_invalid')], [1009, '']])
})
