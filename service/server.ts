import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { serveSockets } from './frame/socket'
import { createService, type ServiceOptions } from './service'
import { readOutlines } from './store/outline'
import { withFolder } from './store/unusable'

export interface ServerOptions extends ServiceOptions {
  /** 0 takes any free port; a taken one gives the next free one. */
  port: number
}

/** Time that running calls get to end when the service stops. */
const grace = 2000

export async function startService({ port, ...options }: ServerOptions) {
  const { app, store, chat, stories, sockets } = withFolder(options.dataDir, () => {
    const service = createService(options)
    readOutlines(service.store)
    service.store.writeBack()
    return service
  })
  const server = createServer(getRequestListener(app.fetch))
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

function listen(server: Server, port: number): Promise<number> {
  return new Promise((done, fail) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE' && port > 0) done(listen(server, port + 1))
      else fail(error)
    })
    server.listen(port, () => done((server.address() as AddressInfo).port))
  })
}
