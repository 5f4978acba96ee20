/*
 * Draws two outdoor places as SVG fragments for a sheet of 1600 by 900. Each begins with the sky,
 * which fills the whole sheet, and then works from the far distance to the foreground, since later
 * shapes cover earlier ones. Surfaces get their tone from `on`, and scattered things take their
 * positions from the one `random` passed in, so adding a draw early on moves everything scattered
 * after it.
 */
import { at, lamp, repeat, sky, type DrawPlace } from './light'

/** Hedges, a fountain and nobody else. */
export const garden: DrawPlace = (light, random) => {
  const { on, glow } = light
  // A second, lighter circle, 0.7 as large and shifted up and to the left, makes the bush look
  // round.
  const bush = (x: number, y: number, r: number) =>
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${on('#3f7d54')}"/><circle cx="${x - r * 0.2}" cy="${y - r * 0.25}" r="${r * 0.7}" fill="${on('#5a9a66')}"/>`
  // Seven pairs of bushes are mirrored about x = 800, from 60 and 1540 inwards to 612 and 988. The
  // blossoms are strokes of no length, which show as dots only because of their round caps; odd
  // ones fall on the left, even ones on the right, so the path stays free. Lit windows skip `on`,
  // or the night would dull them.
  return `${sky(light, random, [1180, 180])}
<path d="M480 470V250L560 190L640 250V210L800 120L960 210V250L1040 190L1120 250V470Z" fill="${on('#8d7a9a')}"/><g fill="${light.isDark ? '#ffe3a0' : '#f4f0e6'}">${repeat(8, (index) => `<rect x="${530 + index * 70}" y="${300 + (index % 2) * 60}" width="20" height="40" rx="10"/>`)}</g>
<path d="M0 460H1600V900H0Z" fill="${on('#4f8a58')}"/>
<path d="M640 460H960L1380 900H220Z" fill="${on('#d9cbb0')}"/>
${repeat(7, (index) => bush(60 + index * 92, 480 + index * 4, 74) + bush(1540 - index * 92, 480 + index * 4, 74))}
${bush(60, 700, 170)}${bush(1550, 700, 180)}
<path d="${repeat(44, (index) => `M${index % 2 ? at(random, 0, 260) : at(random, 1360, 1600)} ${at(random, 560, 820)}h0`)}" stroke="${on('#ff9fb8')}" stroke-width="22" stroke-linecap="round"/>
<ellipse cx="800" cy="650" rx="230" ry="52" fill="${on('#b7b0bd')}"/><ellipse cx="800" cy="640" rx="200" ry="38" fill="${on('#7fc4d8')}"/>
<path d="M780 470H820L830 640H770Z" fill="${on('#cfc8d4')}"/><ellipse cx="800" cy="520" rx="90" ry="18" fill="${on('#cfc8d4')}"/><path d="M800 470Q700 440 690 630M800 470Q900 440 910 630M800 470Q760 400 740 510M800 470Q840 400 860 510" fill="none" stroke="${glow}" stroke-width="7" opacity=".7"/>
<path d="M420 720V470M1180 720V470" stroke="${on('#39414f')}" stroke-width="14"/>${lamp(light, 420, 462, 200)}${lamp(light, 1180, 462, 200)}`
}

/** Late autumn, and a bench. */
export const avenue: DrawPlace = (light, random) => {
  const { on } = light
  // Taken in turn by the eleven blobs of a crown, which gives four, four and three of them.
  const leaves = ['#e2803a', '#f0b040', '#c9553a']
  // Drawn around the foot of the trunk and then scaled. The foot sits at 620 + 90 × size, so a
  // size of 0.45 stands at y = 660.5 and one of 1.2 at 728, lower and therefore nearer.
  const tree = (x: number, size: number) =>
    `<g transform="translate(${x} ${620 + size * 90}) scale(${size})"><path d="M-16 0L-9 -260L-70 -360M9 -260L70 -340M-9 -240L0 -400L9 -260L16 0Z" fill="${on('#5b4030')}" stroke="${on('#5b4030')}" stroke-width="12"/>${repeat(11, (index) => `<circle cx="${at(random, -130, 130)}" cy="${at(random, -460, -270)}" r="${at(random, 44, 76)}" fill="${on(leaves[index % 3]!)}" opacity=".92"/>`)}</g>`
  // The sizes must rise: each pair stands 190 further out than the last and is painted over it, as
  // nearer trees should be.
  return `${sky(light, random, [800, 330])}
<path d="M480 520V350H560V310H620V370H690V330H770V390H850V340H910V380H1000V320H1060V360H1130V520Z" fill="${on('#7d8ba0')}" opacity=".8"/>
<path d="M0 510H1600V900H0Z" fill="${on('#9a8a4c')}"/><path d="M730 510H870L1420 900H180Z" fill="${on('#d6c2a0')}"/>
${[0.45, 0.62, 0.86, 1.2].map((size, index) => tree(650 - index * 190, size) + tree(950 + index * 190, size)).join('')}
<path d="${repeat(80, () => `M${at(random, 0, 1600)} ${at(random, 560, 890)}q12 -12 24 0q-12 12 -24 0z`)}" fill="${on('#e2803a')}"/>
<path d="${repeat(18, () => `M${at(random, 100, 1500)} ${at(random, 120, 520)}q10 -14 24 -4q-8 14 -24 4z`)}" fill="${on('#f0b040')}"/>
<path d="M1090 640H1350V658H1090ZM1090 672H1350V688H1090ZM1074 706H1366V726H1074Z" fill="${on('#7d5238')}"/><path d="M1106 630V780M1334 630V780" stroke="${on('#39414f')}" stroke-width="12"/>
<path d="M430 740V380" stroke="${on('#39414f')}" stroke-width="14"/>${lamp(light, 430, 372, 230)}`
}
