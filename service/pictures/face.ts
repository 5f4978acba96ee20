/*
 * Draws a face as a piece of SVG from a look. Tables hold the shapes for each kind of eye and each
 * mood, and the colours of lines and shadows are derived from those of skin, hair and eyes. The
 * face is laid out around x = 300, while an eye with its brow is drawn around 0, 0 and then put in
 * place twice. The ids "face", "eye" and "iris" are fixed, so two faces in one document would
 * share them.
 */
import { darker, lighter, mix } from './colour'
import type { EyeShape, Look, Mood } from './look'

/**
 * The look holds an index into this list, from 0 for the lightest to 5 for the darkest.
 */
const skins = ['#fbe3d3', '#f6d2b8', '#eebd98', '#d79c74', '#a96f4c', '#7a4b34']
export const skinOf = (look: Look) => skins[look.skin]!

/**
 * Spans about 196 to 404 across. The chin reaches down to 479 and not to 492, since a curve passes
 * only halfway to its control point: 466 / 2 + 492 / 2.
 */
export const faceShape =
  'M196 322C194 398 212 436 258 466Q300 492 342 466C388 436 406 398 404 322C404 236 364 200 300 200C236 200 196 236 196 322Z'

/** The left eye around 0, 0. The right one is its mirror image. */
const eyes: Record<EyeShape, { white: string; lash: string; iris: [x: number, y: number] }> = {
  round: {
    white: 'M-30 6C-26 -22 18 -28 32 2C24 26 -18 28 -30 6Z',
    lash: 'M-37 8C-32 -30 18 -38 36 2L42 -4L38 6C24 -22 -18 -24 -30 8Z',
    iris: [17, 22],
  },
  soft: {
    white: 'M-30 6C-24 -18 16 -24 32 4C24 22 -18 24 -30 6Z',
    lash: 'M-38 10C-30 -25 16 -33 36 3L43 4L36 10C20 -17 -16 -20 -30 8Z',
    iris: [16, 20],
  },
  sharp: {
    white: 'M-30 8C-20 -14 14 -20 33 -4C22 16 -16 20 -30 8Z',
    lash: 'M-36 12C-24 -20 14 -28 35 -8L46 -16L38 0C20 -14 -14 -14 -30 9Z',
    iris: [14, 17],
  },
  sleepy: {
    white: 'M-30 6C-22 -8 16 -12 32 4C22 20 -18 22 -30 6Z',
    lash: 'M-37 8C-26 -15 18 -21 36 3L43 2L37 9C20 -9 -16 -9 -30 8Z',
    iris: [15, 17],
  },
  closed: { white: '', lash: 'M-34 0C-18 18 18 18 36 -4L38 2C20 26 -20 26 -34 0Z', iris: [0, 0] },
}

/**
 * Drawn around the middle of the eye, so they move and mirror with it. Negative numbers lie above
 * it.
 */
const brows: Record<Mood, string> = {
  smile: 'M-34 -36Q0 -54 34 -38Q0 -47 -34 -36Z',
  calm: 'M-34 -38Q0 -48 36 -38Q0 -40 -34 -38Z',
  grin: 'M-34 -34Q4 -58 38 -42Q4 -50 -34 -34Z',
  stern: 'M-36 -26Q0 -44 38 -46Q2 -34 -36 -26Z',
  shy: 'M-34 -44Q4 -48 34 -32Q2 -41 -34 -44Z',
}

/**
 * Unlike the brows, these are placed in the face itself. The classes are mere marks that drawFace
 * replaces by stroke widths, so a new mouth must write them exactly like this.
 */
const mouths: Record<Mood, string> = {
  smile:
    '<path d="M278 430Q300 446 322 430" class="m"/><path d="M290 445Q300 449 310 445" class="l"/>',
  calm: '<path d="M284 434Q300 438 316 434" class="m"/><path d="M292 446Q300 449 308 446" class="l"/>',
  grin: '<path d="M276 426Q300 436 326 424Q318 452 298 450Q282 448 276 426Z" fill="#8d2f3c"/><path d="M281 430Q300 438 322 428L319 434Q300 442 284 436Z" fill="#fff"/>',
  stern:
    '<path d="M282 438Q300 432 318 438" class="m"/><path d="M292 448Q300 451 308 448" class="l"/>',
  shy: '<path d="M288 434Q296 440 301 434Q306 440 313 433" class="m"/>',
}

export function drawFace(look: Look): string {
  const skin = skinOf(look)
  const [shape, colour] = look.eyes
  const shadow = mix(darker(skin, 0.2), '#b0405a', 0.18)
  // One drawing serves both sides. It is used as it is at x = 353 and flipped by a negative scale
  // at 247, each 53 from the middle. Both copies hold the same clip path under the same id, so it
  // doesn't matter which one is found.
  const eye = drawEye(look, shape)
  return `<g id="face">
<path d="${faceShape}" fill="${skin}"/>
<path d="M404 300C406 398 388 436 342 466Q318 481 296 480C364 450 384 380 380 280Z" fill="${shadow}" opacity=".34"/>
<ellipse cx="238" cy="404" rx="27" ry="13" fill="#ff6f7d" opacity="${look.mood === 'shy' ? 0.42 : 0.2}"/>
<ellipse cx="362" cy="404" rx="27" ry="13" fill="#ff6f7d" opacity="${look.mood === 'shy' ? 0.42 : 0.2}"/>
<path d="M303 384Q310 402 298 404" fill="none" stroke="${shadow}" stroke-width="4" stroke-linecap="round"/>
<g stroke="${darker(shadow, 0.45)}" fill="none" stroke-linecap="round">${mouths[look.mood]
    .replaceAll('class="m"', 'stroke-width="4.5"')
    .replaceAll('class="l"', 'stroke-width="3" opacity=".35"')}</g>
<g transform="translate(247 362) scale(-1.12 1.12)">${eye}</g>
<g transform="translate(353 362) scale(1.12)">${eye}</g>
</g>
<linearGradient id="iris" x2="0" y2="1"><stop stop-color="${darker(colour, 0.62)}"/><stop offset=".55" stop-color="${colour}"/><stop offset="1" stop-color="${lighter(colour, 0.5)}"/></linearGradient>`
}

function drawEye({ hair: [, , hair], mood }: Look, shape: EyeShape): string {
  const { white, lash, iris } = eyes[shape]
  const line = darker(hair, 0.72)
  const brow = `<path d="${brows[mood]}" fill="${darker(hair, 0.4)}" stroke="${darker(hair, 0.4)}" stroke-width="3" stroke-linejoin="round"/>`
  // A closed eye has no white, and so nothing to clip or to put an iris in. Brow and lash are all
  // it needs.
  if (!white) return `${brow}<path d="${lash}" fill="${line}"/>`
  const [rx, ry] = iris
  // The clip keeps iris and pupil within the white, and the lash comes later to cover its upper
  // edge. Pupil and lights follow the size of the iris: for a round eye of 17 by 22 the pupil is
  // 7.14 by 10.12, and the lights sit at -8.36 and 9.24.
  return `${brow}<clipPath id="eye"><path d="${white}"/></clipPath><path d="${white}" fill="#fffaf7"/>
<g clip-path="url(#eye)"><ellipse cy="1" rx="${rx}" ry="${ry}" fill="url(#iris)"/><ellipse cy="-1" rx="${rx * 0.42}" ry="${ry * 0.46}" fill="#150d1f"/><path d="M-34 -30H40V-6Q4 -22 -34 4Z" fill="#2a1838" opacity=".3"/></g>
<path d="${lash}" fill="${line}"/><path d="M-20 ${ry}Q4 ${ry + 6} 24 ${ry - 7}" fill="none" stroke="${line}" stroke-width="2" opacity=".25"/>
<circle cx="-6" cy="${-ry * 0.38}" r="5" fill="#fff"/><circle cx="6" cy="${ry * 0.42}" r="2.6" fill="#fff" opacity=".85"/>`
}
