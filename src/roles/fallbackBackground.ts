/**
 * Builds layered CSS gradients once, when the module loads, and picks one for a role by hashing
 * its id. The pick depends on the number and order of the entries in a palette, so adding,
 * removing or moving an entry gives existing roles other colours.
 */
const night = 'rgba(15,18,23,0.92)'
const deepNight = 'rgba(15,18,23,0.95)'

const glow = (size: string, at: string, ...colours: string[]) =>
  `radial-gradient(${size} at ${at}, ${colours.join(', ')})`

/** The main light of a background: two colours that end in the night. */
const light = (at: string, from: string, to: string, end = night) =>
  glow('130% 110%', at, `rgba(${from}) 0%`, `rgba(${to}) 45%`, `${end} 100%`)

const spot = (size: string, at: string, colour: string, end = '55%') =>
  glow(`${size} ${size}`, at, `rgba(${colour}) 0%`, `transparent ${end}`)

/**
 * In CSS the first layer lies on top, so the main light covers the spots, which show through where
 * it is translucent.
 */
const ordinary = [
  [
    light('30% 25%', '167,139,250,0.55', '124,58,237,0.35'),
    spot('100%', '70% 70%', '245,197,66,0.32', '60%'),
    spot('80%', '20% 80%', '236,72,153,0.28'),
  ],
  [
    light('25% 25%', '245,197,66,0.55', '249,115,22,0.35'),
    spot('90%', '75% 75%', '239,68,68,0.30'),
    spot('80%', '80% 20%', '245,158,11,0.28'),
  ],
  [
    light('30% 25%', '34,211,238,0.50', '59,130,246,0.35'),
    spot('95%', '75% 65%', '124,58,237,0.35'),
    spot('70%', '20% 80%', '245,197,66,0.20'),
  ],
  [
    light('30% 30%', '124,58,237,0.55', '167,139,250,0.35'),
    spot('100%', '75% 75%', '236,72,153,0.35'),
    spot('80%', '25% 85%', '245,158,11,0.22'),
  ],
  [
    light('30% 25%', '99,102,241,0.50', '76,29,149,0.35', deepNight),
    spot('90%', '75% 70%', '220,38,38,0.28'),
    spot('70%', '80% 20%', '245,197,66,0.22'),
  ],
  [
    light('30% 30%', '16,185,129,0.50', '5,150,105,0.35'),
    spot('100%', '75% 70%', '245,197,66,0.30'),
    spot('70%', '20% 80%', '34,211,238,0.22'),
  ],
].map((layers) => layers.join(', '))

const adultOnly = [
  [
    light('30% 25%', '236,72,153,0.55', '167,139,250,0.35'),
    spot('100%', '70% 70%', '255,77,141,0.32', '60%'),
    spot('80%', '20% 80%', '124,58,237,0.28'),
  ],
  [
    light('25% 25%', '244,114,182,0.55', '190,24,93,0.35'),
    spot('90%', '75% 75%', '245,197,66,0.28'),
    spot('80%', '80% 20%', '236,72,153,0.32'),
  ],
  [
    light('30% 25%', '190,24,93,0.55', '124,58,237,0.35', deepNight),
    spot('95%', '75% 65%', '220,38,38,0.28'),
    spot('70%', '20% 80%', '236,72,153,0.22'),
  ],
  [
    light('30% 30%', '167,139,250,0.55', '236,72,153,0.35'),
    spot('100%', '75% 75%', '124,58,237,0.32'),
    spot('80%', '25% 85%', '255,77,141,0.25'),
  ],
].map((layers) => layers.join(', '))

/** The colours behind a role's picture until it is there, or in its place. A role keeps its own. */
export function roleToFallbackBg(id: string | number | null | undefined, adult = false): string {
  // The palettes differ in length, so one id can take different places in them: 'abc' hashes to
  // 96354, which is place 0 of the 6 ordinary ones and place 2 of the 4 adult ones.
  const backgrounds = adult ? adultOnly : ordinary
  // A missing, empty, zero or NaN id counts as '0', whose hash 48 gives place 0 in both palettes.
  // The numeric and the string form of an id give the same colours.
  return backgrounds[hash(String(id || 0)) % backgrounds.length]!
}

function hash(text: string): number {
  let sum = 0
  // `Math.imul` keeps the product within 32 bits, and `>>> 0` makes the sum unsigned, since a
  // negative one would give a negative index.
  for (let index = 0; index < text.length; index++)
    sum = (Math.imul(31, sum) + text.charCodeAt(index)) >>> 0
  return sum
}
