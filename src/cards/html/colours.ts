import { normalizeBackground } from '../style/colour'

/** The colour attribute of this name, or its partner: replies mix the two up. */
export function readHcColorAttr(element: Element, name: string): string {
  const partner = name === 'txt-color' ? 'color' : 'txt-color'
  return element.getAttribute(name) || element.getAttribute(partner) || ''
}

/** The colour that an element writes in: its own or the theme's, which may come later. */
export const getHcColor = (element: Element) =>
  readHcColorAttr(element, 'color') || 'var(--hc-txt-c, #fff)'

const functions = /\((?:[^()]|\([^()]*\))*\)/g

/** Paints with a colour, or with a gradient of several. Anything that could load is no paint. */
export function paint(part: HTMLElement, colours: string) {
  const isList = colours.replace(functions, '').includes(',')
  part.style.background = normalizeBackground(
    isList ? `linear-gradient(135deg, ${colours})` : colours,
  )
}
