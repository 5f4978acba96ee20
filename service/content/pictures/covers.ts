/*
 * Serves the covers as SVG through one endpoint for each kind, drawing them anew on each request
 * that reaches it and letting caches keep the result for a day.
 */
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { unknownPath } from '../../frame/texts'
import { covers } from '../covers'
import { drawCover } from './cover'

/** Covers of the seeded mods and world books, drawn when somebody looks. */
const coversOf = (kind: keyof typeof covers) =>
  endpoint(
    'GET',
    `/pictures/${kind}/:file`,
    { open: true, fields: { file: text } },
    ({ fields: { file } }) => {
      // The ending is optional: "name.svg" and "name" find the same cover.
      const name = file.replace(/\.svg$/, '')
      const known = covers[kind]
      // Looks at own keys only, so a name like "constructor" gives 404 and not something
      // inherited.
      const cover = Object.hasOwn(known, name) ? known[name]! : fail(404, unknownPath)
      return new Response(drawCover(name, cover), {
        headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
      })
    },
  )

export const coverEndpoints = [coversOf('mods'), coversOf('worldbooks')]
