/*
 * Checks the template rules by the error key that comes back, then how a stored look is read and
 * which preview version it gets. In the table, an empty third column stands for a template that
 * passes.
 */
import { expect, test } from 'vitest'
import { settings } from '@/platform/settings'
import { appearanceFromSource, previewVersion } from './presets'
import { templateErrorKey } from './templateCheck'

const host = settings.imageDomains[0]
const [size, script, url] = ['errSize', 'errScript', 'errExternalUrl']

// The size rows sit on the border: 2731 × 3 = 8193 bytes is one too many, while 2048 × 4 = 8192
// still fits.
test.each([
  ['8192 bytes', 'a'.repeat(8192), ''],
  ['2731 signs of three bytes', '字'.repeat(2731), size],
  ['2048 emoji', '🙂'.repeat(2048), ''],
  ['a script in capitals', '<Script>', script],
  ['a frame after a blank', '< iframe>', script],
  ['an event attribute', '<p onmouseover ="x">', script],
  ['a name that begins with on after a hyphen', '<p data-online="x">', script],
  ['other names with on', '<p content="x" on="y">', ''],
  ['a script address', 'JavaScript :x', script],
  ['an import', '@IMPORT "x"', url],
  ['a data address', 'url("data:image/png;base64,x")', ''],
  ['our own host', `URL ( https://img.${host}/a.png )`, ''],
  ['our own host, unsafe', `url(http://${host}/a.png)`, url],
  ['a host that only begins like ours', `url(https://${host}.evil.example/a.png)`, url],
  ['another host after a good one', 'url(data:x) url(//evil.example/a)', url],
  ['an address without an end', 'url(data:x', url],
])('a template with %s', (_, html, fault) => {
  // An empty fault stays empty through &&, so a passing row expects '' and not a bare key prefix.
  expect(templateErrorKey(html)).toBe(fault && `mod.author.style.${fault}`)
})

test('a stored look gives way where it isn’t known', () => {
  const plain = { preset: 'classic', accent: 'gold', html: '' }
  expect(appearanceFromSource(undefined)).toEqual(plain)
  const rose = { ...plain, accent: 'rose' }
  // The unknown velvet falls back to classic by itself; the accent beside it is kept.
  expect(appearanceFromSource({ style: { preset: 'velvet', accent: 'rose' } })).toEqual(rose)
})

test('each look has a version of its own', () => {
  // The strings are fixed, so another way of deriving them fails here too.
  expect(previewVersion({ preset: 'classic', accent: 'gold', html: '' })).toBe('preview-ebnw2d')
  expect(previewVersion({ preset: 'midnight', accent: 'rose', html: '' })).toBe('preview-ipfdds')
})
