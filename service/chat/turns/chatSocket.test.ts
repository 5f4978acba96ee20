import { once } from 'node:events'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { setTimeout } from 'node:timers/promises'
import { expect, onTestFinished, test } from 'vitest'
import { WebSocket, WebSocketServer } from 'ws'
import { serveSockets } from '../../frame/socket'
import { appHeaders, testClient } from '../../testing/testClient'
import { chatSocket, lineOf } from './chatSocket'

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

test('whoever reads slowly hears all to its end, and little of it fills the memory meanwhile', async () => {
  const server = new WebSocketServer({ port: 0 })
  onTestFinished(() => server.close())
  const reader = new WebSocket(`ws://localhost:${(server.address() as AddressInfo).port}`)
  const heard: number[] = []
  reader.on('message', (data) => heard.push(parseInt(String(data))))
  const [[socket]] = await Promise.all([once(server, 'connection'), once(reader, 'open')])
  reader.pause()
  const line = lineOf(socket)
  const all = [...Array(20_000).keys()]
  for (const nth of all) line.send(`${nth} ${'a'.repeat(1000)}`)
  line.end()
  await setTimeout(100)
  expect(socket.readyState).toBe(WebSocket.OPEN)
  expect(socket.bufferedAmount).toBeLessThan(100_000)
  reader.resume()
  const [code] = await once(reader, 'close')
  expect([code, heard]).toEqual([1000, all])
})
