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

/**
 * Opens a socket to the service. Browsers can't set headers on a handshake, so they travel in the
 * name of a sub-protocol.
 */
export function openSocket(url: string, header: HeaderMap, events: SocketEvents): Socket {
  const socket = new WebSocket(url, ['velmora.chat.v2', `velmora.headers.${encodeHeader(header)}`])
  socket.onopen = () => events.open()
  socket.onmessage = (event) => events.message(String(event.data))
  socket.onclose = (event) => events.close(event.code, event.reason)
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
