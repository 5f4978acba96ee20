/*
 * Checks the normalizers, the style builders and the merging of attributes by their results. Most
 * cases are tables of input and expected output, and builder results are mostly compared as CSS
 * text, which also shows that refused values leave no declaration behind.
 */
import { describe, expect, test } from 'vitest'
import {
  buildBoxStyle,
  buildButtonStyle,
  buildFormStyle,
  buildGridLayoutStyle,
  buildPanelStyle,
  isChoiceThemeLocked,
} from './builders'
import { normalizeBackground, normalizeColor } from './colour'
import { mergePrimitiveAttrs } from './primitiveAttrs'
import { normalizeGapSize, normalizeRadius, normalizeSize, normalizeSpacing } from './sizes'
import { styleObjectToString } from './styleObject'
import { normalizeImageSrc, normalizeLevel, normalizeTone, normalizeVariant } from './tokens'

// Each row pairs a normalizer with inputs and what they should give. In the spacing row the fifth
// length is cut off, while "xs foo" loses everything to one unknown part. A radius takes names
// alone, so 8 gives nothing.
test.each([
  [normalizeSize, { 56: '112rpx', '56px': '56px', FULL: '100%', third: '33.333%', auto: 'auto' }],
  [normalizeSize, { '12.5': '', '-4': '', 10000: '', '12em': '', '1px;color:red': '' }],
  [normalizeSpacing, { 'xs 8 auto 50% 9': '16rpx 16rpx auto 50%', 'xs foo': '', none: '0' }],
  [normalizeGapSize, { xl: '40rpx', 3: '6rpx', none: '0', pill: '' }],
  [normalizeRadius, { pill: '9999rpx', LG: '32rpx', xs: '', 8: '' }],
  [normalizeTone, { ' Primary ': 'primary', 'a b': 'neutral', gold: 'gold', '': 'neutral' }],
  [normalizeVariant, { solid: 'solid', Solid: 'glass' }],
  [normalizeLevel, { 7: 3, '2.9': 2, 0: 3, x: 3 }],
  [
    normalizeImageSrc,
    { 'HTTPS://a.b/c.png': 'HTTPS://a.b/c.png', '/a.png': '/a.png', '//a.b/c': '', '/\\a.b/c': '' },
  ],
  [normalizeImageSrc, { 'http://a.b': '', 'javascript:alert(1)': '', 'https://a.b/ c': '', a: '' }],
] as [(value: string) => unknown, Record<string, unknown>][])('%o reads %o', (normalize, cases) => {
  // Object keys are strings, so 56 arrives as "56", as an attribute would. No unit is passed,
  // hence the results in rpx.
  const read = Object.keys(cases).map((value) => [value, normalize(value)])
  expect(Object.fromEntries(read)).toEqual(cases)
})

const fine = [
  '#fff',
  '#ffff',
  '#A1B2C3D4',
  'rgb(1, 2,3 , .5)',
  'rgba(1,2,3)',
  'hsl(20deg, 10%, 5%)',
  'var(--vx-a-1)',
]
/**
 * Near misses of the accepted forms: too few digits, an alpha of "1.0", blanks for commas, a
 * foreign variable, a fallback inside var. Named colours are refused here, though a form's
 * background takes them.
 */
const refused = [
  '#ff',
  'rgba(1,2,3,1.0)',
  'rgb(1 2 3)',
  'var(--x)',
  'var(--vx-a, red)',
  'red',
  'transparent',
  '#fff;color:red',
  'url(//a.b)',
]
test('colours', () => {
  expect(fine.map(normalizeColor)).toEqual(fine)
  // A refused colour gives an empty string, which filter drops, so whatever remains was wrongly
  // accepted.
  expect(refused.filter(normalizeColor)).toEqual([])
})

test('a form takes a background of colours and gradients, and nothing that loads or declares', () => {
  const kept = ['navy', 'linear-gradient(90deg, #123 10%, rgba(1, 2, 3, 0.5)), teal']
  expect(kept.map((bg) => buildFormStyle({ bg }).background)).toEqual(kept)
  // A plain colour must go into the custom property and not into background as well.
  expect(buildFormStyle({ bg: '#123' })).toEqual({ '--vx-form-bg': '#123' })
  const dropped = [
    'url(https://a.b/c)',
    'red; position: fixed',
    'image-set("a.png" 1x)',
    '\\75rl(a.png)',
    'u/**/rl(a)',
    'image(a)',
    'linear-gradient(red, red), src(a)',
    'red !important',
  ]
  expect(dropped.filter(normalizeBackground)).toEqual([])
})

describe('styles', () => {
  // One step of padding md is 14 and 16 card units, thus 28rpx 32rpx, while "md md" reads both
  // from the same scale. A span without a column and a weight of 13 leave nothing.
  test.each([
    [
      buildBoxStyle({ padding: 'md', margin: 'md md', radius: 'sm' }),
      'padding: 28rpx 32rpx; margin: 28rpx 28rpx; border-radius: 16rpx',
    ],
    [buildBoxStyle({ background: 'red', bg: '#fff', border: '1px solid #fff' }), ''],
    [buildBoxStyle({ border: '#fff', weight: '2.7' }), 'border: 2rpx solid #fff; flex: 2 1 0'],
    [buildBoxStyle({ column: '2', span: '3', row: '01' }), 'grid-column: 2 / span 3'],
    [buildBoxStyle({ column: '2', span: 'full' }), 'grid-column: 1 / -1'],
    [buildBoxStyle({ span: '2', weight: '13' }), ''],
    [
      buildGridLayoutStyle({ columns: '5', rows: '12' }),
      'display: grid; grid-template-columns: repeat(1, minmax(0, 1fr)); grid-template-rows: repeat(12, minmax(0, 1fr))',
    ],
    [
      buildGridLayoutStyle({ cols: '4', rows: '13' }),
      'display: grid; grid-template-columns: repeat(4, minmax(0, 1fr))',
    ],
    [
      buildButtonStyle({ align: 'left' }),
      'text-align: left; display: inline-flex; align-items: center; justify-content: flex-start; line-height: normal',
    ],
    [buildPanelStyle({ background: 'red', bg: '#fff' }), '--vx-panel-bg: #fff'],
  ])('%o', (style, text) => expect(styleObjectToString(style)).toBe(text))
})

test('the nearest layer wins, whichever name it uses', () => {
  const merged = mergePrimitiveAttrs(
    'card',
    { 'text-color': '#fff', bg: '#111' },
    { color: '#000', radius: 'sm', background: '#222' },
  )
  // The reply's radius replaces the card's own lg, and its background the role's bg. The role's
  // text-color is also written into color, over the reply's "#000", because color itself isn't
  // among the aliases.
  expect(merged).toMatchObject({ color: '#fff', borderRadius: 'sm', background: '#222' })
})

test('a choice with a colour of its own is closed to themes', () => {
  expect(isChoiceThemeLocked({ border: '#fff' })).toBe(true)
  // "red" isn't a form that normalizeColor accepts, and a radius is no colour, so the choice stays
  // open.
  expect(isChoiceThemeLocked({ color: 'red', radius: 'lg' })).toBe(false)
})
