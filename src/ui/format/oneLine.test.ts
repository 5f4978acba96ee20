/*
 * Follows a text through all steps of a preview: tags, entities, stars, blanks and the cut after
 * 50.
 */
import { expect, test } from 'vitest'
import { oneLinePreview } from './oneLine'

test('a preview is one short line without markup', () => {
  expect(oneLinePreview('<p class="a">Hello\n\n  <b>you</b></p> ')).toBe('Hello you')
  expect(oneLinePreview('<speaker>Ann</speaker><d>Come in</d>')).toBe('Ann: Come in')
  // The ampersand is decoded last, so a doubly escaped one loses a single layer.
  expect(oneLinePreview('<p>&quot;Tea &amp;amp; you?&quot;</p>')).toBe('"Tea &amp; you?"')
  expect(oneLinePreview('*She nods.* **No**, 3 * 4 is *not*')).toBe('She nods. No, 3 * 4 is not')
  expect(oneLinePreview('a'.repeat(51))).toBe(`${'a'.repeat(50)}…`)
})
