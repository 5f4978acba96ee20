/*
 * Draws a cover as an SVG string in layers, each painted over the one before: sky, landscape, a
 * dark disc, a glow and last the sign. A cover is only a triple of keys, which drawCover looks up
 * in the tables of scenes, lights and signs. The cover's name never appears in the picture; it
 * goes to randomOf, whose result the scene's drawing function receives along with the light. All
 * colours outside the landscape come from the four of the chosen light, so the sign and its
 * surroundings keep one palette.
 */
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
  anchor: 'M12 8v13M7 12h10M3 13c1 5 5 8 9 8s8 -3 9 -8M10 5.5a2 2 0 1 0 4 0a2 2 0 1 0 -4 0',
  bell: 'M5 17c2 -2 2 -4 2 -7a5 5 0 0 1 10 0c0 3 0 5 2 7zM10 17a2 2 0 0 0 4 0M12 5V3',
  boat: 'M3 15h18l-3 5H6zM11 15V3c5 2 7 6 7 9h-7M8 12V7',
  bone: 'M9 12l3 -3a2.5 2.5 0 1 1 3 -4a2.5 2.5 0 1 1 4 4a2.5 2.5 0 1 1 -4 3l-3 3a2.5 2.5 0 1 1 -3 4a2.5 2.5 0 1 1 -4 -4a2.5 2.5 0 1 1 4 -3z',
  bowl: 'M3 11h18a9 9 0 0 1 -5 8H8a9 9 0 0 1 -5 -8zM9 8c-1 -2 1 -2 0 -4M14 8c-1 -2 1 -2 0 -4',
  cloud:
    'M7 15a4 4 0 0 1 0 -8a5.5 5.5 0 0 1 10 1a3.5 3.5 0 0 1 0 7zM8 18l-1 3M13 18l-1 3M18 18l-1 3',
  door: 'M6 21V3h12v18zM3 21h18M14 12v1',
  drop: 'M12 3c4 5 6 8 6 11a6 6 0 0 1 -12 0c0 -3 2 -6 6 -11zM9 14a3 3 0 0 0 3 3',
  fish: 'M3 12c4 -7 11 -7 14 0c-3 7 -10 7 -14 0zM17 12l4 -4v8zM8 11v1',
  flag: 'M6 21V4c5 -2 7 2 13 0v9c-6 2 -8 -2 -13 0',
  flake: 'M12 3v18M4 7.5l16 9M20 7.5l-16 9M9 4l3 3l3 -3M9 20l3 -3l3 3',
  gear: 'M10 2h4l1 3l3 2l3 0l1 4l-3 2v2l1 3l-3 3l-3 -1l-2 1l-1 2h-3l-1 -3l-3 -1l-3 0l-1 -4l2 -2v-2l-2 -3l3 -3l3 1l2 -1zM9 12a3 3 0 1 0 6 0a3 3 0 1 0 -6 0',
  globe: 'M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M3 12h18M12 3c-5 5 -5 13 0 18c5 -5 5 -13 0 -18',
  hat: 'M2 19c6 2 14 2 20 0l-4 -2l-4 -11l-5 -3l-3 14zM7 14c3 1 6 1 10 0',
  lamp: 'M7 9h10l1 10H6zM9 9l1 -3h4l1 3M12 3v3M12 12c2 2 1 4 0 4s-2 -2 0 -4',
  leaf: 'M5 19c-3 -9 4 -15 15 -15c0 11 -6 17 -15 15zM4 21l9 -10',
  lock: 'M5 11h14v9H5zM8 11V8a4 4 0 0 1 8 0v3M12 15v2',
  paw: 'M12 12c3 0 6 3 5 6s-3 1 -5 1s-4 2 -5 -1s2 -6 5 -6zM3 11a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0M8 6.5a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0M13 6.5a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0M18 11a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0 -3 0',
  plaster: 'M4 14l10 -10a4 4 0 0 1 6 6l-10 10a4 4 0 0 1 -6 -6zM8 10l6 6M10 8l6 6',
  shield: 'M12 2l8 3v6c0 6 -4 9 -8 11c-4 -2 -8 -5 -8 -11V5zM8 12l3 3l5 -6',
  ticket: 'M3 7h18v3a2 2 0 0 0 0 4v3H3v-3a2 2 0 0 0 0 -4zM14 7v2M14 11v2M14 15v2',
  tower: 'M9 9h6l2 12H7zM9 9V6l3 -3l3 3v3M8 15h8M5 7L2 6M19 7l3 -1',
  umbrella:
    'M3 12a9 9 0 0 1 18 0c-2 -2 -4 -2 -6 0c-2 -2 -4 -2 -6 0c-2 -2 -4 -2 -6 0zM12 11v7a2 2 0 0 0 4 0',
}
/**
 * Taken from the table's keys, so a new sign is allowed in covers as soon as its path is added,
 * and removing one makes the covers that still use it fail to compile.
 */
export type SignName = keyof typeof signs

/**
 * The order counts, since drawCover takes the triple apart by position.
 */
export type Cover = [scene: SceneName, light: LightName, sign: SignName]

/** A sign that glows before a landscape. */
export function drawCover(name: string, [scene, lightName, sign]: Cover): string {
  // The whole light is kept as well as its parts, because the scene's drawing function takes it
  // undivided.
  const light = lights[lightName]
  // The light's order is fixed: three sky colours from top to bottom, then the glow, which also
  // outlines the sign.
  const [top, middle, bottom, glow] = light
  // The view box shows y from 90 to 490 of a 600 by 900 drawing, in the same 3:2 shape as 960 by
  // 640, so nothing is stretched. The sky gradient still spans all 900 units: its middle colour
  // sits at 450, near the lower edge of the window, and the bottom colour has barely begun there.
  // The sign's square of 24 grows by 8.8 to about 211 units, which puts its point 12, 12 at 299.6,
  // 269.6, close to the centre of both circles. The stroke grows too, from 1.6 to about 14.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="640" viewBox="0 90 600 400">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".5" stop-color="${middle}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
<radialGradient id="glow"><stop stop-color="${glow}" stop-opacity=".6"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient></defs>
<rect width="600" height="900" fill="url(#sky)"/>${scenes[scene](light, randomOf(name))}
<circle cx="300" cy="280" r="190" fill="${darker(top, 0.3)}" opacity=".3"/><circle cx="300" cy="280" r="230" fill="url(#glow)"/>
<g transform="translate(194 164) scale(8.8)" fill="${darker(middle, 0.35)}" fill-opacity=".7" stroke="${glow}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"><path d="${signs[sign]}"/></g></svg>`
}
