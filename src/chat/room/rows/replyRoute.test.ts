import { expect, test } from 'vitest'
import { extractPlainText, parseMarkup } from '@/cards'
import { routeOf } from './replyRoute'
import { withScene } from './withScene'

const live = { isLive: true, hasActiveV3Theme: false }

test.each([
  ['Hello', 'text'],
  ['Hello <scene>', 'text'],
  ['  <scene place="x"', 'card'],
  ['<d', 'open'],
  ['<div class="a"', 'html'],
  ['<hc-bar value="1"', 'html'],
])('a reply that begins with %j is drawn as %s', (text, route) =>
  expect(routeOf(text, live)).toBe(route),
)

test('a role with a theme speaks in cards', () => {
  expect(routeOf('Hello', { ...live, hasActiveV3Theme: true })).toBe('card')
  expect(routeOf('Hello', { isLive: false, hasActiveV3Theme: true })).toBe('card')
})

test('a reply that the service calls a card is one from its first word on', () => {
  expect(routeOf('Hello', { ...live, isV3: true })).toBe('card')
  expect(routeOf('<p>Hello</p>', { ...live, isV3: true })).toBe('html')
})

test('in a card without any markup, stars say what happens', () => {
  const [scene] = withScene(parseMarkup('*She looks up.* You came.'))
  expect(scene).toMatchObject({ tag: 'scene', children: [{ tag: 'n' }, { tag: 'd' }] })
  expect(extractPlainText([scene!])).toBe('She looks up.You came.')
})

const tags = (markup: string) =>
  withScene(parseMarkup(markup)).map((node) => (node.type === 'tag' ? node.tag : node.text))

test.each([
  ['<choice>A</choice>one<d>two</d>', ['choice', 'scene']],
  ['one<form></form>two', ['scene', 'form']],
  ['one<check/><scene>two</scene>', ['scene', 'scene']],
  ['<dm>a</dm>\n<scene>b</scene><bar/>c<bar/><choice/>', ['dm', 'scene', 'bar', 'scene', 'choice']],
  ['<state>{}</state>', ['state']],
])('the loose parts of %s share a scene', (markup, shown) => expect(tags(markup)).toEqual(shown))
