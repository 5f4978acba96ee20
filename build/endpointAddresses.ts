import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

const called = /(?<!typeof )\brequestUrl\.(\w+)/g
const imported = /import (\{ requestUrl \})/

/**
 * Writes the address of an endpoint where it is called, so that the table of all of them isn't part
 * of what has to arrive before the first page shows.
 */
export function endpointAddresses(): Plugin {
  const table = readFileSync('src/api/endpoints.ts', 'utf8')
  const addresses = new Map(
    [...table.matchAll(/^ {2}(\w+):\s+('[^']+'),$/gm)].map(([, name, address]) => [name, address]),
  )
  return {
    name: 'endpoint-addresses',
    apply: 'build',
    enforce: 'pre',
    transform: {
      filter: { id: /\/src\/.*\.(ts|vue)$/, code: 'requestUrl.' },
      handler(code) {
        const written = code.replace(called, (call, name) => addresses.get(name) ?? call)
        const needsTable = written.search(called) >= 0
        return {
          code: needsTable ? written : written.replace(imported, 'import type $1'),
          map: null,
        }
      },
    },
  }
}
