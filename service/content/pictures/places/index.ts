/*
 * Wraps a place's drawing into a complete SVG. `drawPlace` defines the gradients `sky`, `glow` and
 * `lamp`, which the places refer to by id, so those ids must not change on one side alone.
 */
import { randomOf } from '../../random'
import { avenue, garden } from './gardens'
import { ballroom, lampRoom, workshop } from './indoors'
import { lights } from './light'
import { cliff, fireworks, platform, shore } from './seaside'

/** Where visual novels play. */
const places = {
  platform,
  shore,
  fireworks,
  cliff,
  lampRoom,
  ballroom,
  garden,
  workshop,
  avenue,
}

export type PlaceName = keyof typeof places
type TimeName = keyof typeof lights

/**
 * Narrows a string for `drawPlace`; inherited names such as `toString` are refused.
 */
export const isPlace = (name: string): name is PlaceName => Object.hasOwn(places, name)
export const timeNames = Object.keys(lights) as TimeName[]

/** A place as a wide picture. `people` stand in front of it. */
export function drawPlace(name: PlaceName, time: TimeName, people = ''): string {
  // The seed comes from the name and not from the time, so a place keeps its layout from morning
  // to night.
  const light = lights[time]
  // `bottom` is reached at 0.62 of the height, y = 558 on the full sheet, and holds from there
  // down.
  const [top, middle, bottom] = light.sky
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1600" height="900" viewBox="0 0 1600 900">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".4" stop-color="${middle}"/><stop offset=".62" stop-color="${bottom}"/></linearGradient>
${halo('glow', light.glow, 0.7)}${halo('lamp', '#ffdf9a', 0.6)}</defs>
${places[name](light, randomOf(name))}${people}
</svg>`
}

const halo = (id: string, colour: string, strength: number) =>
  `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`
