/*
 * Draws three rooms as SVG fragments for the same wide sheet as the outdoor places. Walls and
 * furniture take their tones from `indoors(light)`, while what lies outside keeps the original
 * light. `lampRoom` paints a real sky and sea and puts the room in front; the other two fill their
 * windows with the `sky` gradient, which stretches over each window by itself and so brings no
 * stars or clouds.
 */
import { at, indoors, lamp, repeat, sea, sky, type DrawPlace } from './light'

/** The room at the top of a lighthouse. */
export const lampRoom: DrawPlace = (light, random) => {
  // `indoors` swaps only the tone. `isDark` keeps its value, so it still decides whether the lamp
  // burns.
  const { on, isDark } = indoors(light)
  // The sun or moon and the glitter on the sea share x = 330 and have to move together. The floor
  // begins at y = 636 and hides the sea below that. Its boards stand 120 apart at the far edge and
  // 250 at the near one, with the middle one upright at x = 800, which gives the depth. The lamp's
  // halo comes before the lens, so the glass stays clear in front of it.
  return `${sky(light, random, [330, 220])}${sea(light, random, 520, 330)}
<path d="${repeat(7, (index) => `M${index * 266 - 10} 90h22V640h-22z`)}M0 360H1600V376H0Z" fill="${on('#4a5560')}"/>
<path d="M0 0H1600V96Q800 150 0 96Z" fill="${on('#57433a')}"/><path d="${repeat(15, (index) => `M800 -400L${index * 160 - 320} 120`)}" stroke="${on('#3d2e29')}" stroke-width="8"/>
<path d="M0 636H1600V900H0Z" fill="${on('#8f6a48')}"/><path d="M0 636H1600V660H0Z" fill="${on('#b98d5f')}"/>
<path d="${repeat(15, (index) => `M${800 + (index - 7) * 120} 660L${800 + (index - 7) * 250} 900`)}" stroke="${on('#6e4f35')}" stroke-width="6"/>
${isDark ? '<circle cx="800" cy="390" r="470" fill="url(#lamp)"/>' : ''}
<path d="M690 700H910L940 800H660Z" fill="${on('#4d5661')}"/><path d="M752 560H848V700H752Z" fill="${on('#b08a3c')}"/>
<path d="M800 190Q940 210 930 390T800 580Q670 570 670 390T800 190Z" fill="${isDark ? '#ffe9a8' : '#d8f0f2'}" opacity=".9"/>
<path d="${repeat(9, (index) => `M${680 + Math.abs(index - 4) * 12} ${230 + index * 40}Q800 ${214 + index * 40} ${920 - Math.abs(index - 4) * 12} ${230 + index * 40}`)}M800 190V580M740 200Q700 390 740 572M860 200Q900 390 860 572" fill="none" stroke="${on('#b08a3c')}" stroke-width="7"/>
<path d="M1240 640V520H1460V640ZM1220 500H1480V524H1220Z" fill="${on('#6d4a33')}"/><path d="M1260 500L1290 440H1400L1380 500Z" fill="${on('#efe4c8')}"/>`
}

/** A hall with a floor to dance on. */
export const ballroom: DrawPlace = (light, random) => {
  const { on, isDark } = indoors(light)
  // Capital and base come last because they are wider than the shaft, 52 and 50 to each side
  // against 34, and cover its ends.
  const column = (x: number) =>
    `<path d="M${x - 34} 130H${x + 34}V640H${x - 34}Z" fill="${on('#eadfd2')}"/><path d="M${x - 18} 130V640M${x} 130V640M${x + 18} 130V640" stroke="${on('#c3b09c')}" stroke-width="5"/><path d="M${x - 52} 104H${x + 52}V136H${x - 52}ZM${x - 50} 626H${x + 50}V660H${x - 50}Z" fill="${on('#d8b25a')}"/>`
  // Passed straight to `map`, which also hands over an index and the array; only `x` is taken. The
  // curtains come after the frame so that they hang in front of it.
  const window = (x: number) =>
    `<path d="M${x - 90} 600V270Q${x - 90} 170 ${x} 160Q${x + 90} 170 ${x + 90} 270V600Z" fill="url(#sky)" stroke="${on('#d8b25a')}" stroke-width="12"/><path d="M${x} 160V600M${x - 90} 330H${x + 90}M${x - 90} 460H${x + 90}" stroke="${on('#d8b25a')}" stroke-width="7"/><path d="M${x - 140} 140Q${x - 70} 330 ${x - 136} 610H${x - 166}V140ZM${x + 140} 140Q${x + 70} 330 ${x + 136} 610H${x + 166}V140Z" fill="${on('#8f2348')}"/>`
  // Nine lights, highest at the ends with y = 160 and lowest in the middle with 196, following the
  // sag of the chandelier. `lamp` reads only `glow` and `isDark`, which `indoors` leaves alone, so
  // the outdoor light does here.
  const candles = repeat(9, (index) =>
    lamp(light, 620 + index * 45, 196 - Math.abs(index - 4) * 9, 60),
  )
  // The floor's rows grow towards the viewer: their edges lie at y = 656, 685, 744, 833 and 952,
  // the last one below the picture. One row's bottom uses the formula of the next row's top, so
  // they join without gaps. Tiles are 70 wide at the back and gain half a unit for each unit of y,
  // and odd rows start one tile later, which makes the chequers. Only the lengths of the crystals
  // are random.
  return `<rect width="1600" height="900" fill="${on('#7a3d58')}"/>
<path d="${repeat(40, (index) => `M${index * 42} 0v640`)}" stroke="${on('#8f4c69')}" stroke-width="8" opacity=".7"/>
${[300, 800, 1300].map(window).join('')}
<path d="M0 0H1600V106H0Z" fill="${on('#eadfd2')}"/><path d="M0 84H1600V106H0Z" fill="${on('#d8b25a')}"/>
${[60, 550, 1050, 1540].map(column).join('')}
<path d="M0 656H1600V900H0Z" fill="${on('#f0e6da')}"/>
<path d="${repeat(4, (row) =>
    repeat(12, (nth) => {
      const [top, bottom] = [
        656 + row * row * 15 + row * 14,
        656 + (row + 1) * (row + 1) * 15 + (row + 1) * 14,
      ]
      const x = (index: number, y: number) => 800 + (index - 12) * (70 + (y - 656) * 0.5)
      const first = nth * 2 + (row % 2)
      return `M${x(first, top)} ${top}H${x(first + 1, top)}L${x(first + 1, bottom)} ${bottom}H${x(first, bottom)}Z`
    }),
  )}" fill="${on('#6b2a48')}"/>
<path d="M800 0V150" stroke="${on('#d8b25a')}" stroke-width="8"/><path d="M600 200Q800 300 1000 200Q800 250 600 200Z" fill="${on('#d8b25a')}"/>
<path d="${repeat(15, (index) => `M${630 + index * 24} ${216 + Math.sin((index / 14) * Math.PI) * 30}v${at(random, 20, 44)}`)}" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".75"/>
${isDark ? '<circle cx="800" cy="210" r="420" fill="url(#lamp)" opacity=".8"/>' : ''}${candles}`
}

/** Where things are made that tick. */
export const workshop: DrawPlace = (light, random) => {
  const { on, isDark } = indoors(light)
  // The teeth are the dashes of an outer ring. Its circumference is 2π × 1.24r, about 7.79r, and a
  // dash with its gap takes 0.649r, so twelve fit at any size. Changing the radius or the dash
  // alone would leave a broken tooth where the ring closes.
  const gear = (x: number, y: number, r: number, colour: string) =>
    `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${on(colour)}" stroke-width="${r * 0.34}"/><circle cx="${x}" cy="${y}" r="${r * 1.24}" fill="none" stroke="${on(colour)}" stroke-width="${r * 0.2}" stroke-dasharray="${r * 0.3} ${r * 0.349}"/><path d="M${x - r} ${y}H${x + r}M${x} ${y - r}V${y + r}" stroke="${on(colour)}" stroke-width="${r * 0.14}"/>`
  // Upright joints in the brickwork shift by 85, half a brick, in every second row. Of the
  // fourteen things on the shelves, the first seven stand on the left at y = 450 and the rest on
  // the right at 470. They are at most 40 wide and at least 52 apart, so they never overlap.
  return `<rect width="1600" height="900" fill="${on('#a9825c')}"/>
<path d="${repeat(14, (index) => `M0 ${index * 50}H1600`)}${repeat(60, (index) => `M${(index % 10) * 170 + (Math.floor(index / 10) % 2) * 85} ${Math.floor(index / 10) * 100}v50`)}" stroke="${on('#8d6846')}" stroke-width="5"/>
<path d="M560 110H1040V560H560Z" fill="url(#sky)" stroke="${on('#5b4030')}" stroke-width="22"/><path d="M800 110V560M560 330H1040" stroke="${on('#5b4030')}" stroke-width="14"/>
<path d="M540 560H1060V590H540Z" fill="${on('#6d4c38')}"/>
${gear(250, 230, 92, '#c9953f')}${gear(420, 340, 58, '#8f6a3a')}${gear(1260, 200, 72, '#b7793a')}${gear(1390, 300, 96, '#c9953f')}${gear(1230, 380, 44, '#7d8790')}
<path d="M60 450H480V470H60ZM1140 470H1540V490H1140Z" fill="${on('#5b4030')}"/>
<path d="${repeat(14, (index) => `M${index < 7 ? 80 + index * 56 : 1160 + (index - 7) * 52} ${index < 7 ? 450 : 470}v-${at(random, 34, 74)}h${at(random, 22, 40)}V${index < 7 ? 450 : 470}z`)}" fill="${on('#5f7f7a')}"/>
<path d="M0 660H1600V900H0Z" fill="${on('#6d4c38')}"/><path d="M0 640H1600V686H0Z" fill="${on('#94694a')}"/>
<path d="${repeat(9, (index) => `M${index * 190 + 40} 640l${at(random, 10, 50)} -${at(random, 16, 40)}h${at(random, 20, 60)}l10 ${30}z`)}" fill="${on('#d0a458')}"/>
<path d="M1080 0V180" stroke="${on('#3f2e27')}" stroke-width="6"/><path d="M1020 220Q1080 150 1140 220Z" fill="${on('#2f6a5c')}"/>${lamp(light, 1080, 226, isDark ? 420 : 0)}`
}
