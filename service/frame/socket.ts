import type { IncomingMessage, Server } from 'node:http'
import { WebSocketServer, type WebSocket } from 'ws'
import { findCaller } from '../accounts/caller'
import type { Store } from '../store/store'
import { describeCall, type Call } from './endpoint'
import { hasRequestToken } from './requestToken'

export interface SocketEndpoint {
  path: string
  /** Opened for everybody, also without the request token of a build of this app. */
  open?: true
  /** The call's fields are those of the query. */
  connect: (socket: WebSocket, call: Call<Record<string, string>>) => void
}

/** Returns what ends all sockets. */
export function serveSockets(server: Server, store: Store, endpoints: SocketEndpoint[]) {
  const sockets = new WebSocketServer({
    noServer: true,
    handleProtocols: (offered) => [...offered][0] ?? false,
  })
  server.on('upgrade', (incoming, stream, head) => {
    const refuse = (status: string) => stream.end(`HTTP/1.1 ${status}\r\nConnection: close\r\n\r\n`)
    const request = readHandshake(incoming)
    if (!request) return refuse('400 Bad Request')
    const { pathname, searchParams } = new URL(request.url)
    const endpoint = endpoints.find(({ path }) => path === pathname.replace(/^\/api\//, '/'))
    if (!endpoint) return refuse('404 Not Found')
    if (!endpoint.open && !hasRequestToken(request.headers)) return refuse('403 Forbidden')
    sockets.handleUpgrade(incoming, stream, head, (socket) => {
      // What goes wrong on a socket also closes it, which is all that endpoints need to know.
      socket.on('error', () => {})
      endpoint.connect(socket, {
        ...describeCall(store, request),
        account: findCaller(store, request.headers),
        fields: Object.fromEntries(searchParams),
      })
    })
  })
  return () => sockets.clients.forEach((socket) => socket.terminate())
}

const headerProtocol = 'velmora.headers.'

/** Browsers can't set headers on a handshake, so the app sends them as the name of a protocol. */
function readHandshake({ headers, url }: IncomingMessage): Request | undefined {
  try {
    const protocols = headers['sec-websocket-protocol']?.split(/, */) ?? []
    const carrier = protocols.find((protocol) => protocol.startsWith(headerProtocol))
    const encoded = carrier?.slice(headerProtocol.length)
    const carried = encoded ? JSON.parse(Buffer.from(encoded, 'base64url').toString()) : {}
    const all = { ...headers, ...carried } as Record<string, string>
    return new Request(`http://${headers.host}${url}`, { headers: all })
  } catch {
    return undefined
  }
}
