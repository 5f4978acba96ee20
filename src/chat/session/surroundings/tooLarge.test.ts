/*
 * Wraps the events with tellingTooLarge, sends an oversized message to a real local server and
 * checks what the chat hears.
 */
import { once } from 'node:events'
import type { AddressInfo } from 'node:net'
import { expect, onTestFinished, test, vi } from 'vitest'
import { WebSocket, WebSocketServer } from 'ws'
import { openSocket } from '@/platform/socket'
import { tellingTooLarge } from './tooLarge'

test('what is too large for the service is refused in words', async () => {
  vi.stubGlobal('WebSocket', WebSocket)
  // Four bytes are allowed and "hello" has five, which makes the server close with 1009.
  const server = new WebSocketServer({ port: 0, maxPayload: 4 })
  onTestFinished(() => server.close())
  server.on('connection', (socket) => socket.on('error', () => {}))
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  const heard = vi.fn()
  // One mock takes both messages and closes, so its calls also prove their order: refusal, then
  // close.
  const events = { open: () => socket.send('hello'), message: heard, close: heard }
  const socket = openSocket(`ws://localhost:${port}`, {}, tellingTooLarge(events))
  await expect.poll(() => heard).toHaveBeenCalledTimes(2)
  expect(heard.mock.calls).toEqual([[expect.stringContaining('message_invalid')], [1009, '']])
})
