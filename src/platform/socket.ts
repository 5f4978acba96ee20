import type { HeaderMap } from './transfer'

export interface SocketEvents {
  open(): void
  message(text: string): void
  /** Comes once, however the socket ended. */
  close(code: number, reason: string): void
}

export interface Socket {
  /** Throws unless the socket is open. */
  send(text: string): void
  close(code: number, reason: string): void
}

/** How the service ends a socket over which a message came that is too large to be read. */
const tooLarge = 1009
const refusal = 'event: error\ndata: {"error_type":"message_invalid"}'

/**
 * Opens a socket to the service. Browsers can't set headers on a handshake, so they travel in the
 * name of a sub-protocol.
 */
export function openSocket(url: string, header: HeaderMap, events: SocketEvents): Socket {
  const socket = new WebSocket(url, ['velmora.chat.v2', `velmora.headers.${encodeHeader(header)}`])
  socket.onopen = () => events.open()
  socket.onmessage = (event) => events.message(String(event.data))
  socket.onclose = (event) => {
    if (event.code === tooLarge) events.message(refusal)
    events.close(event.code, event.reason)
  }
  return {
    send(text) {
      if (socket.readyState !== WebSocket.OPEN) throw new Error('The socket is not open')
      socket.send(text)
    },
    close: (code, reason) => socket.close(code, reason),
  }
}

/** Base64url without padding: "=" may not stand in the name of a sub-protocol. */
function encodeHeader(header: HeaderMap): string {
  const bytes = new TextEncoder().encode(JSON.stringify(header))
  return btoa(String.fromCharCode(...bytes))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '')
}
