import { signedHeaders } from '@/api/headers'
import { WS_BASE } from '@/platform/settings'
import { openSocket, type Socket, type SocketEvents } from '@/platform/socket'

/** How the service ends a socket over which a message came that is too large to be read. */
const tooLarge = 1009
const refusal = 'event: error\ndata: {"error_type":"message_invalid"}'

/** A chat hears of a message that is too large as of any other that is refused. */
export function openChatSocket(events: SocketEvents, query = ''): Socket {
  const url = `${WS_BASE}/ai/character/conversation/wsChat${query}`
  return openSocket(url, signedHeaders(url, { 'content-type': 'application/json' }), {
    ...events,
    close(code, reason) {
      if (code === tooLarge) events.message(refusal)
      events.close(code, reason)
    },
  })
}
