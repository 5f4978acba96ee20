/*
 * Puts a recognisable sentence into a JPEG and a PNG and expects withoutText to hand back the bare
 * picture, byte for byte as long as it was, and to refuse whatever is broken or of another format.
 */
import { expect, test } from 'vitest'
import { pngWith } from '../../testing/pictureServer'
import { withoutText } from './withoutText'

const jpeg = Buffer.from(
  '/9j/4AAQSkZJRgABAQAAAQABAAD/2wBDAFA3PEY8MlBGQUZaVVBfeMiCeG5uePWvuZHI////////////////////////////////////////////////////2wBDAVVaWnhpeOuCguv/////////////////////////////////////////////////////////////////////////wAARCAABAAEDASIAAhEBAxEB/8QAFQABAQAAAAAAAAAAAAAAAAAAAAT/xAAUEAEAAAAAAAAAAAAAAAAAAAAA/8QAFAEBAAAAAAAAAAAAAAAAAAAAAP/EABQRAQAAAAAAAAAAAAAAAAAAAAD/2gAMAwEAAhEDEQA/AIgAf//Z',
  'base64',
)
const secret = 'My sister Mary at the pier'
/**
 * The length counts its own two bytes: the 26 letters of the secret give 28. Its high byte is
 * fixed at 0, so a text may have at most 253 ASCII letters.
 */
const segment = (marker: number, text: string) =>
  Buffer.concat([Buffer.from([0xff, marker, 0, text.length + 2]), Buffer.from(text)])

const jpegWith = (text: string) =>
  Buffer.concat([
    jpeg.subarray(0, 2),
    segment(0xe1, `Exif ${text}`),
    segment(0xfe, text),
    // More of them may stand between the stretches of a picture, and behind it.
    jpeg.subarray(2, -2),
    segment(0xfe, text),
    jpeg.subarray(-2),
    Buffer.from(text),
  ])

test.each([
  ['image/jpeg', jpegWith, jpeg.length],
  ['image/png', pngWith, pngWith('').length - 23],
])('of a picture as %s stays what is seen', (format, pictureWith, length) => {
  // Read as latin1, each byte is one character, so words are found even between binary data.
  const picture = withoutText(pictureWith(secret))
  const file = Buffer.from(picture.content, 'base64')
  expect(file.toString('latin1')).not.toMatch(/Mary|parameters/)
  expect([picture.format, file.length]).toEqual([format, length])
})

test.each([
  ['half a JPEG', jpeg.subarray(0, -40)],
  ['a JPEG without its end', jpeg.subarray(0, -2)],
  ['half a PNG', pngWith('').subarray(0, 60)],
  ['a page', Buffer.from('<h1>Welcome</h1>')],
  ['a WebP', Buffer.from('RIFF....WEBPVP8 ')],
  ['nothing', Buffer.alloc(0)],
])('%s is no picture', (_, file) => {
  // Both refusals of withoutText begin with these words, so an unknown format and a missing end
  // pass alike.
  expect(() => withoutText(file)).toThrow(/its server answers/)
})
