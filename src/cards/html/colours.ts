import { normalizeBackground } from '../style/colour'

/** The colour attribute of this name, or its partner: replies mix the two up. */
export function readHcColorAttr(element: Element, name: string): string {
  const partner = name === 'txt-color' ? 'color' : 'txt-color'
  return element.getAttribute(name) || element.getAttribute(partner) || ''
}

/** The colour that an element writes in: its own, the theme's, or the fallback. */
export const getHcColor = (element: Element, fallback = '#fff') =>
  readHcColorAttr(element, 'color') ||
  getComputedStyle(element).getPropertyValue('--hc-txt-c').trim() ||
  fallback

const functions = /\((?:[^()]|\([^()]*\))*\)/g

/** Paints with a colour, or with a gradient of several. Anything that could load is no paint. */
export function paint(part: HTMLElement, colours: string) {
  const isList = colours.replace(functions, '').includes(',')
  part.style.background = normalizeBackground(
    isList ? `linear-gradient(135deg, ${colours})` : colours,
  )
}
