/*
 * Opens real sockets to servers on this machine and checks whom serveSockets lets in, whom it
 * refuses and whom it cuts off. Most tests go through serve, which starts a server with the given
 * connect and returns a function that opens one client socket. That function takes two sets of
 * headers: those that the app packs into the sub-protocol, and those of the handshake itself,
 * where a proxy would write. serveGuests builds on it and collects the networks of closed sockets.
 * What the service does shows in the calls of receive and closed, which come later than the
 * client's own events, so tests wait for them.
 */
import { createServer } from 'node:http'
import { connect, type AddressInfo, type Socket } from 'node:net'
import { expect, onTestFinished, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { collectGarbage } from '../testing/collectGarbage'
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
  // Port 0 lets the system choose a free one, which is known only once the server listens.
  await new Promise<void>((done) => server.listen(0, done))
  const base = `ws://localhost:${(server.address() as AddressInfo).port}`

  const open = (path: string, header: object | string, host = 'localhost') => {
    const text = typeof header === 'string' ? header : JSON.stringify(header)
    // A sub-protocol may not contain "/" or "=", so the headers are written as base64url, which
    // has neither. A string is packed as it is, to send something that is no JSON.
    const carrier = `velmora.headers.${Buffer.from(text).toString('base64url')}`
    const socket = new WebSocket(base + path, ['velmora.chat.v2', carrier], { headers: { host } })
    return new Promise<string>((settle) => {
      socket.on('message', (data) => settle(`${socket.protocol} ${data}`))
      // A refused handshake ends in an error whose message has the status, which the matches below
      // look for.
      socket.on('error', (error) => settle(error.message))
    })
  }

  const header = { ...appHeaders(), accountId, accountToken, language: 'ja' }
  // The endpoint's path is '/chat', and it is found behind '/api', too. Of the two sub-protocols
  // the answer names the first, not the one that carries the account token.
  expect(await open('/api/chat?mode=try', header)).toBe(
    `velmora.chat.v2 ["${accountId}",{"mode":"try"},"ja"]`,
  )
  expect(await open('/chat', { ...header, token: '' })).toMatch('403')
  expect(await open('/other', header)).toMatch('404')
  expect(await open('/chat', 'no JSON')).toMatch('400')
  // An address with a name and password in it is one that no Request can be made of. The caller
  // has to get a 400 for it.
  expect(await open('/chat', header, 'name:password@localhost')).toMatch('400')

  // The sockets have to end first: a server calls back from close only when its last connection is
  // gone.
  endAll()
  await new Promise((done) => server.close(done))
})

test('callers that leave before they are refused, and faults on a socket, end nothing else', async () => {
  // Keeps the expected faults out of the output, and counts them.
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

  // The handshake is written by hand, because a WebSocket can't be made to leave at the moment its
  // request is out. Nothing is served at '/other', so the service is about to refuse it.
  const asked =
    'GET /other HTTP/1.1\r\nHost: a\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n'
  const leaveAtOnce = () =>
    new Promise((done) => {
      // Resets the line instead of closing it, so that a refusal written to it fails. A hundred at
      // once make it likely that some are hit in the middle.
      const line = connect({ port }, () => line.write(asked, () => line.resetAndDestroy()))
      line.on('close', done)
    })
  await Promise.all(Array.from({ length: 100 }, leaveAtOnce))

  const socket = new WebSocket(`ws://localhost:${port}/`)
  socket.on('open', () => socket.send('Hello'))
  await new Promise((done) => socket.on('close', done))
  // One fault comes from receive and one from closed. The hundred callers that left add none.
  await vi.waitFor(() => expect(log).toHaveBeenCalledTimes(2))
  endAll()
  await new Promise((done) => server.close(done))
})

/** Opens a server whose sockets are answered so, and returns what calls it. */
async function serve(connect: SocketEndpoint['connect'], client = testClient()) {
  const server = createServer()
  // Guests come with empty headers, so the endpoint has to be an open one.
  const endAll = serveSockets(server, client.store, [{ path: '/', open: true, connect }])
  await new Promise<void>((done) => server.listen(0, done))
  onTestFinished(() => {
    endAll()
    server.close()
  })
  // The test connects from this machine, which counts as nearby, so an x-forwarded-for in the
  // second set decides the network.
  return async (headers = {}, fromProxy = {}) => {
    const carried = Buffer.from(JSON.stringify(headers)).toString('base64url')
    const { port } = server.address() as AddressInfo
    const protocol = `velmora.headers.${carried}`
    const socket = new WebSocket(`ws://localhost:${port}/`, protocol, { headers: fromProxy })
    await new Promise((done) => socket.on('open', done))
    return socket
  }
}

test('the most silent guest of too many in a network is cut off, and nobody else', async () => {
  const client = testClient()
  const ended: string[] = []
  let guests = 0
  const open = await serve((socket, { account, network }) => {
    const name = account || network !== '203.0.113.7' ? 'Somebody else' : `Guest ${++guests}`
    return { receive: () => socket.send('Yes?'), closed: () => void ended.push(name) }
  }, client)
  // The first address is packed with the app's headers and is a mere claim. If it counted, the
  // guest would get no number, and the loops below would never end.
  const call = () =>
    open({ 'X-Forwarded-For': `198.51.100.${guests}` }, { 'x-forwarded-for': '203.0.113.7' })
  await open(await client.signIn('ann@example.com'))
  await open({}, { 'x-forwarded-for': '203.0.113.8' })
  const first = await call()
  while (guests < 100) await call()
  first.send('Hello')
  // The first guest is the oldest, but has spoken by the time the answer arrives. Guests 101 and
  // 102 therefore push out 2 and 3, who have been silent for longest.
  await new Promise((done) => first.on('message', done))
  while (guests < 102) await call()
  await vi.waitFor(() => expect(ended).toEqual(['Guest 2', 'Guest 3']))
})

/** Opens a server for guests. `ended` has the network of each socket that was cut off. */
async function serveGuests() {
  const ended: string[] = []
  const open = await serve((_, { network }) => ({
    receive: () => {},
    closed: () => void ended.push(network),
  }))
  return { openFrom: (address: string) => open({}, { 'x-forwarded-for': address }), ended }
}

test('guests of many networks together fill no memory, and end nobody who has one socket', async () => {
  const { openFrom, ended } = await serveGuests()
  await openFrom('203.0.113.7')
  for (let nth = 0; nth < 20; nth++)
    await Promise.all(Array.from({ length: 60 }, () => openFrom(`198.51.100.${nth}`)))
  // There are 1 + 20 * 60 = 1,201 sockets, and 1,000 may stay. With 60 each, no network reaches
  // the hundred of the test above, so it is the sum that ends them.
  await vi.waitFor(() => expect(ended).toHaveLength(201))
  expect(ended).not.toContain('203.0.113.7')
})

test('a class that chats makes no room for guests of a thousand networks who say nothing', async () => {
  const { openFrom, ended } = await serveGuests()
  // Spreads the guests over a thousand addresses: number 300 becomes 198.51.1.44.
  const idle = Array.from({ length: 1000 }, (_, nth) => `198.51.${nth >> 8}.${nth & 255}`)
  for (let nth = 0; nth < 1000; nth += 100)
    await Promise.all(idle.slice(nth, nth + 100).map(openFrom))
  // The thousand places are taken, so each pupil costs one socket. The class soon has more than
  // anybody else, and still the silent ones must go.
  for (let pupil = 0; pupil < 30; pupil++) await openFrom('203.0.113.7')
  await vi.waitFor(() => expect(ended).toHaveLength(30))
  expect(ended).not.toContain('203.0.113.7')
})

test('a class that waits for replies makes no room for twenty networks with more guests each', async () => {
  const { openFrom, ended } = await serveGuests()
  await Promise.all(Array.from({ length: 30 }, () => openFrom('203.0.113.7')))
  const others = Array.from({ length: 20 }, (_, nth) => `198.51.100.${nth}`)
  // The class came first and has been silent for longest. By the time 1,000 sockets are open, the
  // other networks have 48 or 49 each against its 30, so they have to give way.
  for (let round = 0; round < 50; round++) await Promise.all(others.map(openFrom))
  await vi.waitFor(() => expect(ended).toHaveLength(30))
  expect(ended).not.toContain('203.0.113.7')
})

test('an open socket keeps nothing of its handshake, which may have thousands of headers', async () => {
  let request!: WeakRef<Request>
  const open = await serve((_, call) => {
    // A weak reference doesn't keep the request in memory, so it is gone after the collection
    // unless the service still holds it for the open socket.
    request = new WeakRef(call.request)
    return { receive: () => {}, closed: () => {} }
  })
  await open()
  await collectGarbage()
  expect(request.deref()).toBeUndefined()
})

test('whoever doesn’t read the answers isn’t heard until they do', async () => {
  let heard = 0
  const tell = (socket: WebSocket, megabytes: number) =>
    socket.send('a'.repeat(2 ** 20), () => megabytes > 1 && tell(socket, megabytes - 1))
  const receive = (socket: WebSocket) => {
    heard += 1
    tell(socket, 12)
  }
  const call = await serve((socket) => ({ receive: () => receive(socket), closed: () => {} }))
  const socket = await call()
  socket.pause()
  socket.send('More')
  await vi.waitUntil(() => heard === 1)
  socket.send('More')
  // Nothing tells that a message was not heard, so the test gives it a moment to arrive wrongly.
  await new Promise((done) => setTimeout(done, 100))
  expect(heard).toBe(1)
  socket.resume()
  await vi.waitUntil(() => heard === 2)
})

test('whoever sleeps for too long over an answer is cut off, but not who has read it', async () => {
  const stayed: boolean[] = []
  const call = await serve((socket) => ({
    // The message says how many letters the answer is to have.
    receive(length) {
      socket.send('a'.repeat(Number(length)))
      // The connection below a WebSocket is a field of the ws library that its types don't show,
      // hence Reflect.
      const line: Socket = Reflect.get(socket, '_socket')
      // The service's own limit for a sleep, but far shorter.
      line.setTimeout(line.timeout! / 12_000)
      line.once('timeout', () => stayed.push(socket.readyState === WebSocket.OPEN))
    },
    closed: () => {},
  }))
  const socket = await call()
  socket.send('1')
  await expect.poll(() => stayed).toEqual([true])
  // From here on the client reads nothing. Twelve megabytes are meant to be more than the system's
  // buffers take, so part of the answer stays unsent.
  socket.pause()
  socket.send(`${12 * 2 ** 20}`)
  await expect.poll(() => stayed).toEqual([true, false])
})

// The first is 170 * 940 = 159,800 letters and gets through. The second has few letters but 501
// pieces, and the third is one piece of 197,632 letters.
test.each([
  ['The longest message', 170, 940, true],
  ['One in too many pieces', 501, 1, false],
  ['One that is too large', 1, 193 * 1024, false],
])('%s comes in %i pieces of %i letters. Heard: %s', async (_, pieces, length, isHeard) => {
  const heard = vi.fn()
  const call = await serve(() => ({ receive: () => heard(true), closed: () => heard(false) }))
  const socket = await call()
  // Only the last piece is marked as final, so the service gets them as one message.
  for (let nth = 1; nth <= pieces; nth++) socket.send('a'.repeat(length), { fin: nth === pieces })
  await vi.waitFor(() => expect(heard).toHaveBeenCalledWith(isHeard))
})

test('whoever floods a socket is cut off, and keeps nobody waiting until then', async () => {
  // Only the clock is false. Timers and setImmediate stay real, as the sockets and the count below
  // need them.
  vi.useFakeTimers({ toFake: ['Date'] })
  onTestFinished(() => void vi.useRealTimers())
  let heard = 0
  let heardAtOnce = 0
  let mostAtOnce = 0
  const receive = () => {
    heard += 1
    mostAtOnce = Math.max(mostAtOnce, ++heardAtOnce)
    // The count goes back to zero once the current turn of the event loop is over, so mostAtOnce
    // tells how many messages were heard without letting others have their turn.
    setImmediate(() => (heardAtOnce = 0))
  }
  const closed = vi.fn()
  const call = await serve(() => ({ receive, closed }))
  const socket = await call()

  for (let said = 0; said < 100; said++) socket.send('{}')
  await vi.waitUntil(() => heard === 100)
  // Eleven seconds on, the first hundred messages no longer count against the caller. Of the
  // thousand that follow, a hundred more are heard before the cut, which makes 200.
  vi.setSystemTime(Date.now() + 11_000)
  for (let said = 0; said < 1000; said++) socket.send('{}')
  await vi.waitFor(() => expect(closed).toHaveBeenCalled())
  expect([heard, mostAtOnce]).toEqual([200, 1])
})
