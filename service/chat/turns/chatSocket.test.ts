import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { expect, test } from 'vitest'
import { WebSocket } from 'ws'
import { serveSockets } from '../../frame/socket'
import { appHeaders, testClient } from '../../testing/testClient'
import { chatSocket } from './chatSocket'

test('a reply arrives over a real socket, and a lost one is taken up again', async () => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const started = await client.post('/ai/character/conversation/start', { roleId: 'mei-lantern' })
  const { conversationId } = started.data
  const server = createServer()
  const endAll = serveSockets(server, client.store, [chatSocket])
  await new Promise<void>((done) => server.listen(0, done))
  const base = `ws://localhost:${(server.address() as AddressInfo).port}${chatSocket.path}`

  const header = JSON.stringify({ ...appHeaders(), accountId, accountToken, language: 'ja' })
  const carrier = `velmora.headers.${Buffer.from(header).toString('base64url')}`
  /** All events until the socket closes. */
  const listen = (query: string, turn?: object) => {
    const socket = new WebSocket(`${base}?protocolVersion=2&${query}`, ['velmora.chat.v2', carrier])
    const frames: string[] = []
    socket.on('open', () => turn && socket.send(JSON.stringify(turn)))
    socket.on('message', (data) => frames.push(String(data)))
    return new Promise<string[]>((done) => socket.on('close', () => done(frames)))
  }

  await client.post('/dev/chat/trouble', { side: 'socket', kind: 'cut', after: 5 })
  const lost = await listen('', { conversationId, clientTurnId: 'turn', message: 'Hello' })
  expect(lost).toHaveLength(5)
  const rest = await listen(`mode=tryResume&conversationId=${conversationId}`)
  expect(rest.slice(0, 5)).toEqual(lost)
  expect(rest.at(-1)).toMatch('event: done')
  expect(rest.at(-2)).toMatch('[DONE]')

  endAll()
  await new Promise((done) => server.close(done))
})
