import { endpoint } from '../../frame/endpoint'
import { helpEndpoints } from './help'
import privacy from './privacy.md?raw'
import terms from './service.md?raw'

const document = (name: string, markdown: string) =>
  endpoint(
    'GET',
    `/files/${name}.md`,
    { open: true },
    () =>
      new Response(markdown, {
        headers: { 'content-type': 'text/markdown; charset=utf-8', 'cache-control': 'no-cache' },
      }),
  )

/** The file host of the terms. Nothing that users upload may ever lie under /files. */
export const documentEndpoints = [
  document('service', terms),
  document('privacy', privacy),
  ...helpEndpoints,
]
