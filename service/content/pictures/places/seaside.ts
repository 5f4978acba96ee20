/*
 * Draws the places by the sea as SVG fragments, 1600 by 900, from the sky forward to the ground at
 * the viewer's feet. Each passes the same x to `sky` and `sea`, so the glitter lies under the sun
 * or moon. `fireworks` is `shore` with bursts added on top, and so follows every change made
 * there. Colours that shine by themselves are left out of `on`.
 */
import { at, lamp, repeat, sea, sky, type DrawPlace } from './light'

/** A station of one bench and one clock, with the sea behind its rails. */
export const platform: DrawPlace = (light, random) => {
  const { on } = light
  // Order matters in the track: sleepers from y = 572 to 622 first, then the rails at 580 and 612
  // across them. The roof's lower edge climbs from y = 96 on the left to 52 on the right, and its
  // slats shorten from 92 to 54 to keep to it. The clock's rod ends at y = 132, inside the case
  // whose top is at 126, so no gap shows. The joints of the paving spread from 130 apart to 230
  // towards the viewer.
  return `${sky(light, random, [420, 250])}
${sea(light, random, 430, 420)}
<path d="M1000 434Q1130 340 1290 372T1600 330V440H1000Z" fill="${on('#5d8f78')}"/>
<path d="M0 560H1600V640H0Z" fill="${on('#8a8175')}"/>
<path d="${repeat(34, (index) => `M${index * 50} 572h26l-6 50h-30z`)}" fill="${on('#5c4a3c')}"/>
<path d="M0 580H1600M0 612H1600" stroke="${on('#c9ced6')}" stroke-width="7"/>
<path d="M0 640H1600V900H0Z" fill="${on('#c8bda8')}"/><path d="M0 640H1600V656H0Z" fill="${on('#e9e0cc')}"/>
<path d="M0 690H1600V712H0Z" fill="${on('#f0c23e')}"/>
<path d="${repeat(17, (index) => `M${800 + (index - 8) * 130} 712L${800 + (index - 8) * 230} 900`)}M0 770H1600M0 840H1600" stroke="${on('#9d917c')}" stroke-width="4" opacity=".7"/>
<g fill="${on('#5a4436')}"><path d="M196 70H232V760H196ZM1368 70H1404V760H1368Z"/><path d="M214 150L330 74H372L232 186ZM1386 150L1270 74H1228L1368 186Z"/></g>
<path d="M0 0H1600V52L0 96Z" fill="${on('#6d4f3d')}"/><path d="M0 96L1600 52V74L0 120Z" fill="${on('#3f2e27')}"/>
<path d="${repeat(20, (index) => `M${index * 84 + 20} 0l-22 ${92 - index * 2}`)}" stroke="${on('#4d382d')}" stroke-width="6" opacity=".6"/>
<path d="M1096 74V132" stroke="${on('#3f2e27')}" stroke-width="8"/>
<circle cx="1096" cy="172" r="46" fill="${on('#3f2e27')}"/><circle cx="1096" cy="172" r="37" fill="${on('#fffaf0')}"/>
<path d="M1096 172V146M1096 172L1118 180" stroke="${on('#2c2430')}" stroke-width="6" stroke-linecap="round"/>
<g><path d="M560 470H820V560H560Z" fill="${on('#fbfaf4')}"/><path d="M560 536H820V550H560Z" fill="${on('#2f7f6a')}"/><path d="M596 560V690M784 560V690" stroke="${on('#7d8790')}" stroke-width="10"/><text x="690" y="518" text-anchor="middle" font-family="sans-serif" font-weight="700" font-size="34" letter-spacing="5" fill="${on('#2c2430')}">KAZEHAMA</text></g>
<g fill="${on('#9a6a42')}"><path d="M990 612H1330V634H990ZM990 646H1330V664H990Z"/><path d="M976 688H1346V712H976Z"/><path d="M1010 712V782M1312 712V782M1010 600V690M1312 600V690" stroke="${on('#4a4f58')}" stroke-width="12"/></g>
<path d="M1344 778L1362 606" stroke="${on('#7a3048')}" stroke-width="7"/><path d="M1350 770L1340 650Q1362 600 1374 654Z" fill="${on('#e0607a')}"/>
${lamp(light, 300, 150, 190)}${lamp(light, 1300, 130, 190)}`
}

/** A road along the beach. */
export const shore: DrawPlace = (light, random) => {
  const { on } = light
  // The surf is a white shape with the sand laid over it 16 to 20 units lower, which leaves only a
  // thin white rim. The road covers the lowest marks in the sand. The railing falls to the right
  // of nothing but its own slope: its rails rise 42 over the full width, about 3.7 for each 140,
  // and the posts step up by 3.6 to stay with them.
  return `${sky(light, random, [1120, 230])}
<path d="M0 400Q180 300 360 344T760 410H0Z" fill="${on('#5d8f78')}"/>
${sea(light, random, 408, 1120)}
<path d="M0 610Q420 560 820 604T1600 574V900H0Z" fill="${on('#ffffff')}" opacity=".7"/>
<path d="M0 626Q420 580 820 622T1600 594V900H0Z" fill="${on('#f1dcb0')}"/>
<path d="${repeat(40, () => `M${at(random, 0, 1600)} ${at(random, 650, 740)}h${at(random, 12, 40)}`)}" stroke="${on('#cdb383')}" stroke-width="5" stroke-linecap="round"/>
<path d="M0 740L1600 700V900H0Z" fill="${on('#9aa0a6')}"/><path d="M0 826L1600 776" stroke="${on('#f5f2e8')}" stroke-width="10" stroke-dasharray="90 60"/>
<path d="M0 690L1600 648M0 716L1600 672" stroke="${on('#f5f2e8')}" stroke-width="10"/>
<path d="${repeat(12, (index) => `M${index * 140 + 40} ${680 - index * 3.6}v78`)}" stroke="${on('#e3ded0')}" stroke-width="14"/>
<path d="M1396 700Q1380 420 1418 180" stroke="${on('#6b4a34')}" stroke-width="30" fill="none"/>
<path d="M1418 190Q1250 130 1160 220Q1290 180 1410 214ZM1418 190Q1300 50 1180 74Q1310 100 1412 206ZM1418 190Q1440 40 1560 30Q1460 90 1424 204ZM1418 190Q1540 110 1600 170Q1500 160 1424 212Z" fill="${on('#3f7d54')}"/>
<path d="M214 720V380" stroke="${on('#5a6470')}" stroke-width="14"/><path d="M214 384Q260 350 300 384" fill="none" stroke="${on('#5a6470')}" stroke-width="10"/>${lamp(light, 300, 396, 210)}`
}

/**
 * One burst for each colour, matched by index to a centre and a size in `fireworks`; a fourth
 * colour without a fourth entry there would throw. Of the 26 rays, even ones reach the full size
 * and odd ones 0.8 of it, all starting at 0.3. The first burst, at (500, 230) with size 170, sends
 * its first ray from x = 551 to 670. No random numbers are used, so the bursts stay where they
 * are.
 */
const colours = ['#ffd27a', '#ff8fb0', '#8fe4ff']

/** The beach on the night of a festival. */
export const fireworks: DrawPlace = (light, random) =>
  `${shore(light, random)}${colours
    .map((colour, index) => {
      const [x, y, size] = [
        [500, 230, 170],
        [860, 150, 220],
        [1180, 290, 140],
      ][index]!
      const rays = repeat(26, (ray) => {
        const turn = (ray / 26) * 2 * Math.PI
        const end = (share: number) =>
          `${(x! + Math.cos(turn) * size! * share).toFixed(0)} ${(y! + Math.sin(turn) * size! * share).toFixed(0)}`
        return `M${end(0.3)}L${end(ray % 2 ? 0.8 : 1)}`
      })
      return `<circle cx="${x}" cy="${y}" r="${size! * 1.3}" fill="url(#lamp)" opacity=".6"/><path d="${rays}" stroke="${colour}" stroke-width="7" stroke-linecap="round" stroke-dasharray="30 12"/>`
    })
    .join('')}`

/** A coast with more lighthouses than its map. */
export const cliff: DrawPlace = (light, random) => {
  const { on, glow, isDark } = light
  // Widens to the left, from a point to a height of 120 at a distance of 420. By day it is an
  // empty string, so the tower can include it without asking.
  const beam = (x: number, y: number) =>
    isDark
      ? `<path d="M${x} ${y}L${x - 420} ${y - 70}V${y + 50}Z" fill="${glow}" opacity=".16"/>`
      : ''
  // Drawn around the middle of its foot, with the lamp at -214 and the tip at -262. The beam sits
  // inside the scaled group and grows with the tower: 420 becomes 126 at size 0.3 and 630 at 1.5.
  // It comes first so that the tower stands in front of it.
  const tower = (x: number, y: number, size: number) =>
    `<g transform="translate(${x} ${y}) scale(${size})">${beam(0, -214)}<path d="M-30 0L-19 -190H19L30 0Z" fill="${on('#fbf6ea')}"/><path d="M-26 -60L-23 -110H23L26 -60Z" fill="${on('#c8404a')}"/><path d="M-26 -190H26V-200H-26ZM-16 -232H16V-200H-16Z" fill="${on('#39414f')}"/><path d="M-20 -232L0 -262L20 -232Z" fill="${on('#c8404a')}"/><rect x="-11" y="-226" width="22" height="24" fill="${isDark ? '#ffe9a8' : '#dff1f6'}"/>${isDark ? '<circle cy="-214" r="90" fill="url(#lamp)"/>' : ''}</g>`
  // Five small towers stand along the far coast, 150 apart, growing from 0.3 to 0.38 and
  // alternating between y = 456 and 446. The big one stands at y = 545, which puts its tip at 545
  // - 262 × 1.5 = 152. It has to follow the cliff and its grass, or they would cover its foot, and
  // its door is placed on the sheet itself, so moving the tower means moving the door as well.
  return `${sky(light, random, [980, 200])}
${sea(light, random, 470, 980)}
<path d="M0 474Q180 410 420 452T900 474Z" fill="${on('#5c7484')}"/>${repeat(5, (index) => tower(90 + index * 150, 456 - (index % 2) * 10, 0.3 + index * 0.02))}
<path d="M860 900Q900 700 1010 620L1100 600L1180 540L1600 500V900Z" fill="${on('#66594f')}"/>
<path d="M1010 620L1100 600L1180 540L1600 500V560L1200 600L1120 660L1030 680Z" fill="${on('#6fa05c')}"/>
<path d="M900 900L980 700L1060 700L1040 900ZM1180 900L1230 640L1300 640L1290 900Z" fill="${on('#4d423b')}" opacity=".6"/>
${tower(1350, 545, 1.5)}<rect x="1328" y="478" width="44" height="66" rx="20" fill="${on('#b0303c')}"/>
<path d="M0 900V800Q260 730 560 800T900 900Z" fill="${on('#5d8f58')}"/>
<path d="${repeat(60, () => `M${at(random, 0, 800)} ${at(random, 800, 890)}q4 -20 12 -28`)}" stroke="${on('#86b46a')}" stroke-width="5" fill="none" stroke-linecap="round"/>`
}
