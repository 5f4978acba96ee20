/*
 * Pins down the rules for the pictures of a mod: which image fits a slot, which id a save sends,
 * and what holds up a submission.
 */
import { expect, test } from 'vitest'
import { normalizeCreatorImage } from '../../client/creatorImages'
import { blocksSubmit, creatorImageFitsSlot, creatorMediaIdForWrite } from './slots'

// One hundredth of the ratio is allowed: 1000 by 1011 is off by 0.0109 and fails, 2019 by 1000 is
// off by 0.0095 and fits.
test.each([
  [1024, 1024, ' PASS ', 'avatar', true],
  [1000, 1011, 'accepted', 'avatar', false],
  [2019, 1000, 'accepted', 'background', true],
  [1000, 520, 'accepted', 'background', false],
  [1024, 1024, 'pending', 'avatar', false],
  [0, 0, 'accepted', 'avatar', false],
] as const)('%i × %i, %s, as %s', (pixelWidth, pixelHeight, moderationState, slot, fits) => {
  const image = normalizeCreatorImage({ imageId: 1, pixelWidth, pixelHeight, moderationState })
  expect(creatorImageFitsSlot(image, slot)).toBe(fits)
})

// "0" has to arrive as 0, which takes a picture away, while undefined leaves it alone.
test.each([
  ['', undefined],
  ['0', 0],
  ['1234', 1234],
  ['-1', undefined],
  ['1.5', undefined],
  ['none', undefined],
])('the id "%s" is sent as %s', (id, sent) => expect(creatorMediaIdForWrite(id)).toBe(sent))

test.each([
  ['', 'empty', false],
  ['0', 'empty', false],
  ['7', 'accepted', false],
  ['7', 'pending', true],
  ['', 'uploading', true],
] as const)('a slot with "%s", %s', (id, state, blocks) =>
  expect(blocksSubmit(id, state)).toBe(blocks),
)
