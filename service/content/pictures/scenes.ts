/*
 * Draws the backgrounds of portraits as SVG markup for a canvas of 600 by 900 units. A scene gets
 * the four colours of a light and a source of random numbers, and puts small helpers such as
 * sparks, ridges and towers together into one string, where later shapes cover earlier ones. The
 * helpers share that one source, so the order in which they run decides what a name looks like.
 * Halos refer to a gradient called "glow", which the surrounding drawing has to define.
 */
import type { LightName, SceneName } from './look'

/** Sky from top to bottom, and the colour of what shines in it. */
export const lights: Record<
  LightName,
  [top: string, middle: string, bottom: string, glow: string]
> = {
  dusk: ['#2b2358', '#8b4a86', '#f2a07b', '#ffd9a0'],
  rose: ['#7c2f62', '#d96a8f', '#ffd0c2', '#fff0e4'],
  ember: ['#2a1020', '#8c2b2b', '#f0883e', '#ffd27a'],
  night: ['#080b22', '#1c2a5c', '#4a5f9e', '#e9ecff'],
  ocean: ['#07304a', '#1a7d96', '#8fe0d4', '#e8fff8'],
  jade: ['#0c2f2c', '#2d7d61', '#bfe3a4', '#f4ffd8'],
  violet: ['#1b1140', '#5b3a9e', '#c79af0', '#f4e4ff'],
  frost: ['#1d3557', '#6b9ac4', '#e3f1fa', '#ffffff'],
  gold: ['#3d2412', '#b0772a', '#ffe1a0', '#fff6da'],
  neon: ['#0b0724', '#5b1a7d', '#ff4f9a', '#5ef1ff'],
}

type Random = () => number
type Draw = (light: (typeof lights)[LightName], random: Random) => string

/**
 * A whole number with both ends included: from 0 to 600, 0.5 gives 300. Rounding keeps the paths
 * short.
 */
const at = (random: Random, from: number, to: number) => Math.round(from + random() * (to - from))
/**
 * Runs in the order of the index, which keeps the random numbers in the same places from one
 * drawing to the next.
 */
const scatter = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('')

/**
 * Things that differ in their strength, in three steps. A browser takes as long for a small shape
 * as for a large one, so that all things of a step are one path.
 */
const inSteps = (count: number, draw: () => string, attributes: (step: number) => string) =>
  scatter(3, (step) => `<path d="${scatter(Math.ceil(count / 3), draw)}" ${attributes(step)}/>`)

/** A shape of relative lines, put somewhere. */
function put(shape: string, x: number, y: number, size = 1, turn = 0): string {
  // Turns and scales in one go. It works on pairs of whole numbers parted by a space, so a shape
  // must be written in relative commands that take such pairs; the single length of an "h" or "v"
  // would stay as it is. At size 0.5 without a turn, "26 0" becomes "13.0 0.0".
  const [cos, sin] = [size * Math.cos(turn), size * Math.sin(turn)]
  // eslint-disable-next-line regexp/no-super-linear-move -- of the few letters of a shape below
  const turned = shape.replace(/(-?\d+) (-?\d+)/g, (_, a, b) =>
    [a * cos - b * sin, a * sin + b * cos].map((length) => length.toFixed(1)).join(' '),
  )
  return `M${x} ${y}${turned}`
}

/** A line without a length is a dot as wide as its stroke. */
const dot = (random: Random, low: number) => `M${at(random, 0, 600)} ${at(random, 0, low)}h0`

/**
 * The three steps are 2.4, 4.2 and 6 wide at an opacity of 0.9, 0.7 and 0.5, so the bigger a
 * spark, the fainter. The count is rounded up to fill the steps: 34 gives 12 in each, 36 together.
 */
const sparks = (glow: string, random: Random, count = 34, low = 620) =>
  `<g stroke="${glow}" stroke-linecap="round">${inSteps(
    count,
    () => dot(random, low),
    (step) => `stroke-width="${2.4 + step * 1.8}" opacity="${0.9 - step * 0.2}"`,
  )}</g>`
/**
 * The halo reaches 1.9 times as far as the disc and lies beneath it.
 */
const disc = (x: number, y: number, r: number, glow: string) =>
  `<circle cx="${x}" cy="${y}" r="${r * 1.9}" fill="url(#glow)"/><circle cx="${x}" cy="${y}" r="${r}" fill="${glow}" opacity=".92"/>`
/**
 * Dots of one step share a colour and a width, the last step being the widest and faintest. With
 * fewer than three colours they start over, so two colours give first, second, first.
 */
const bokeh = (colours: string[], random: Random, count = 16) =>
  `<g stroke-linecap="round">${inSteps(
    count,
    () => dot(random, 700),
    (step) =>
      `stroke="${colours[step % colours.length]}" stroke-width="${at(random, 40, 56) + step * 28}" opacity="${0.26 - step * 0.07}"`,
  )}</g>`
/**
 * A skyline in one closed path. A smaller top means taller towers, as y grows downwards.
 */
const towers = (colour: string, random: Random, top: number, opacity: number) => {
  let x = -20
  let path = 'M-20 900'
  // Starts and ends beyond the canvas so that no gap shows at the sides. Widths are random, so
  // between 7 and 15 towers fit, and the amount of random numbers used differs with them.
  while (x < 620) {
    const width = at(random, 44, 96)
    // Up or down to the roof, then along it: from -20, a width of 60 and a height of 300 add
    // "V300H40". The next tower starts where this one ends.
    path += `V${at(random, top, top + 210)}H${(x += width)}`
  }
  return `<path d="${path}V900Z" fill="${colour}" opacity="${opacity}"/>`
}
const ridge = (colour: string, random: Random, top: number, opacity: number) => {
  let path = `M-10 ${top + 60}`
  // Eleven points, 60 apart, from 40 to 640. With a top of 640 they lie between 580 and 720.
  for (let x = 40; x <= 640; x += 60) path += `L${x} ${at(random, top - 60, top + 80)}`
  return `<path d="${path}V900H-10Z" fill="${colour}" opacity="${opacity}"/>`
}

/**
 * Starts at its left tip, so it is put and turned by that tip and not by its middle.
 */
const petal = 'q12 -14 26 0q-14 10 -26 0z'
/**
 * The first move goes up to the top point, which leaves the place it is put at in the middle of
 * its 28 units.
 */
const star = 'm0 -14l3 11l11 3l-11 3l-3 11l-3 -11l-11 -3l11 -3z'
/**
 * Stands 60 wide at the foot and narrows to between 12 and 46 at the upper edge.
 */
const trunk = (x: number, random: Random) =>
  `M${x - 20} 900L${x + at(random, -6, 10)} 0H${x + at(random, 22, 40)}L${x + 40} 900z`
/** Seventeen stand on a shelf. */
const book = (index: number, random: Random) =>
  `M${(index % 17) * 36 - 4} ${Math.floor(index / 17) * 180 + 150}v-${at(random, 92, 140)}h${at(random, 22, 33)}V${Math.floor(index / 17) * 180 + 150}z`

/**
 * Within a scene, the parts of the string are worked out from left to right. Swapping two that use
 * random numbers changes the pictures of existing names, even where the two do not overlap.
 */
export const scenes: Record<SceneName, Draw> = {
  moon: ([top, , , glow], random) =>
    `${sparks(glow, random)}${disc(430, 190, 92, glow)}${ridge(top, random, 640, 0.5)}`,
  // Windows sit on a grid of 10 units and are 6 by 9, so neighbours do not touch. The farther row
  // of towers comes first, in the paler colour.
  city: ([top, middle, , glow], random) =>
    `${towers(middle, random, 200, 0.6)}${towers(top, random, 340, 0.8)}<g fill="${glow}">${inSteps(
      70,
      () => `M${at(random, 0, 60) * 10} ${at(random, 36, 76) * 10}h6v9h-6z`,
      (step) => `opacity="${0.4 + step * 0.25}"`,
    )}</g>`,
  // Sizes run from 0.6 to 1.6. The turn is in radians, and 7 is a little more than a full circle,
  // so petals point in all directions.
  petals: ([, , , glow], random) =>
    `${disc(150, 170, 70, glow)}${bokeh(['#ffd3e0', '#ffffff'], random, 12)}<g fill="#ffc4d6">${inSteps(
      26,
      () => put(petal, at(random, 0, 600), at(random, 0, 860), 0.6 + random(), random() * 7),
      (step) => `opacity="${0.55 + step * 0.2}"`,
    )}</g>`,
  stars: ([, , , glow], random) =>
    `<path d="M-40 520Q220 240 640 90L640 250Q300 380 -40 700Z" fill="${glow}" opacity=".12"/>${sparks(glow, random, 80, 860)}<path d="${scatter(6, () => put(star, at(random, 30, 570), at(random, 40, 460)))}" fill="${glow}"/>`,
  // Four colours take turns over 84 books: the second gets 1, 5, 9 and so on. As 17 on a shelf is
  // one more than a multiple of four, the colours move on by one from shelf to shelf instead of
  // standing in columns.
  library: ([top, middle, , glow], random) =>
    `<path d="${scatter(5, (row) => `M0 ${row * 180 + 150}h600v14H0z`)}" fill="${top}" opacity=".8"/>${[top, middle, glow, '#7a3b2e'].map((colour, first) => `<path d="${scatter(21, (nth) => book(nth * 4 + first, random))}" fill="${colour}" opacity=".34"/>`).join('')}<circle cx="120" cy="200" r="230" fill="url(#glow)"/>`,
  // The horizon is at 470, and the glints start at 486 to stay on the water.
  sea: ([top, middle, , glow], random) =>
    `${disc(180, 300, 76, glow)}<path d="M0 470H600V900H0Z" fill="${middle}"/><path d="M0 470H600V900H0Z" fill="${top}" opacity=".3"/><path d="${scatter(22, () => `M${at(random, -20, 560)} ${at(random, 486, 860)}h${at(random, 20, 90)}`)}" stroke="${glow}" stroke-width="5" stroke-linecap="round" opacity=".5"/>`,
  mountains: ([top, middle, , glow], random) =>
    `${disc(440, 220, 62, glow)}${ridge(middle, random, 360, 0.5)}${ridge(top, random, 470, 0.5)}${ridge(top, random, 600, 0.7)}<path d="M-20 560Q160 520 320 560T640 540V610Q460 580 320 614T-20 610Z" fill="#fff" opacity=".25"/>`,
  // Drops lean 12 units to the left as they fall, so some start as far out as 640 to reach the
  // right edge too.
  rain: ([top, middle, , glow], random) =>
    `${towers(middle, random, 240, 0.5)}${towers(top, random, 380, 0.6)}${bokeh([glow, '#ffb36b', '#7fd4ff'], random, 14)}<path d="${scatter(44, () => `M${at(random, 0, 640)} ${at(random, 0, 860)}l-12 52`)}" stroke="#fff" stroke-width="2" opacity=".4"/>`,
  lanterns: ([top, , , glow], random) => {
    // Kept in a list because halo, paper and flame of a lantern need the same place and size.
    // Asking for random numbers in each of the three would pull them apart.
    const places = Array.from(
      { length: 9 },
      () => [at(random, 10, 590), at(random, 30, 560), 0.5 + random() * 0.8] as const,
    )
    const all = (shape: string) => places.map((place) => put(shape, ...place)).join('')
    return `${sparks(glow, random, 24)}${ridge(top, random, 600, 0.6)}${places.map(([x, y, size]) => `<circle cx="${x}" cy="${y}" r="${Math.round(size * 70)}" fill="url(#glow)"/>`).join('')}<path d="${all('m-22 -26q22 -10 44 0l4 48q-26 12 -52 0z')}" fill="#ff9d4d"/><path d="${all('m-13 -24q13 -6 26 0l2 44q-15 6 -30 0z')}" fill="#ffe0a0"/>`
  },
  // Trunks of a colour are 148 apart, and those of the second colour stand 74 further, in the gaps
  // of the first.
  forest: ([top, middle, , glow], random) =>
    `<circle cx="300" cy="240" r="330" fill="url(#glow)"/>${[middle, top].map((colour, first) => `<path d="${scatter(5, (nth) => trunk(nth * 148 + first * 74, random))}" fill="${colour}" opacity=".5"/>`).join('')}${sparks(glow, random, 40, 860)}`,
  ruins: ([top, middle, , glow], random) =>
    `${disc(160, 210, 66, glow)}${ridge(middle, random, 520, 0.5)}<path d="M20 900V380L58 350L70 300H112L120 372L150 388V900ZM450 900V300L470 262H500L508 300L548 320L584 300V900Z" fill="${top}" opacity=".74"/><path d="M150 470Q300 330 450 470V520Q300 384 150 520Z" fill="${top}" opacity=".5"/>${sparks(glow, random, 26, 800)}`,
  // A line runs down, draws a small diamond that closes where it began, then moves to the right
  // corner of it and goes on slanting from there.
  circuit: ([top, , , glow], random) =>
    `<path d="${scatter(16, (index) => `M${index * 40} 0v${at(random, 80, 700)}l-5 5 5 5 5 -5 -5 -5m5 5l25 25v${at(random, 60, 200)}`)}" stroke="${glow}" stroke-width="3" fill="none" opacity=".5"/><circle cx="300" cy="320" r="260" fill="url(#glow)"/><circle cx="300" cy="320" r="210" fill="none" stroke="${glow}" stroke-width="3" stroke-dasharray="60 18 8 18" opacity=".6"/><circle cx="300" cy="320" r="248" fill="none" stroke="${top}" stroke-width="16" opacity=".3"/>`,
  // The lit windows are centred under the tips of the towers, at 74 and 512, and have to move
  // along with them.
  castle: ([top, middle, , glow], random) =>
    `${disc(420, 180, 70, glow)}${sparks(glow, random, 26, 500)}<path d="M0 900V420H40V330L74 250L108 330V420H170V470H430V390H470V260L512 160L554 260V390H600V900Z" fill="${middle}" opacity=".75"/><path d="M0 900V560Q300 480 600 560V900Z" fill="${top}" opacity=".6"/><g fill="${glow}"><rect x="66" y="350" width="16" height="34" rx="8"/><rect x="504" y="290" width="16" height="40" rx="8"/><rect x="504" y="420" width="16" height="34" rx="8"/></g>`,
  snow: ([, middle, , glow], random) =>
    `${ridge(middle, random, 420, 0.4)}<path d="M0 640Q180 580 330 630T600 610V900H0Z" fill="#fff" opacity=".6"/>${sparks(glow, random, 70, 900)}${bokeh(['#ffffff'], random, 12)}`,
  // The lights come first so that the bars of the frame pass in front of them.
  window: ([top, , , glow], random) =>
    `${bokeh([glow, '#ffb98a', '#fff'], random, 18)}<g stroke="${top}" stroke-width="16" opacity=".5" fill="none"><path d="M60 -10V700M300 -10V700M540 -10V700M0 260H600M0 700H600"/></g><path d="M-20 -20L240 -20L60 700H-20Z" fill="#fff" opacity=".1"/>`,
}
