import { createServer, type RequestListener, type Server } from 'node:http'
import type { AddressInfo, Socket } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { serveSockets } from './frame/socket'
import { createService, type ServiceOptions } from './service'
import { readOutlines } from './store/outline'
import { CannotStart, withFolder } from './store/cannotStart'

export interface ServerOptions extends ServiceOptions {
  /** 0 takes any free port. Without one it is 5173, or the next free one. */
  port?: number
}

/** The address of an announcement holds all of it. */
const maxHeaderSize = 65_536

/**
 * New connections that may wait to be taken. Where there is no room for one, its caller tries again
 * only after a second.
 */
const mostComing = 4096

/**
 * Calls of one connection that may wait for their answers. Some clients send the second before they
 * have the first answer, and Node may be slow to notice that they have read one.
 */
const mostUnanswered = 3

/** Time that running calls get to end when the service stops. */
const grace = 2000

export async function startService({ port, ...options }: ServerOptions) {
  const { app, store, chat, stories, sockets } = withFolder(options.dataDir, () => {
    const service = createService(options)
    readOutlines(service.store)
    service.store.writeBack()
    return service
  })
  const server = createServer({ maxHeaderSize }, cutFloods(getRequestListener(app.fetch)))
  const endSockets = serveSockets(server, store, sockets)
  const listening = await listen(server, port)
  return {
    port: listening,
    url: `http://localhost:${listening}`,
    async close() {
      endSockets()
      const cut = setTimeout(() => server.closeAllConnections(), grace)
      await new Promise((done) => server.close(done))
      clearTimeout(cut)
      chat.close()
      stories.close()
      store.close()
    },
  }
}

/** Ends a connection that sends on and on and waits for no answer: it would fill the memory. */
function cutFloods(answer: RequestListener): RequestListener {
  const unanswered = new WeakMap<Socket, number>()
  return (incoming, outgoing) => {
    const { socket } = incoming
    const calls = (unanswered.get(socket) ?? 0) + 1
    unanswered.set(socket, calls)
    outgoing.once('finish', () => unanswered.set(socket, unanswered.get(socket)! - 1))
    // A hundred may come in one piece, and all of them are still heard here.
    if (calls > mostUnanswered) socket.destroy()
    else answer(incoming, outgoing)
  }
}

const refusals: Record<string, string> = {
  EADDRINUSE: 'is taken. End what uses it, or set another PORT.',
  EACCES: 'isn’t allowed here. Set a PORT above 1023.',
}

function listen(server: Server, port?: number, next = 5173): Promise<number> {
  return new Promise((done, fail) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const refusal = refusals[error.code ?? '']
      if (!refusal) fail(error)
      else if (port === undefined) done(listen(server, port, next + 1))
      // A proxy goes on asking there, and would show whatever else answers.
      else fail(new CannotStart(`Port ${port} ${refusal}`))
    })
    server.listen(port ?? next, mostComing, () => done((server.address() as AddressInfo).port))
  })
}
