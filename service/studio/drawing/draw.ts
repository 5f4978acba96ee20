/*
 * Draws a role as an SVG text of the size that is asked for. The prompt and variation feed the
 * random choices for whatever the role id and the prompt leave open, then `drawPortrait` makes the
 * picture and its frame is cut to the wanted shape.
 */
import { lights, scenes } from '../../content/pictures/scenes'
import type { Look } from '../../content/pictures/look'
import { drawPortrait } from '../../content/pictures/portrait'
import { randomOf } from '../../content/random'
import { lookCalled, looks } from '../../content/looks'

interface Wish {
  prompt: string
  roleId?: string
  /** Several pictures of one wish differ. */
  variation?: string
  width: number
  height: number
}

/** The role, in surroundings that the prompt names or its letters choose. */
export function drawIllustration(wish: Wish): string {
  const { prompt, roleId = '', variation = '', width, height } = wish
  const random = randomOf(prompt + variation)
  const oneOf = <T>(choices: T[]) => choices[Math.floor(random() * choices.length)]!
  const look = lookCalled(roleId) ?? oneOf<Look>(Object.values(looks))
  const places = Object.keys(scenes) as Look['scene'][0][]
  const place = places.find((name) => prompt.toLowerCase().includes(name)) ?? oneOf(places)
  const light = oneOf(Object.keys(lights) as Look['scene'][1][])
  const picture = drawPortrait(prompt + variation, { ...look, scene: [place, light] }, 'cover')
  // Wide pictures are cut around the face.
  const shown = Math.min(750, (600 * height) / width)
  // At 1000 by 500, 300 units are shown from 170, centred on 320. At 512 by 768 it is 750 from 66,
  // the highest start allowed.
  const view = `0 ${Math.max(66, 320 - shown / 2)} 600 ${shown}`
  const size = `width="${width}" height="${height}" preserveAspectRatio="xMidYMin slice"`
  // Matches only while the portrait has these attributes in this order.
  return picture.replace(
    /width="[^"]*" height="[^"]*" viewBox="[^"]*"/,
    `${size} viewBox="${view}"`,
  )
}
