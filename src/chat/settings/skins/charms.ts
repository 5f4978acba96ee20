/** A picture for a corner of the user's bubble, as a CSS value. */
function charm(size: number, drawing: string): string {
  const box = `0 0 ${size} ${size}`
  // The namespace is required: without it a browser doesn't draw an SVG that is loaded as an
  // image.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${drawing}</svg>`
  // Encoding keeps the drawing whole. A bare "#" of a colour would cut the address off as a
  // fragment, and a double quote would end the CSS string.
  return `url("data:image/svg+xml;utf8,${encodeURIComponent(svg)}")`
}

const gradient = (kind: 'linear' | 'radial', ...colours: string[]) => {
  // Spreads the colours evenly: three of them sit at 0, 0.5 and 1. At least two are needed, since
  // a single one would divide 0 by 0.
  const stops = colours.map(
    (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
  )
  // A linear gradient runs from the top left to the bottom right corner, and a radial one keeps
  // its default centre. The id is fixed, so a drawing can hold one gradient and refers to it as
  // url(#g). Charms don't clash, as each is a document of its own.
  const way = kind === 'linear' ? ' x2="1" y2="1"' : ''
  return `<defs><${kind}Gradient id="g"${way}>${stops.join('')}</${kind}Gradient></defs>`
}

/**
 * In the mask white shows and the circle, black by default, hides, which leaves a crescent. The
 * same circle is then drawn faintly as the dark side, so both have to move together.
 */
export const moon = charm(
  22,
  `${gradient('radial', '#fff8dc', '#e8d892')}
  <mask id="m"><path fill="#fff" d="M0 0h22v22H0z"/><circle cx="13.5" cy="8.5" r="6.5"/></mask>
  <circle cx="13.5" cy="8.5" r="6.5" fill="#3a3a6e" opacity=".55"/>
  <circle cx="10" cy="11" r="8" fill="url(#g)" mask="url(#m)"/>
  <path fill="#fff8dc" d="m17 13 .6 1.4 1.4.6-1.4.6L17 17l-.6-1.4L15 15l1.4-.6zM14 5l.4 1 1 .4-1 .4-.4 1-.4-1-1-.4 1-.4z"/>`,
)

export const lime = charm(
  20,
  `<circle cx="10" cy="10" r="8.2" fill="#c7e86a" stroke="#6ba842" stroke-width="1.8"/>
  <path stroke="#8dc45a" stroke-width="1.1" d="M10 3.2v13.6M3.2 10h13.6M5.2 5.2l9.6 9.6M14.8 5.2l-9.6 9.6"/>
  <circle cx="10" cy="10" r="1.3" fill="#6ba842"/>`,
)

export const sunset = charm(
  22,
  `${gradient('linear', '#ffb08a', '#ff6b9e', '#9a5bd4')}
  <circle cx="11" cy="12" r="7.5" fill="url(#g)"/>
  <path fill="none" stroke="#fff" stroke-linecap="round" stroke-opacity=".5" d="M2 9a11 11 0 0 1 18 0"/>`,
)

export const bubbles = charm(
  22,
  `<circle cx="8" cy="15" r="5" fill="#7dd3fc"/><circle cx="15" cy="9" r="3.6" fill="#bae6fd"/>
  <circle cx="10" cy="4" r="2.2" fill="#e0f2fe"/><circle cx="6.4" cy="13.2" r="1.3" fill="#fff"/>`,
)

/**
 * Later shapes cover earlier ones. The stick comes first and starts at 14, under the middle ball
 * that reaches down to 16.6.
 */
export const candy = charm(
  24,
  `<path stroke="#a78bfa" stroke-linecap="round" stroke-width="2" d="M12 14v8.5"/>
  <circle cx="8" cy="10" r="5" fill="#f9a8d4"/><circle cx="16" cy="10" r="5" fill="#c4b5fd"/>
  <circle cx="12" cy="6.5" r="5" fill="#fbcfe8"/><circle cx="12" cy="12" r="4.6" fill="#ddd6fe"/>`,
)

export const jade = charm(
  26,
  `<path fill="none" stroke="#6ee7b7" stroke-linecap="round" stroke-width="3" d="M3 17c4-8 8 3 12-3s5-6 8-5"/>
  <circle cx="18" cy="18" r="4" fill="#10b981"/><circle cx="16.8" cy="16.7" r="1.1" fill="#fff"/>`,
)

/**
 * The larger star lies half transparent behind the smaller one and looks like a glow.
 */
export const star = charm(
  24,
  `<path fill="#ec4899" opacity=".45" d="m12 .8 3.5 7.3 8 1-5.9 5.5 1.5 8L12 18.8l-7.1 3.8 1.5-8L.5 9.1l8-1z"/>
  <path fill="#f0abfc" stroke="#fff" stroke-linejoin="round" d="m12 4 2.5 5.2 5.7.7-4.2 3.9 1.1 5.7-5.1-2.8-5.1 2.8L8 13.8 3.8 9.9l5.7-.7z"/>`,
)

/**
 * The fold of the flap ends at 12, 13.5, which is also the centre of the seal that covers its tip.
 */
export const letter = charm(
  24,
  `<rect x="2" y="5" width="20" height="14.5" rx="1.5" fill="#e8c896" stroke="#8b5a2b"/>
  <path fill="none" stroke="#8b5a2b" d="m2.5 6 9.5 7.5L21.5 6"/>
  <circle cx="12" cy="13.5" r="3.6" fill="#c0392b"/>
  <path stroke="#fff" stroke-linecap="round" d="M12 11.8v3.4M10.3 13.5h3.4"/>`,
)

/**
 * The outline stands in both paths, once filled and once as a line with the facets, so a new shape
 * has to change both.
 */
export const diamond = charm(
  24,
  `${gradient('linear', '#bae6fd', '#a5b4fc', '#d8b4fe')}
  <path fill="url(#g)" d="M6.5 4h11L22 9.5 12 21.5 2 9.5z"/>
  <path fill="none" stroke="#fff" stroke-linejoin="round" stroke-opacity=".85" stroke-width=".9" d="M6.5 4h11L22 9.5 12 21.5 2 9.5zM2 9.5h20M6.5 4 9 9.5l3 12 3-12L17.5 4M9 9.5 12 4l3 5.5"/>`,
)

/**
 * The gradient spreads from the middle of the flame to its edge, and the pale inner flame is
 * painted over it.
 */
export const flame = charm(
  22,
  `${gradient('radial', '#fde68a', '#f97316', '#be123c')}
  <path fill="url(#g)" d="M11 1c1 4 7 6 7 12a7 7 0 0 1-14 0c0-3 2-4 2.5-6.5 1.5 1 2 2 2.2 3C10.5 7.5 11.5 4.5 11 1z"/>
  <path fill="#fef3c7" d="M11 11c.5 2 3 2.5 3 5a3 3 0 0 1-6 0c0-2 2-2.5 3-5z"/>`,
)
