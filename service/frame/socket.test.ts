import { createServer } from 'node:http'
import { connect, type AddressInfo } from 'node:net'
import { expect, onTestFinished, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { appHeaders, testClient } from '../testing/testClient'
import { serveSockets, type SocketEndpoint } from './socket'

test('a socket is opened for the caller that its sub-protocol names', async () => {
  const client = testClient()
  const { accountId, accountToken } = await client.signIn('ann@example.com')
  const server = createServer()
  const endAll = serveSockets(server, client.store, [
    {
      path: '/chat',
      connect(socket, { account, fields, language }) {
        socket.send(JSON.stringify([account?.accountId, fields, language]))
        return { receive: () => {}, closed: () => {} }
      },
    },
  ])
  await new Promise<void>((done) => server.listen(0, done))
  const base = `ws://localhost:${(server.address() as AddressInfo).port}`

  const open = (path: string, header: object | string) => {
    const text = typeof header === 'string' ? header : JSON.stringify(header)
    const carrier = `velmora.headers.${Buffer.from(text).toString('base64url')}`
    const socket = new WebSocket(base + path, ['velmora.chat.v2', carrier])
    return new Promise<string>((settle) => {
      socket.on('message', (data) => settle(`${socket.protocol} ${data}`))
      socket.on('error', (error) => settle(error.message))
    })
  }

  const header = { ...appHeaders(), accountId, accountToken, language: 'ja' }
  expect(await open('/api/chat?mode=try', header)).toBe(
    `velmora.chat.v2 ["${accountId}",{"mode":"try"},"ja"]`,
  )
  expect(await open('/chat', { ...header, token: '' })).toMatch('403')
  expect(await open('/other', header)).toMatch('404')
  expect(await open('/chat', 'no JSON')).toMatch('400')

  endAll()
  await new Promise((done) => server.close(done))
})

test('callers that leave before they are refused, and faults on a socket, end nothing else', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue()
  const { store } = testClient()
  const server = createServer()
  const fault = () => {
    throw new Error('no ink')
  }
  const listener = { receive: fault, closed: fault }
  const endAll = serveSockets(server, store, [{ path: '/', open: true, connect: () => listener }])
  await new Promise<void>((done) => server.listen(0, done))
  const { port } = server.address() as AddressInfo

  const asked =
    'GET /other HTTP/1.1\r\nHost: a\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n'
  const leaveAtOnce = () =>
    new Promise((done) => {
      const line = connect({ port }, () => line.write(asked, () => line.resetAndDestroy()))
      line.on('close', done)
    })
  await Promise.all(Array.from({ length: 100 }, leaveAtOnce))

  const socket = new WebSocket(`ws://localhost:${port}/`)
  socket.on('open', () => socket.send('Hello'))
  await new Promise((done) => socket.on('close', done))
  await vi.waitFor(() => expect(log).toHaveBeenCalledTimes(2))
  endAll()
  await new Promise((done) => server.close(done))
})

/** Calls a server whose sockets are answered so. */
async function call(connect: SocketEndpoint['connect']) {
  const server = createServer()
  serveSockets(server, testClient().store, [{ path: '/', open: true, connect }])
  await new Promise<void>((done) => server.listen(0, done))
  const socket = new WebSocket(`ws://localhost:${(server.address() as AddressInfo).port}/`)
  await new Promise((done) => socket.on('open', done))
  onTestFinished(() => {
    socket.terminate()
    server.close()
  })
  return socket
}

test('whoever asks on and on without reading the answers is cut off', async () => {
  const closed = vi.fn()
  const receive = (socket: WebSocket) => socket.send('a'.repeat(2 ** 20))
  const socket = await call((socket) => ({ receive: () => receive(socket), closed }))
  socket.pause()
  for (let asked = 0; asked < 100; asked++) socket.send('More')
  await vi.waitFor(() => expect(closed).toHaveBeenCalled())
})

test('whoever floods a socket is cut off, and keeps nobody waiting until then', async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  onTestFinished(() => void vi.useRealTimers())
  let heard = 0
  let heardAtOnce = 0
  let mostAtOnce = 0
  const receive = () => {
    heard += 1
    mostAtOnce = Math.max(mostAtOnce, ++heardAtOnce)
    setImmediate(() => (heardAtOnce = 0))
  }
  const closed = vi.fn()
  const socket = await call(() => ({ receive, closed }))

  for (let said = 0; said < 100; said++) socket.send('{}')
  await vi.waitUntil(() => heard === 100)
  vi.setSystemTime(Date.now() + 11_000)
  for (let said = 0; said < 1000; said++) socket.send('{}')
  await vi.waitFor(() => expect(closed).toHaveBeenCalled())
  expect([heard, mostAtOnce]).toEqual([200, 1])
})
