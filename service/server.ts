import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { getRequestListener } from '@hono/node-server'
import { Hono } from 'hono'
import type { PageServer } from './pages'

export interface ServiceOptions {
  /** 0 takes any free port; a taken one gives the next free one. */
  port: number
  /** Where records are kept; ":memory:" keeps nothing. */
  dataDir: string
  /** Answers the endpoints under /dev/ that tests use. */
  dev: boolean
  /** Serves the app itself beside the endpoints. */
  pages?: PageServer
}

export interface Service {
  url: string
  close(): Promise<void>
}

export async function startService(options: ServiceOptions): Promise<Service> {
  const app = new Hono()
  options.pages?.(app)
  const server = createServer(getRequestListener(app.fetch))
  const port = await listen(server, options.port)
  return {
    url: `http://localhost:${port}`,
    close: () => new Promise((done) => server.close(() => done())),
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
