/*
 * Runs texts through both entry points and compares what is left of them, and for declarations and
 * dialogue colours also the exact warnings. The calls share the parser's state and the padding
 * length in the reading module, so one test depends on the order of its own calls.
 */
import { describe, expect, test } from 'vitest'
import { sanitizeCSS, sanitizeCSSDeclarations } from './sanitizeCSS'

/** A declaration, what is left of it, and what is said about it. */
const declarations: [css: string, left: string, ...warnings: string[]][] = [
  ['color: red; margin: 4px 2px !important', 'color: red; margin: 4px 2px !important'],
  ['margin: 12rpx', 'margin: calc(12 * var(--rpx))'],
  ['POSITION: fixed !important', '', 'position:fixed stripped'],
  ['position: var(--place)', '', 'position:var(--place) stripped'],
  ['position: relative', 'position: relative'],
  ['Z-INDEX: 9', '', 'z-index stripped'],
  ['z-\\69ndex: 9', '', 'z-index stripped'],
  ['width: expression(alert(1))', '', 'expression() stripped'],
  ['background: url(data:image/gif;base64,R0)', 'background: url(data:image/gif;base64,R0)'],
  [
    'background: url("https://IMG.velmora.example/a.png")',
    'background: url(https://IMG.velmora.example/a.png)',
  ],
  [
    'background: url(https://velmora.example.evil.test/a), url(data:x), url(//evil.test)',
    '',
    'external url stripped: https://velmora.example.evil.test/a, //evil.test',
  ],
  [
    'background: url(https://velmora.example@evil.test/)',
    '',
    'external url stripped: https://velmora.example@evil.test/',
  ],
  ['--later: url(//evil.test)', '', 'external url stripped: //evil.test'],
  ['color: var(--none, url(//evil.test))', '', 'external url stripped: //evil.test'],
  ['background: u\\72l(//evil.test)', ''],
  ['background: u\\72l(//evil)', '', 'external url stripped: url(//evil)'],
  ['background: image-set("//evil.test" 1x)', '', 'external url stripped: //evil.test'],
  ['background: -webkit-image-set(var(--a) 1x)', '', 'external url stripped: var(--a)'],
  ['cursor: src("//evil.test")', '', 'external url stripped: //evil.test'],
  ['color: red} body {display: none', ''],
  [`width: ${'('.repeat(4000)}`, ''],
]

// What follows the first two items of a row is the full list of warnings. A row without any
// therefore demands silence, as for `color: red} body {display: none`, whose unreadable value is
// refused with an empty text.
test.each(declarations)('%s', (css, left, ...warnings) => {
  expect(sanitizeCSSDeclarations(css)).toEqual({ css: left, warnings })
})

test('a bracket too many ends nothing but itself, also after longer texts', () => {
  // This call is here for what it leaves behind: the next text has 6 characters against its 14 and
  // is padded to at least that length before it is parsed. Swapped round, the two calls would not
  // test a short text after a longer one.
  sanitizeCSSDeclarations('}()aa[[[,x}xa:')
  expect(sanitizeCSSDeclarations('x()!][').css).toBe('')
})

describe('a style sheet', () => {
  test.each([
    ['@import "//evil.test"; .a { color: red }', '.a { color: red }'],
    ['@\\69mport url(//evil.test);', ''],
    ['@property --gold { syntax: "*"; inherits: true; initial-value: red }', ''],
    ['.a { color: red } } body { display: none }', '.a { color: red }'],
    ['.a { color: red; &:hover { color: blue } }', '.a { color: red }'],
    ['@media (width < 400px) { .a { z-index: 1 } }', '@media (width<400px) {\n.a {  }\n}'],
    ['@font-face { font-family: X; src: url(//evil.test) }', '@font-face { font-family: X }'],
    [`.a { content: "${'('.repeat(20_000)}" ; width: ${'('.repeat(20_000)}`, undefined],
    ['', ''],
  ])('%.60s', (css, left) => {
    // The row with `undefined` asks only that the call returns. Its 20,000 open brackets would be
    // too deep for whoever follows them, and those inside the quoted text count towards the limit
    // of 500 as well.
    const cleaned = sanitizeCSS(css).css
    if (left !== undefined) expect(cleaned).toBe(left)
  })

  // The ground must be at least three quarters opaque to count, so white at 0.5 is left alone.
  // `navy` is not among the colours that can be read, so that text is taken for light and the rule
  // is guarded although it names a dark one.
  test.each([
    ['.vx-d { background: #fff }', true],
    ['d { background-color: #FFFFFF; color: navy }', true],
    ['p > .vx-d:hover { background: rgb(250, 250, 250) }', true],
    ['.vx-d { background: #fff; color: #000 }', false],
    ['.vx-d { background: rgba(255, 255, 255, 0.5) }', false],
    ['.vx-dialogue { background: #fff }', false],
  ])('%s is made readable: %s', (css, isGuarded) => {
    const { css: cleaned, warnings } = sanitizeCSS(css)
    // The guard appends its colour as the last declaration, where it wins over an earlier `color`
    // of the same rule. Each sheet here has one rule, so the whole text ends with it.
    expect(cleaned.endsWith('color: #111827 }')).toBe(isGuarded)
    expect(warnings).toEqual(isGuarded ? ['vx-d light background contrast guarded'] : [])
  })
})
