/*
 * Checks which of three ways a reply is drawn: as HTML, as a card or plainly.
 */
import { expect, test } from 'vitest'
import { hasHtmlCardContent, shouldRouteToV3 } from './routing'

// "hc-1a" is no HTML card element, as a letter must follow the hyphen; the d tag in front makes
// that reply a card.
test.each([
  ['  <scene>A</scene>', 'card'],
  ['<div>a</div><d>b</d>', 'html'],
  ['<d>Hi</d> <HC-Stat value=1>', 'html'],
  ['<d>Hi</d> <hc-1a>', 'card'],
  ['<text-box>', 'card'],
  ['<dialog>', 'plain'],
  ['<divider2>', 'plain'],
  ['<h2>Title</h2>', 'html'],
  ['Just words', 'plain'],
  ['', 'plain'],
])('%s is drawn as %s', (reply, form) => {
  expect(hasHtmlCardContent(reply)).toBe(form === 'html')
  expect(shouldRouteToV3(reply)).toBe(form === 'card')
  // Either option turns a plain reply into a card, but never HTML or an empty reply.
  const mayBeCard = form !== 'html' && reply !== ''
  expect(shouldRouteToV3(reply, { isV3: true })).toBe(mayBeCard)
  expect(shouldRouteToV3(reply, { hasActiveV3Theme: true })).toBe(mayBeCard)
})
