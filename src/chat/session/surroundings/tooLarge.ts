import type { SocketEvents } from '@/platform/socket'

/** How the service ends a socket over which a message came that is too large to be read. */
const tooLarge = 1009
const refusal = 'event: error\ndata: {"error_type":"message_invalid"}'

/** The chat hears of such a message as of any other that is refused. */
export const tellingTooLarge = (events: SocketEvents): SocketEvents => ({
  ...events,
  close(code, reason) {
    if (code === tooLarge) events.message(refusal)
    events.close(code, reason)
  },
})
