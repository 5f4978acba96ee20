import type { PageRoute } from './types'

export interface PageAddress {
  path: string
  query: Record<string, string>
}

/** Splits "/pages/…?key=value#part". Each value is decoded here and nowhere else. */
export function parseAddress(url: string): PageAddress {
  const [beforeHash = ''] = url.split('#')
  const cut = beforeHash.indexOf('?')
  const path = cut < 0 ? beforeHash : beforeHash.slice(0, cut)
  const query: Record<string, string> = {}
  for (const pair of cut < 0 ? [] : beforeHash.slice(cut + 1).split('&')) {
    const [key = '', ...value] = pair.split('=')
    if (key) query[decode(key)] = decode(value.join('='))
  }
  return { path: path.replace(/^\/+|\/+$/g, ''), query }
}

/**
 * Forms and `URLSearchParams` write a blank as "+", and a plus as "%2B" like everybody else. A lone
 * "%" is no fault of the page that is opened: such a value stays as it is.
 */
function decode(text: string): string {
  const spaced = text.replaceAll('+', ' ')
  try {
    return decodeURIComponent(spaced)
  } catch {
    return spaced
  }
}

const placeNames = new Set(
  [
    'slug taskIds entry source tab view worldbook lang fileName',
    'tag label totalRole totalTalks messages inviteCode imageUrl targetType',
  ].flatMap((line) => line.split(' ')),
)
/** Whether a place is found by what has that name. */
const findsPlace = (name: string) => placeNames.has(name) || /I[dD]$|^utm_/.test(name)

/**
 * A link that anybody may have written, without what has a page of the app do or say something, such
 * as that a new game begins. It leads to its place.
 */
export function linkToPlace(link: string): string {
  const [place = ''] = link.split(/[?#]/)
  if (!/[\\/]pages[\\/]/.test(place)) return link
  const kept = Object.entries(parseAddress(link).query).filter(([name]) => findsPlace(name))
  return kept.length ? `${place}?${new URLSearchParams(kept)}` : place
}

export function findRoute(routes: readonly PageRoute[], url: string): PageRoute | undefined {
  const { path } = parseAddress(url)
  return routes.find((route) => route.path === path)
}
