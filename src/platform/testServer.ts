import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { onTestFinished } from 'vitest'

/** A server for one test, on a port of its own. Answers with its address. */
export async function testServer(listener: RequestListener): Promise<string> {
  const server = createServer(listener)
  await new Promise<void>((started) => server.listen(0, started))
  onTestFinished(() => {
    server.closeAllConnections()
    server.close()
  })
  return `http://localhost:${(server.address() as AddressInfo).port}`
}
