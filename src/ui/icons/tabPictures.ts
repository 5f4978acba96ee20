/*
 * Builds a pair of pictures for each tab from shared pieces of SVG: an outlined one for the normal
 * state and a filled one for the selected state. Outlines simply join shape and details into one
 * drawing. Filled pictures keep them apart, because the details are stroked in the page's colour
 * over the shape and so look like holes.
 */
import { icon } from './icon'

const line = (drawing: string) => icon(drawing, { size: 44, strokeWidth: 1.8 })
/** Filled with the colour; details are cut out. */
const full = (shape: string, details: string) =>
  icon(
    `<g fill="currentColor">${shape}</g><g style="stroke:var(--page);stroke-width:2">${details}</g>`,
    { size: 44, strokeWidth: 1.8 },
  )

const bubble =
  '<path d="M12 4c-5 0-9 3.4-9 7.7 0 2.4 1.3 4.5 3.3 5.9L5.8 21l4-2.1c.7.1 1.4.200 2.2.200 5 0 9-3.4 9-7.7S17 4 12 4z"/>'
/**
 * Strokes of almost no length: the round caps that icon() sets turn them into dots.
 */
const dots = '<path d="M8.3 11.6h.01M12 11.6h.01M15.7 11.6h.01"/>'
const compass = '<circle cx="12" cy="12" r="9"/>'
const needle = '<path d="m15.8 8.2-2.1 5.5-5.5 2.1 2.1-5.5z"/>'
const sheet = '<rect x="3.5" y="3.5" width="17" height="17" rx="5.5"/>'
const plus = '<path d="M12 8.2v7.6M8.2 12h7.6"/>'
const heart =
  '<path d="M12 20.3S3.3 15.6 3.3 9.3A4.8 4.8 0 0 1 12 6.6a4.8 4.8 0 0 1 8.7 2.7c0 6.3-8.7 11-8.7 11z"/>'
/**
 * Used in the filled heart only; the outlined one goes without it.
 */
const gleam = '<path d="M6.9 9.7a2 2 0 0 1 1.5-2.1"/>'
const person = '<circle cx="12" cy="7.8" r="4.3"/><path d="M4 20.5a8 8 0 0 1 16 0z"/>'

export const tabPictures = {
  chat: { normal: line(bubble + dots), selected: full(bubble, dots) },
  square: { normal: line(compass + needle), selected: full(compass, needle) },
  create: { normal: line(sheet + plus), selected: full(sheet, plus) },
  community: { normal: line(heart), selected: full(heart, gleam) },
  mine: { normal: line(person), selected: full(person, '') },
}
