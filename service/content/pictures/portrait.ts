/*
 * Turns a look into SVG markup, painted from back to front on a canvas of 600 by 900 units.
 * drawPortrait seeds its random numbers with the name, spends the first on the tilt of the head
 * and hands the rest to the scene, then lays drawFigure over it. drawFigure is given no random
 * numbers, just the look and the tilt, so the same two give the same arrangement.
 */
import { darker, lighter, mix } from './colour'
import { extras } from './extras'
import { drawFace, faces, skinOf } from './face'
import { garments } from './garments'
import { hairBack, hairFront, strands } from './hair'
import type { Build, Look } from './look'
import { randomOf } from '../random'
import { lights, scenes } from './scenes'

/** Without a size of its own a drawing is cut out and scaled as if it were a stamp. */
const views = {
  cover: 'width="1000" height="1500" viewBox="50 66 500 750"',
  avatar: 'width="760" height="760" viewBox="110 120 380 380"',
}
/**
 * Follows the keys of the views, so a new cut needs no second list here. Both present cuts show a
 * unit as two pixels: 500 units become 1000, and 380 become 760.
 */
export type PortraitView = keyof typeof views

/** Neck, shoulders and what they wear, and how far down the chin throws its shadow. */
const bodies: Record<Build, { place: string; chin: number }> = {
  soft: { place: 'translate(33 -38) scale(.89 1)', chin: 0 },
  strong: { place: 'translate(0 -34) scale(1)', chin: 16 },
}

/** A character as a picture. The name keeps stars and petals where they are. */
export function drawPortrait(name: string, look: Look, view: PortraitView): string {
  const random = randomOf(name)
  const [scene, lightName] = look.scene
  const light = lights[lightName]
  const [top, middle, bottom, glow] = light
  // Between -3.5 and 3.5 degrees: 0.9 gives 2.8. The scene goes on with the same sequence, so
  // taking one number more or less before it would move the stars of portraits that people already
  // know.
  const tilt = (random() * 7 - 3.5).toFixed(1)

  // Scenes fill their halos with url(#glow), so that gradient has to be defined here under this
  // very id.
  return `<svg xmlns="http://www.w3.org/2000/svg" ${views[view]}>
<defs>
${gradient('sky', [top, middle, bottom])}
<radialGradient id="glow"><stop stop-color="${glow}" stop-opacity=".6"/><stop offset="1" stop-color="${glow}" stop-opacity="0"/></radialGradient>
</defs>
<rect width="600" height="900" fill="url(#sky)"/>
${scenes[scene](light, random)}
<circle cx="300" cy="360" r="330" fill="url(#glow)" opacity=".7"/>
${drawFigure(look, tilt)}
<rect width="600" height="900" fill="${glow}" opacity=".05"/>
</svg>`
}

/** The character alone, from the chest up. The head is tilted by so many degrees. */
export function drawFigure(look: Look, tilt: string): string {
  const [back, front, hair] = look.hair
  const [garment, cloth, accent] = look.wear
  const skin = skinOf(look)
  const body = bodies[look.build]
  const worn = (look.extras ?? []).map((name) => extras[name])
  // Back hair and face are separate groups with the body between them. Both turn about the same
  // point at the neck, so they stay together while the shoulders stay upright.
  const head = `transform="rotate(${tilt} 300 520)"`

  // The order is the depth. A beard has its shape in "back" but belongs on the face, so the first
  // group skips it and the last one draws it after the face. The front hair comes twice, first
  // dark and 14 units lower as its shadow.
  return `<defs>
${gradient('cloth', [lighter(cloth, 0.16), cloth, darker(cloth, 0.45)])}
${gradient('skin', [darker(skin, 0.16), skin])}
${gradient('hairBack', [darker(hair, 0.12), darker(hair, 0.42)])}
${gradient('hair', [lighter(hair, 0.24), hair, darker(hair, 0.24)])}
<clipPath id="skull"><path d="${faces[look.build].shape}"/></clipPath>
</defs>
<g ${head}><path d="${hairBack[back]}" fill="url(#hairBack)"/>${worn.map((extra) => (extra.back && extra !== extras.beard ? extra.back(look) : '')).join('')}</g>
<g transform="${body.place}">
<path d="M254 440L250 556Q232 600 190 616L300 700L410 616Q368 600 350 556L346 440Z" fill="url(#skin)"/>
<path d="M254 470Q300 540 346 470L348 520Q300 580 252 520Z" transform="translate(0 ${body.chin})" fill="${mix(darker(skin, 0.3), '#b0405a', 0.2)}" opacity=".6"/>
${garments[garment](cloth, accent)}
</g>
<g ${head}>
${drawFace(look)}
${worn.map((extra) => (extra === extras.beard ? extra.back!(look) : '')).join('')}
<path d="${hairFront[front]}" transform="translate(0 14)" fill="${darker(skin, 0.5)}" opacity=".32" clip-path="url(#skull)"/>
<path d="${hairFront[front]}" fill="url(#hair)"/>
<path d="${strands[front]}" fill="none" stroke="${lighter(hair, 0.55)}" stroke-width="7" stroke-linecap="round" opacity=".38"/>
${worn.map((extra) => extra.front?.(look) ?? '').join('')}
</g>`
}

function gradient(id: string, colours: string[]): string {
  // Spreads the stops evenly: three colours land at 0, 0.5 and 1. It needs two at least, since a
  // single one would divide 0 by 0.
  const stops = colours.map(
    (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
  )
  return `<linearGradient id="${id}" x2="0" y2="1">${stops.join('')}</linearGradient>`
}
