import { createServer, type RequestListener } from 'node:http'
import type { AddressInfo } from 'node:net'
import { onTestFinished } from 'vitest'

const addresses = new Set<string>()

/**
 * A server for one test. Answers with its address, which no earlier one had: ports come back, and
 * the service remembers by address what a server has shown.
 */
export async function testServer(listener: RequestListener): Promise<string> {
  const server = createServer(listener)
  await new Promise<void>((started) => server.listen(0, started))
  onTestFinished(() => {
    server.closeAllConnections()
    server.close()
  })
  const address = `http://localhost:${(server.address() as AddressInfo).port}`
  // This port stays taken until the test ends, so that the next one is another.
  if (addresses.has(address)) return testServer(listener)
  addresses.add(address)
  return address
}
