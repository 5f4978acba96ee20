/*
 * Answers requests for a mod's cover with an SVG put together on the spot. The file name leads to
 * a scene, a light and a sign; `drawCover` paints the sky, lays the scene over it, then a dark
 * disc, a glow and the sign on top. The name is also all that `randomOf` is given for the scene's
 * scatter. Browsers and shared caches may keep the answer for 86400 seconds, a day, so a changed
 * drawing can take that long to appear.
 */
import { endpoint } from '../../frame/endpoint'
import { fail } from '../../frame/failure'
import { text } from '../../frame/fields'
import { unknownPath } from '../../frame/texts'
import { modCovers } from '../modCovers'
import { darker } from './colour'
import type { LightName, SceneName } from './look'
import { randomOf } from '../random'
import { lights, scenes } from './scenes'

/** Signs in a square of 24. */
const signs = {
  dice: 'M12 2l9 5v10l-9 5l-9 -5V7zM12 8l-5 8h10zM12 2v6M3 7l9 1l9 -1M7 16l-4 1M17 16l4 1M7 16l5 6l5 -6',
  heart: 'M12 20C5 15 3 11 3 8a4.5 4.5 0 0 1 9 -1a4.5 4.5 0 0 1 9 1c0 3 -2 7 -9 12z',
  clock: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M12 7v5l3 2',
  compass: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M16 8l-2 6l-6 2l2 -6z',
  scroll: 'M5 7a2 2 0 0 1 3 -3h9v13a3 3 0 0 0 3 3H8a3 3 0 0 1 -3 -3zM9 8h5M9 12h5',
  mask: 'M4 6c5 2 11 2 16 0v6c0 5 -4 8 -8 8s-8 -3 -8 -8zM8 11h2M14 11h2M9 15c2 1.5 4 1.5 6 0',
  eye: 'M2 12c5 -8 15 -8 20 0c-5 8 -15 8 -20 0zM9 12a3 3 0 1 0 6 0a3 3 0 1 0 -6 0',
  key: 'M4 8a4 4 0 1 0 8 0a4 4 0 1 0 -8 0M11 11l9 9M17 17l2 -2M14 14l2 -2',
  cup: 'M5 9h12v5a5 5 0 0 1 -5 5h-2a5 5 0 0 1 -5 -5zM17 10h2a2 2 0 0 1 0 5h-2M8 3v3M12 3v3',
  moon: 'M20 14A8 8 0 1 1 10 4a7 7 0 0 0 10 10z',
  talk: 'M4 5h16v11H9l-5 4zM8 9h8M8 12h5',
  potion: 'M10 3h4M11 3v6l-5 8a3 3 0 0 0 2.5 4h7a3 3 0 0 0 2.5 -4l-5 -8V3M8 15h8',
  coin: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M7 12a5 5 0 1 0 10 0a5 5 0 1 0 -10 0M12 10v4',
  sword: 'M20 4l-9 11l-2 -2zM6 12l6 6M9 15l-5 5',
  letter: 'M3 6h18v12H3zM3 7l9 7l9 -7',
  note: 'M9 18V5l10 -2v12M5 18a2 2 0 1 0 4 0a2 2 0 1 0 -4 0M15 15a2 2 0 1 0 4 0a2 2 0 1 0 -4 0',
  cat: 'M5 20V6l4 3h6l4 -3v14zM9 13v1M15 13v1M11 16h2',
  lens: 'M4 10a6 6 0 1 0 12 0a6 6 0 1 0 -12 0M15 15l6 6',
  book: 'M12 6c-3 -2 -6 -2 -9 -1v13c3 -1 6 -1 9 1c3 -2 6 -2 9 -1V5c-3 -1 -6 -1 -9 1zM12 6v13',
  bag: 'M6 8h12l1 12H5zM9 8a3 3 0 0 1 6 0',
  star: 'M12 3l3 6l6 1l-5 4l2 7l-6 -4l-6 4l2 -7l-5 -4l6 -1z',
  train: 'M7 3h10v14H7zM7 10h10M9 17l-3 4M15 17l3 4M10 13h0M14 13h0',
  flame: 'M12 3c1 4 6 6 6 11a6 6 0 0 1 -12 0c0 -2 1 -3 2 -4c1 2 2 2 2 2c1 -3 0 -6 2 -9z',
  crown: 'M3 18L2 7l6 4l4 -7l4 7l6 -4l-1 11z',
  branch: 'M6 3v18M6 14c8 0 12 -2 12 -9M15 7l3 -3l3 3',
}
/**
 * Taken from the keys above, so adding a path there is enough to make its name valid in a
 * `ModCover`.
 */
export type SignName = keyof typeof signs

export type ModCover = [scene: SceneName, light: LightName, sign: SignName]

/** A sign that glows before a landscape. */
function drawCover(name: string, [scene, lightName, sign]: ModCover): string {
  // The scene receives the whole light, while the sky and the sign need only its first four
  // colours.
  const light = lights[lightName]
  // Scenes are 600 by 900, but the view shows y from 90 to 490, enlarged 1.6 times to 960 by 640.
  // The sky therefore ends at 490 / 900, just past its middle stop, and little of `bottom` is seen
  // in it. The sign is 24 × 8 = 192 wide, and starting at (204, 184) puts its centre at (300,
  // 280), the centre of both circles.
  const [top, middle, bottom, glow] = light
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="640" viewBox="0 90 600 400">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".5" stop-color="${middle}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
<radialGradient id="glow"><stop stop-color="${glow}" stop-opacity=".6"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient></defs>
<rect width="600" height="900" fill="url(#sky)"/>${scenes[scene](light, randomOf(name))}
<circle cx="300" cy="280" r="190" fill="${darker(top, 0.3)}" opacity=".3"/><circle cx="300" cy="280" r="230" fill="url(#glow)"/>
<g transform="translate(204 184) scale(8)" fill="${darker(middle, 0.35)}" fill-opacity=".7" stroke="${glow}" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round"><path d="${signs[sign]}"/></g></svg>`
}

/** Covers of the seeded mods, drawn when somebody looks. */
export const modCover = endpoint(
  'GET',
  '/pictures/mods/:file',
  { open: true, fields: { file: text } },
  ({ fields: { file } }) => {
    // The ending is optional: a name with or without it finds the same cover.
    const name = file.replace(/\.svg$/, '')
    // `Object.hasOwn` keeps inherited keys such as `constructor` from passing as covers; they get
    // the 404 like other unknown names.
    const cover = Object.hasOwn(modCovers, name) ? modCovers[name]! : fail(404, unknownPath)
    return new Response(drawCover(name, cover), {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'public, max-age=86400' },
    })
  },
)
