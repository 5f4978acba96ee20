import type { SocketEndpoint } from '../../frame/socket'
import { callerOf } from '../caller'
import { chatOf } from './chatOf'

export const chatSocket: SocketEndpoint = {
  path: '/ai/character/conversation/wsChat',
  connect(socket, call) {
    const line = {
      send: (frame: string) => socket.send(frame),
      end: () => socket.close(1000),
      cut: () => socket.terminate(),
    }
    return chatOf(call.store).connect(line, callerOf(call), call.fields)
  },
}
