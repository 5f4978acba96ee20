import { getDefaultHighWaterMark } from 'node:stream'
import type { WebSocket } from 'ws'
import type { SocketEndpoint } from '../../frame/socket'
import { callerOf } from '../caller'
import { chatOf } from './chatOf'
import type { SocketLine } from './stream'

export const chatSocket: SocketEndpoint = {
  path: '/ai/character/conversation/wsChat',
  connect: (socket, call) =>
    chatOf(call.store).connect(lineOf(socket), callerOf(call), call.fields),
}

/** With so much unread a socket counts as full, and what its reader says waits, too. */
const enough = getDefaultHighWaterMark(false)

/**
 * A reply may be written much faster than it is read. What is still unread waits here, where all who
 * follow the reply share its frames: Node would keep a copy for each. The end of the socket waits
 * behind it, since `ws` cuts a socket off half a minute after its end.
 */
export function lineOf(socket: WebSocket): SocketLine {
  const waiting: string[] = []
  let isOver = false
  const goOn = () => {
    let sent = 0
    while (sent < waiting.length && socket.bufferedAmount < enough)
      socket.send(waiting[sent++]!, goOn)
    waiting.splice(0, sent)
    if (isOver && !waiting.length) socket.close(1000)
  }
  return {
    send(frame) {
      waiting.push(frame)
      goOn()
    },
    end() {
      isOver = true
      goOn()
    },
    cut: () => socket.terminate(),
  }
}
