/*
 * Checks when a picture address is rewritten for resizing, when it comes back with nothing but its
 * query removed, and how the option list is spelled.
 */
import { expect, test } from 'vitest'
import { cfImageMobile, transformCloudflareImage } from './images'

const host = 'https://pic.velmora.example'

test('our own pictures are asked for at the size they are shown', () => {
  expect(cfImageMobile(`${host}/u/1.png?v=2`)).toBe(
    `${host}/cdn-cgi/image/width=100,quality=90,format=auto/u/1.png`,
  )
  expect(cfImageMobile('https://VELMORA.example/1.png', 'detail')).toBe(
    'https://VELMORA.example/cdn-cgi/image/width=750,quality=90,format=auto/1.png',
  )
})

// Near misses: a host that merely ends in the same letters, a port, which counts as part of the
// compared host, and an extension in capitals.
test.each([
  ['https://other.example/1.png?v=2', 'https://other.example/1.png'],
  ['https://notvelmora.example/1.png', 'https://notvelmora.example/1.png'],
  [`${host}:8080/1.png`, `${host}:8080/1.png`],
  [`${host}/1.APNG`, `${host}/1.APNG`],
  ['/static/1.png?v=2', '/static/1.png'],
  [undefined, ''],
])('%s is left alone', (address, expected) => {
  expect(cfImageMobile(address)).toBe(expected)
})

test('options stand in the order that the image servers expect', () => {
  const options = {
    dpr: 2,
    format: 'auto',
    fit: 'cover',
    quality: 0,
    height: 280,
    width: 200,
  } as const
  // A quality of 0 is written out, and a host without a path gets a closing slash.
  expect(transformCloudflareImage(host, options)).toBe(
    `${host}/cdn-cgi/image/width=200,height=280,quality=0,fit=cover,format=auto,dpr=2/`,
  )
})
