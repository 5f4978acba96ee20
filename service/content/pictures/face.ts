/*
 * Draws a face from a look: build picks the outline and proportions, mood the brows and mouth, and
 * the look's own eye entry the eye shape and iris colour. drawFace paints skin, shade, blush, nose
 * and mouth, then places one eye from drawEye twice. Shadows and lines are derived from the skin
 * and hair colours, so they suit any combination. Only skinOf and faces are shared with other
 * drawings, along with drawFace itself.
 */
import { darker, lighter, mix } from './colour'
import type { Build, EyeShape, Look, Mood } from './look'

const skins = ['#fbe3d3', '#f6d2b8', '#eebd98', '#d79c74', '#a96f4c', '#7a4b34']
/**
 * The skin is an index from 0 to 5. The exclamation mark only quiets the compiler; nothing checks
 * the range here.
 */
export const skinOf = (look: Look) => skins[look.skin]!

interface Face {
  shape: string
  /** Where the light doesn't reach. */
  shade: string
  nose: string
  blush: number
  /** How wide and how high the eyes are. */
  eye: [x: number, y: number]
  /** How much the brows are lowered and thickened. */
  brow: [down: number, thick: number]
  /** How much lower the mouth stands. */
  mouth: number
}

/**
 * The eye and brow numbers work together: brows are drawn inside the scaled eye, so a strong
 * face's 9 down becomes about 7.9 at its height of 0.88.
 */
export const faces: Record<Build, Face> = {
  soft: {
    shape:
      'M196 322C194 398 212 436 258 466Q300 492 342 466C388 436 406 398 404 322C404 236 364 200 300 200C236 200 196 236 196 322Z',
    shade: 'M404 300C406 398 388 436 342 466Q318 481 296 480C364 450 384 380 380 280Z',
    nose: 'M303 384Q310 402 298 404',
    blush: 0.2,
    eye: [1.12, 1.12],
    brow: [0, 3],
    mouth: 0,
  },
  strong: {
    shape:
      'M196 318C195 374 200 412 216 440L258 490Q278 508 300 508Q322 508 342 490L384 440C400 412 405 374 404 318C404 236 364 200 300 200C236 200 196 236 196 318Z',
    shade: 'M404 300C405 374 400 412 384 440L342 490Q322 508 300 508C340 478 372 420 378 280Z',
    nose: 'M306 352Q308 378 314 396Q310 408 294 406',
    blush: 0.07,
    eye: [1.04, 0.88],
    brow: [9, 8],
    mouth: 13,
  },
}

interface Eye {
  /**
   * Begins the outline at the inner corner by the nose, which has the negative x, and runs to the
   * outer one.
   */
  upper: string
  /**
   * Has no starting point of its own: it continues where upper ends and closes the shape, so the
   * two must be joined in that order.
   */
  lower: string
  /** Lashes that end in a wing. Strong faces have a plain lid. */
  lash: string
  /**
   * Radii, not diameters. The pupil and the highlights are sized or placed from them.
   */
  iris: [x: number, y: number]
}

/** The left eye around 0, 0. The right one is its mirror image. */
const eyes: Record<EyeShape, Eye> = {
  round: {
    upper: 'M-30 6C-26 -22 18 -28 32 2',
    lower: 'C24 26 -18 28 -30 6Z',
    lash: 'M-37 8C-32 -30 18 -38 36 2L42 -4L38 6C24 -22 -18 -24 -30 8Z',
    iris: [17, 22],
  },
  soft: {
    upper: 'M-30 6C-24 -18 16 -24 32 4',
    lower: 'C24 22 -18 24 -30 6Z',
    lash: 'M-38 10C-30 -25 16 -33 36 3L43 4L36 10C20 -17 -16 -20 -30 8Z',
    iris: [16, 20],
  },
  sharp: {
    upper: 'M-30 8C-20 -14 14 -20 33 -4',
    lower: 'C22 16 -16 20 -30 8Z',
    lash: 'M-36 12C-24 -20 14 -28 35 -8L46 -16L38 0C20 -14 -14 -14 -30 9Z',
    iris: [14, 17],
  },
  sleepy: {
    upper: 'M-30 6C-22 -8 16 -12 32 4',
    lower: 'C22 20 -18 22 -30 6Z',
    lash: 'M-37 8C-26 -15 18 -21 36 3L43 2L37 9C20 -9 -16 -9 -30 8Z',
    iris: [15, 17],
  },
  closed: {
    upper: '',
    lower: '',
    lash: 'M-34 0C-18 18 18 18 36 -4L38 2C20 26 -20 26 -34 0Z',
    iris: [0, 0],
  },
}

const brows: Record<Mood, string> = {
  smile: 'M-34 -36Q0 -54 34 -38Q0 -47 -34 -36Z',
  calm: 'M-34 -38Q0 -48 36 -38Q0 -40 -34 -38Z',
  grin: 'M-34 -34Q4 -58 38 -42Q4 -50 -34 -34Z',
  stern: 'M-36 -26Q0 -44 38 -46Q2 -34 -36 -26Z',
  shy: 'M-34 -44Q4 -48 34 -32Q2 -41 -34 -44Z',
}

/**
 * The classes "m" and "l" are placeholders that drawFace replaces with stroke attributes, so a new
 * mouth must write them exactly like this. Line colour comes from the group around it.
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
  const face = faces[look.build]
  const [width, height] = face.eye
  // Darkened skin with a little red mixed in, so that the shade looks warm and not grey.
  const shadow = mix(darker(skin, 0.2), '#b0405a', 0.18)
  // Shyness doubles the blush: 0.2 becomes 0.4 on a soft face, 0.07 becomes 0.14 on a strong one.
  const blush = face.blush * (look.mood === 'shy' ? 2 : 1)
  const eye = drawEye(look, shape)
  // The eye at 247 gets a negative width, which mirrors it. With a width of 1.12 the inner corner
  // at -30 lands on 280.6 there and on 319.4 for the other eye, equally far from the middle.
  return `<g id="face">
<path d="${face.shape}" fill="${skin}"/>
<path d="${face.shade}" fill="${shadow}" opacity=".34"/>
<ellipse cx="238" cy="404" rx="27" ry="13" fill="#ff6f7d" opacity="${blush}"/>
<ellipse cx="362" cy="404" rx="27" ry="13" fill="#ff6f7d" opacity="${blush}"/>
<path d="${face.nose}" fill="none" stroke="${shadow}" stroke-width="4" stroke-linecap="round"/>
<g transform="translate(0 ${face.mouth})" stroke="${darker(shadow, 0.45)}" fill="none" stroke-linecap="round">${mouths[
    look.mood
  ]
    .replaceAll('class="m"', 'stroke-width="4.5"')
    .replaceAll('class="l"', 'stroke-width="3" opacity=".35"')}</g>
<g transform="translate(247 362) scale(-${width} ${height})">${eye}</g>
<g transform="translate(353 362) scale(${width} ${height})">${eye}</g>
</g>
<linearGradient id="iris" x2="0" y2="1"><stop stop-color="${darker(colour, 0.62)}"/><stop offset=".55" stop-color="${colour}"/><stop offset="1" stop-color="${lighter(colour, 0.5)}"/></linearGradient>`
}

/**
 * Returns brow and eye together around 0, 0, so both are mirrored and scaled as one. Only the
 * third hair colour is used, darkened strongly for the lashes and less for the brow.
 */
function drawEye({ build, hair: [, , hair], mood }: Look, shape: EyeShape): string {
  const { upper, lower, lash, iris } = eyes[shape]
  const line = darker(hair, 0.72)
  const [down, thick] = faces[build].brow
  const brow = `<path d="${brows[mood]}" transform="translate(0 ${down})" fill="${darker(hair, 0.4)}" stroke="${darker(hair, 0.4)}" stroke-width="${thick}" stroke-linejoin="round"/>`
  // A shape without an upper lid has no white to clip an iris to, so brow and lash are all there
  // is. The lash is used here for either build.
  if (!upper) return `${brow}<path d="${lash}" fill="${line}"/>`
  const [rx, ry] = iris
  const white = upper + lower
  // Soft faces get the winged lash as a filled shape, strong ones a plain stroke along the upper
  // lid.
  const lid =
    build === 'soft'
      ? `<path d="${lash}" fill="${line}"/>`
      : `<path d="${upper}" fill="none" stroke="${line}" stroke-width="6" stroke-linecap="round"/>`
  // The clip keeps a tall iris inside the lids: the round one is 22 high each way from its middle.
  // The highlights lie outside the clip and on top, at fractions of that radius, here about 8.4
  // above and 9.2 below the centre. Both eyes carry the same clip id, but also the same outline,
  // so either definition fits.
  return `${brow}<clipPath id="eye"><path d="${white}"/></clipPath><path d="${white}" fill="#fffaf7"/>
<g clip-path="url(#eye)"><ellipse cy="1" rx="${rx}" ry="${ry}" fill="url(#iris)"/><ellipse cy="-1" rx="${rx * 0.42}" ry="${ry * 0.46}" fill="#150d1f"/><path d="M-34 -30H40V-6Q4 -22 -34 4Z" fill="#2a1838" opacity=".3"/></g>
${lid}<path d="M-20 ${ry}Q4 ${ry + 6} 24 ${ry - 7}" fill="none" stroke="${line}" stroke-width="2" opacity=".25"/>
<circle cx="-6" cy="${-ry * 0.38}" r="5" fill="#fff"/><circle cx="6" cy="${ry * 0.42}" r="2.6" fill="#fff" opacity=".85"/>`
}
