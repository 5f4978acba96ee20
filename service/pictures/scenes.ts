/*
 * Draws backgrounds as pieces of SVG, one function for each scene, tinted by the colours of a
 * light. The helpers below scatter and shape things by numbers from the random source that is
 * handed in. The same numbers thus give the same picture, and one more call in between changes
 * whatever is drawn after it. Shapes are laid out for an area of 600 by 900, and what is written
 * later covers what came before. The gradient "glow" is used here but not defined, so the picture
 * around it has to bring it.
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

/**
 * Expected to give numbers from 0 up to but not including 1, as Math.random does.
 */
type Random = () => number
/**
 * Takes the four colours by position. The scenes skip the third, the bottom of the sky.
 */
type Draw = (light: (typeof lights)[LightName], random: Random) => string

const scatter = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('')
/**
 * Rounds, so both ends can come up, though half as often as the numbers between: from 0 to 3 gives
 * 0, 1, 2 or 3.
 */
const at = (random: Random, from: number, to: number) => Math.round(from + random() * (to - from))

/**
 * Sparks lie between the upper edge and low, which by default leaves the bottom of the picture
 * free. Each one uses four random numbers: two for its place, one for its size and one for its
 * opacity.
 */
const sparks = (glow: string, random: Random, count = 34, low = 620) =>
  `<g fill="${glow}">${scatter(count, () => `<circle cx="${at(random, 0, 600)}" cy="${at(random, 0, low)}" r="${(0.8 + random() * 2.6).toFixed(1)}" opacity="${(0.3 + random() * 0.7).toFixed(1)}"/>`)}</g>`
/**
 * The halo is drawn first and reaches 1.9 times as far as the disc: about 175 for a radius of 92.
 */
const disc = (x: number, y: number, r: number, glow: string) =>
  `<circle cx="${x}" cy="${y}" r="${r * 1.9}" fill="url(#glow)"/><circle cx="${x}" cy="${y}" r="${r}" fill="${glow}" opacity=".92"/>`
/**
 * Colours are taken in turn and not at random: 12 circles in two colours are six of each. The
 * circles may hang over the edges.
 */
const bokeh = (colours: string[], random: Random, count = 16) =>
  scatter(count, (index) => {
    const colour = colours[index % colours.length]!
    return `<circle cx="${at(random, -20, 620)}" cy="${at(random, 20, 700)}" r="${at(random, 14, 56)}" fill="${colour}" opacity="${(0.08 + random() * 0.2).toFixed(2)}"/>`
  })
/**
 * Numbers grow downwards, so top is the highest a roof can be, and the lowest is 210 below it.
 */
const towers = (colour: string, random: Random, top: number, opacity: number) => {
  let x = -20
  let path = 'M-20 900'
  while (x < 620) {
    const width = at(random, 44, 96)
    // Goes to the height of the roof, then along it, and moves x on in the same step. The last
    // tower reaches 620 or beyond, so no gap is left at the right. Widths of 44 to 96 make 7 to 15
    // towers, so the count of random numbers used varies as well.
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

export const scenes: Record<SceneName, Draw> = {
  moon: ([top, , , glow], random) =>
    `${sparks(glow, random)}${disc(430, 190, 92, glow)}${ridge(top, random, 640, 0.5)}`,
  // The nearer row has lower roofs and the darker colour and covers the farther one. Windows sit
  // on a grid of ten, which keeps them in line; two may fall on the same spot.
  city: ([top, middle, , glow], random) =>
    `${towers(middle, random, 200, 0.6)}${towers(top, random, 340, 0.8)}<g fill="${glow}">${scatter(70, () => `<rect x="${at(random, 0, 60) * 10}" y="${at(random, 36, 76) * 10}" width="6" height="9" opacity="${(0.3 + random() * 0.7).toFixed(1)}"/>`)}</g>`,
  petals: ([, , , glow], random) =>
    `${disc(150, 170, 70, glow)}${bokeh(['#ffd3e0', '#ffffff'], random, 12)}<g fill="#ffc4d6">${scatter(26, () => `<path d="M0 0Q12 -14 26 0Q12 10 0 0Z" transform="translate(${at(random, 0, 600)} ${at(random, 0, 860)}) rotate(${at(random, 0, 360)}) scale(${(0.6 + random()).toFixed(1)})" opacity="${(0.5 + random() * 0.5).toFixed(1)}"/>`)}</g>`,
  stars: ([, , , glow], random) =>
    `<path d="M-40 520Q220 240 640 90L640 250Q300 380 -40 700Z" fill="${glow}" opacity=".12"/>${sparks(glow, random, 80, 860)}${scatter(6, () => `<path d="M0 -14L3 -3L14 0L3 3L0 14L-3 3L-14 0L-3 -3Z" transform="translate(${at(random, 30, 570)} ${at(random, 40, 460)})" fill="${glow}"/>`)}`,
  // Five shelves, 180 apart, with 17 books each. Books start every 36 and are at most 33 wide, so
  // a gap stays between them. The last random number picks one of the four colours.
  library: ([top, middle, , glow], random) =>
    `${scatter(5, (row) => `<rect y="${row * 180 + 150}" width="600" height="14" fill="${top}" opacity=".8"/>${scatter(17, (book) => `<rect x="${book * 36 - 4}" y="${row * 180 + 150 - at(random, 92, 140)}" width="${at(random, 22, 33)}" height="142" rx="3" fill="${[top, middle, glow, '#7a3b2e'][at(random, 0, 3)]}" opacity=".34"/>`)}`)}<circle cx="120" cy="200" r="230" fill="url(#glow)"/>`,
  // The horizon is at 470. The strokes on the water begin at 486, so none of them touches the sky.
  sea: ([top, middle, , glow], random) =>
    `${disc(180, 300, 76, glow)}<path d="M0 470H600V900H0Z" fill="${middle}"/><path d="M0 470H600V900H0Z" fill="${top}" opacity=".3"/><g stroke="${glow}" stroke-width="5" stroke-linecap="round" opacity=".5">${scatter(
      22,
      () => {
        const [x, y] = [at(random, -20, 560), at(random, 486, 860)]
        return `<path d="M${x} ${y}H${x + at(random, 20, 90)}"/>`
      },
    )}</g>`,
  // Three ridges from far to near, each set lower than the one before, with a band of white over
  // them.
  mountains: ([top, middle, , glow], random) =>
    `${disc(440, 220, 62, glow)}${ridge(middle, random, 360, 0.5)}${ridge(top, random, 470, 0.5)}${ridge(top, random, 600, 0.7)}<path d="M-20 560Q160 520 320 560T640 540V610Q460 580 320 614T-20 610Z" fill="#fff" opacity=".25"/>`,
  // All drops slant alike, 12 to the left and 52 down. They start as far out as 640, so the right
  // edge gets its share.
  rain: ([top, middle, , glow], random) =>
    `${towers(middle, random, 240, 0.5)}${towers(top, random, 380, 0.6)}${bokeh([glow, '#ffb36b', '#7fd4ff'], random, 14)}<g stroke="#fff" stroke-width="2" opacity=".4">${scatter(
      44,
      () => {
        const [x, y] = [at(random, 0, 640), at(random, 0, 860)]
        return `<path d="M${x} ${y}L${x - 12} ${y + 52}"/>`
      },
    )}</g>`,
  // The scale takes the halo along: its radius of 70 becomes 35 to 91.
  lanterns: ([top, , , glow], random) =>
    `${sparks(glow, random, 24)}${ridge(top, random, 600, 0.6)}${scatter(9, () => `<g transform="translate(${at(random, 10, 590)} ${at(random, 30, 560)}) scale(${(0.5 + random() * 0.8).toFixed(2)})"><circle r="70" fill="url(#glow)"/><path d="M-22 -26Q0 -36 22 -26L26 22Q0 34 -26 22Z" fill="#ff9d4d"/><path d="M-13 -24Q0 -30 13 -24L15 20Q0 26 -15 20Z" fill="#ffe0a0"/></g>`)}`,
  // Trunks stand 74 apart and are 60 wide at the foot. Only their upper ends vary, between 12 and
  // 46 wide, and the two colours alternate.
  forest: ([top, middle, , glow], random) =>
    `<circle cx="300" cy="240" r="330" fill="url(#glow)"/>${scatter(9, (index) => `<path d="M${index * 74 - 20} 900L${index * 74 + at(random, -6, 10)} 0H${index * 74 + at(random, 22, 40)}L${index * 74 + 40} 900Z" fill="${index % 2 ? top : middle}" opacity=".5"/>`)}${sparks(glow, random, 40, 860)}`,
  // The arch runs from 150 to 450, where the two pillars end and begin, so they have to be moved
  // together.
  ruins: ([top, middle, , glow], random) =>
    `${disc(160, 210, 66, glow)}${ridge(middle, random, 520, 0.5)}<path d="M20 900V380L58 350L70 300H112L120 372L150 388V900ZM450 900V300L470 262H500L508 300L548 320L584 300V900Z" fill="${top}" opacity=".74"/><path d="M150 470Q300 330 450 470V520Q300 384 150 520Z" fill="${top}" opacity=".5"/>${sparks(glow, random, 26, 800)}`,
  // Each line goes down to its dot, steps 30 aside and runs on. The last stretch ends at least 60
  // below the dot, so it doesn't turn back after the step.
  circuit: ([top, , , glow], random) =>
    `<g stroke="${glow}" stroke-width="3" fill="none" opacity=".5">${scatter(16, (index) => {
      const x = index * 40
      const y = at(random, 80, 700)
      return `<path d="M${x} 0V${y}L${x + 30} ${y + 30}V${y + at(random, 60, 200)}"/><circle cx="${x}" cy="${y}" r="5" fill="${glow}"/>`
    })}</g><circle cx="300" cy="320" r="260" fill="url(#glow)"/><circle cx="300" cy="320" r="210" fill="none" stroke="${glow}" stroke-width="3" stroke-dasharray="60 18 8 18" opacity=".6"/><circle cx="300" cy="320" r="248" fill="none" stroke="${top}" stroke-width="16" opacity=".3"/>`,
  // The windows are centred under the spires at 74 and 512. Whoever moves a tower has to move them
  // too.
  castle: ([top, middle, , glow], random) =>
    `${disc(420, 180, 70, glow)}${sparks(glow, random, 26, 500)}<path d="M0 900V420H40V330L74 250L108 330V420H170V470H430V390H470V260L512 160L554 260V390H600V900Z" fill="${middle}" opacity=".75"/><path d="M0 900V560Q300 480 600 560V900Z" fill="${top}" opacity=".6"/><g fill="${glow}"><rect x="66" y="350" width="16" height="34" rx="8"/><rect x="504" y="290" width="16" height="40" rx="8"/><rect x="504" y="420" width="16" height="34" rx="8"/></g>`,
  // Flakes are drawn after the hills and over the full height, so they fall in front of the ground
  // as well.
  snow: ([, middle, , glow], random) =>
    `${ridge(middle, random, 420, 0.4)}<path d="M0 640Q180 580 330 630T600 610V900H0Z" fill="#fff" opacity=".6"/>${sparks(glow, random, 70, 900)}${bokeh(['#ffffff'], random, 12)}`,
  // The blurred lights come first, so that they lie behind the bars of the window.
  window: ([top, , , glow], random) =>
    `${bokeh([glow, '#ffb98a', '#fff'], random, 18)}<g stroke="${top}" stroke-width="16" opacity=".5" fill="none"><path d="M60 -10V700M300 -10V700M540 -10V700M0 260H600M0 700H600"/></g><path d="M-20 -20L240 -20L60 700H-20Z" fill="#fff" opacity=".1"/>`,
}
