/*
 * Checks which portrait lookLike picks for a description, by its build and first garment.
 */
import { expect, test } from 'vitest'
import { looks } from '../../content/looks'
import { lookLike } from './face'

// In the first row, “man” in the picture outweighs “She” in the told text.
test.each([
  ['An old man with a beard in a coat by the sea', 'She waits.', { build: 'strong', wear: 'coat' }],
  ['A girl with headphones, a hoodie and glasses', '', { build: 'soft', wear: 'hoodie' }],
])('%s borrows a face like that', (picture, told, { build, wear }) => {
  const look = looks[lookLike(picture, told)]
  expect([look.build, look.wear[0]]).toEqual([build, wear])
})
