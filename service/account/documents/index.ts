import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { endpoint } from '../../frame/endpoint'
import { helpEndpoints } from './help'
import privacy from './privacy.md?raw'
import terms from './service.md?raw'

/** The host's own one lies in the data folder: an update changes nothing there. */
const document = (name: string, sample: string) =>
  endpoint('GET', `/files/${name}.md`, { open: true }, async ({ store }) => {
    const own = await readFile(join(store.dataDir, `${name}.md`)).catch(() => undefined)
    return new Response(own ?? sample, {
      headers: { 'content-type': 'text/markdown; charset=utf-8', 'cache-control': 'no-cache' },
    })
  })

/** The file host of the terms. Nothing that users upload may ever lie under /files. */
export const documentEndpoints = [
  document('service', terms),
  document('privacy', privacy),
  ...helpEndpoints,
]
