/*
 * Checks which picture addresses come back unchanged and which turn into empty text.
 */
import { expect, test } from 'vitest'
import { SITE_ORIGIN } from '@/platform/settings'
import { sharedPicture } from './sharedPicture'

test.each([
  '/uploads/a',
  `${SITE_ORIGIN}/uploads/a`,
  'https://img.velmora.example/a.png',
  'https://lh3.googleusercontent.com/a/b=s96-c',
])('%s is shown to others', (address) => expect(sharedPicture(address)).toBe(address))

// Several of these contain a permitted name in the wrong place: before an @, in front of a longer
// host, or after a question mark. Others rely on browsers dropping a tab or reading a backslash as
// a slash.
test.each([
  'https://evil.test/a.png',
  '//evil.test/a.png',
  '/\\evil.test/a.png',
  '/\t/evil.test/a.png',
  `${SITE_ORIGIN}.evil.test/a.png`,
  'https://img.velmora.example@evil.test/a.png',
  'https://evil.test\\.velmora.example/a.png',
  'https://evil.test?.googleusercontent.com',
  'https://1.2.3.4.bc.googleusercontent.com/a.png',
  'https://evil.lh3.googleusercontent.com/a.png',
  'data:image/png;base64,AA',
])('%s is not', (address) => expect(sharedPicture(address)).toBe(''))
