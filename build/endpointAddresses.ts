import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

const called = /(?<!typeof )\brequestUrl\.(\w+)/g
const importBase = "import { API_BASE } from '@/platform/settings'"
const imported = /import \{ requestUrl \} from '(@\/api|\.)\/endpoints'/

/**
 * Writes the address of an endpoint where it is called, so that the table of all of them isn't part
 * of what has to arrive before the first page shows.
 */
export function endpointAddresses(): Plugin {
  const table = readFileSync('src/api/endpoints.ts', 'utf8')
  const addresses = new Map(
    [...table.matchAll(/^ {2}(\w+):\s+('[^']+'|`[^`]+`),$/gm)].map(([, name, address]) => [
      name,
      address,
    ]),
  )
  const addressOf = (name: string) => {
    const address = addresses.get(name)
    if (!address) throw new Error(`requestUrl.${name} has no address on a line of its own`)
    return address
  }
  return {
    name: 'endpoint-addresses',
    apply: 'build',
    enforce: 'pre',
    transform: {
      filter: { id: /\/src\/.*\.(ts|vue)$/, code: 'requestUrl.' },
      handler(code) {
        const written = code.replace(called, (_, name) => addressOf(name))
        // A few addresses start with the base.
        const base = code.includes(importBase) ? '' : importBase
        return { code: written.replace(imported, base), map: null }
      },
    },
  }
}
