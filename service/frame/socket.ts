import type { IncomingMessage, Server } from 'node:http'
import type { Socket } from 'node:net'
import type { Duplex } from 'node:stream'
import { WebSocketServer, type WebSocket } from 'ws'
import { findCaller } from './caller'
import type { Store } from '../store/store'
import { describeCall, type Call } from './endpoint'
import { hasRequestToken } from './requestToken'

/** What an endpoint does with a socket that it was given. */
export interface SocketListener {
  receive(text: string): void
  closed(): void
}

export interface SocketEndpoint {
  path: string
  /** Opened for everybody, also without the request token of a build of this app. */
  open?: true
  /** The call's fields are those of the query. */
  connect: (socket: WebSocket, call: Call<Record<string, string>>) => SocketListener
}

/**
 * How many sockets an account may have, or the guests of a network. One more ends the one that has
 * been silent for longest, whose page opens another.
 */
const mostSockets = 100
/** The same for all guests together, as some have hundreds of networks. */
const mostOfGuests = 1000

/** The longest message that a chat takes has 160 KB, and comes in some 170 pieces at most. */
const largestMessage = 192 * 1024
const mostPieces = 500

/**
 * Callers may leave at any moment, also before they have read why they are refused. Written within
 * the handshake, this function would keep all its headers until the socket ends.
 */
function destroy(this: Duplex) {
  this.destroy()
}

/** Returns what ends all sockets. */
export function serveSockets(server: Server, store: Store, endpoints: SocketEndpoint[]) {
  const sockets = new WebSocketServer({
    noServer: true,
    maxPayload: largestMessage,
    maxFragments: mostPieces,
    // Others are heard between two messages.
    allowSynchronousEvents: false,
    handleProtocols: (offered) => [...offered][0] ?? false,
  })
  const owners = new WeakMap<WebSocket, string>()
  const guests = new WeakSet<WebSocket>()
  const admit = (socket: WebSocket, owner: string, isGuest: boolean) => {
    owners.set(socket, owner)
    if (isGuest) guests.add(socket)
    // A socket with a new message is the last to be ended: somebody waits for a reply there.
    socket.on('message', () => sockets.clients.delete(socket) && sockets.clients.add(socket))
    const own = [...sockets.clients].filter((one) => owners.get(one) === owner)
    for (const silent of own.slice(0, -mostSockets)) silent.terminate()
    const ofGuests = [...sockets.clients].filter(
      (one) => guests.has(one) && one.readyState === one.OPEN,
    )
    if (ofGuests.length > mostOfGuests) endOneOf(ofGuests, (one) => owners.get(one)!)
  }
  server.on('upgrade', (incoming, stream, head) => {
    stream.on('error', destroy)
    const refuse = (status: string) => stream.end(`HTTP/1.1 ${status}\r\nConnection: close\r\n\r\n`)
    const handshake = readHandshake(incoming)
    if (!handshake) return refuse('400 Bad Request')
    const { url, request } = handshake
    const endpoint = endpoints.find(({ path }) => path === url.pathname.replace(/^\/api\//, '/'))
    if (!endpoint) return refuse('404 Not Found')
    if (!endpoint.open && !hasRequestToken(request.headers)) return refuse('403 Forbidden')
    sockets.handleUpgrade(incoming, stream, head, (socket) =>
      listen(socket, incoming.socket, () => {
        const account = findCaller(store, request.headers)
        const known = describeCall(store, request, incoming)
        admit(socket, account?.accountId ?? known.network, !account)
        const fields = Object.fromEntries(url.searchParams)
        return endpoint.connect(socket, { ...known, account, fields })
      }),
    )
  })
  return () => sockets.clients.forEach((socket) => socket.terminate())
}

/** Ends a socket of the more silent half, and there one of the network that has most in both halves. */
function endOneOf(sockets: WebSocket[], networkOf: (one: WebSocket) => string) {
  const sizes = new Map<string, number>()
  const sizeOf = (one: WebSocket) => sizes.get(networkOf(one)) ?? 0
  for (const one of sockets) sizes.set(networkOf(one), sizeOf(one) + 1)
  const mostSilent = sockets.slice(0, sockets.length / 2)
  mostSilent.reduce((one, other) => (sizeOf(other) > sizeOf(one) ? other : one)).terminate()
}

/** In this time the app sends a message, “stop” and some pings. One that says far more is cut off. */
const countingTime = 10_000
const mostSaid = 100

/** A phone may sleep at least so long before what it doesn’t read is given up. */
const longestSleep = 600_000

/** A fault on one socket is logged and closes it, and no other. */
function listen(socket: WebSocket, stream: Socket, connect: () => SocketListener) {
  const attempt = <T>(work: () => T): T | undefined => {
    try {
      return work()
    } catch (error) {
      console.error('A socket had to be closed', error)
      socket.terminate()
      return undefined
    }
  }
  // What goes wrong on the line also closes it, which is all that endpoints need to know.
  socket.on('error', () => {})
  const listener = attempt(connect)
  let said = 0
  let countedFrom = 0
  socket.on('message', (data) => {
    if (Date.now() - countedFrom > countingTime) [said, countedFrom] = [0, Date.now()]
    if (++said > mostSaid) return socket.terminate()
    attempt(() => listener?.receive(String(data)))
    // A caller that doesn’t read the answers isn’t heard until it does.
    if (stream.writableNeedDrain) socket.pause()
  })
  // Only after this event does an endpoint go on with what it still has to say.
  stream.on('drain', () => process.nextTick(() => stream.writableNeedDrain || socket.resume()))
  stream.setTimeout(longestSleep)
  stream.on('timeout', () => stream.writableLength && socket.terminate())
  socket.on('close', () => attempt(() => listener?.closed()))
}

const headerProtocol = 'velmora.headers.'

/**
 * Browsers can't set headers on a handshake, so the app sends them as the name of a protocol. What
 * our proxy says counts more.
 */
function readHandshake({ headers, url }: IncomingMessage) {
  try {
    const protocols = headers['sec-websocket-protocol']?.split(/, */) ?? []
    const carrier = protocols.find((protocol) => protocol.startsWith(headerProtocol))
    const encoded = carrier?.slice(headerProtocol.length)
    const carried = encoded ? JSON.parse(Buffer.from(encoded, 'base64url').toString()) : {}
    const all = new Headers(carried)
    for (const [name, value] of Object.entries(headers)) all.set(name, String(value))
    const asked = new URL(`http://${headers.host}${url}`)
    return { url: asked, request: new Request(asked, { headers: all }) }
  } catch {
    return undefined
  }
}
