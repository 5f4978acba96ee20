/*
 * Answers with a portrait as an SVG file, cut as a cover or an avatar.
 */
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { oneOf, text } from '../../frame/fields'
import { unknownPath } from '../../frame/texts'
import { lookCalled } from '../looks'
import { drawPortrait } from './portrait'

/** Portraits of the seeded roles, drawn when somebody looks. */
export const portrait = endpoint(
  'GET',
  '/pictures/portraits/:name/:file',
  { open: true, fields: { name: text, file: oneOf(['cover.svg', 'avatar.svg']) } },
  ({ fields: { name, file } }) => {
    // An unknown name ends here with a 404, so the drawing can rely on a look.
    const look = lookCalled(name) ?? fail(404, unknownPath)
    const view = file === 'cover.svg' ? 'cover' : 'avatar'
    // Caches may keep it for a day, so a changed drawing can appear that much later.
    return new Response(drawPortrait(name, look, view), {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    })
  },
)
