/*
 * Compares the written style sheet, rule by rule, with what a role's CSS should become, and checks
 * the plain values taken from it for the story components. `build` uses the fixed scope `7`, and
 * `rulesOf` shortens the repeated scope and wrapper classes so that the expected selectors stay
 * readable. Console warnings are silenced, since many inputs are refused on purpose.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { buildScopedThemeCSS } from './buildScopedThemeCSS'

const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
beforeEach(() => warn.mockClear())

const build = (css: string, components: object[] = []) =>
  buildScopedThemeCSS('7', { css, tagConfig: { xmlv3: { components } } })
/** With § for the scope, written twice as in every rule, and @ for the wrapper of children. */
const rulesOf = (css: string, components?: object[]) =>
  build(css, components)
    .css.trim()
    .replaceAll('.vx-theme-scope-7.vx-theme-scope-7', '§')
    .replaceAll('.vx-tag-renderer.vx-tag-renderer', '@')
    .split('\n')
/**
 * Expected after a choice that has a state such as `:hover`, but not where the choice is matched
 * by an attribute or stands inside `:not()`.
 */
const lock = ':not([data-theme-locked="true"])'

// Each row is CSS and the lines it must become. For `:root, .vx-d` with a colour and `--a`, the
// class keeps both declarations while the root keeps only `--a`. A child step is written twice,
// once directly and once through the wrapper, so `a > b` still matches when a wrapper lies between
// them.
test.each([
  ['d { color: red }', ['§ .vx-d { color: red }']],
  ['SPEAKER:hover, :not(d) { top: 0 }', ['§ .vx-speaker:hover, § :not(.vx-d) { top: 0 }']],
  // A class of its own may stand in the HTML of a reply, where it has another name.
  [':not(.d) { top: 0 }', ['§ :not(:is(.d,.reply--d)) { top: 0 }']],
  [':root, .vx-d { color: red; --a: 1 }', ['§ .vx-d { color: red; --a: 1 }', '§ { --a: 1 }']],
  ['html[data-x] { --a: 1 }', ['§[data-x] { --a: 1 }']],
  ['a > [b=">"] { top: 0 }', ['§ a>[b=">"], § a>@>[b=">"] { top: 0 }']],
  ['choice:hover { top: 0 }', [`§ .vx-choice${lock}:hover { top: 0 }`]],
  ['choice[data-tone="clue"] { top: 0 }', ['§ .vx-choice[data-tone="clue"] { top: 0 }']],
  ['p > :not(choice) { top: 0 }', ['§ p>:not(.vx-choice), § p>@>:not(.vx-choice) { top: 0 }']],
  [
    'quote { color: red; padding: 0 } quote::before { color: blue }',
    [
      '§ .vx-quote { color: red; padding: 0 }',
      '§ .vx-n { color: red }',
      '§ .vx-quote::before { color: blue }',
    ],
  ],
  ['quote { color: red } n { top: 0 }', ['§ .vx-quote { color: red }', '§ .vx-n { top: 0 }']],
  // Nothing steps from the scope to what lies beside it.
  ['+ p, ~ p, body ~ p, html.a + p, :root:hover ~ p p { --a: 1 }', ['']],
  ['> p { top: 0 }', ['§>p, §>@>p { top: 0 }']],
  [
    '@keyframes spin { to { top: 0 } } p { animation: 1s spin }',
    [
      '@keyframes vx-theme-scope-7-spin {',
      'to { top: 0 }',
      '}',
      '§ p { animation: 1s vx-theme-scope-7-spin }',
    ],
  ],
])('%s', (css, rules) => {
  expect(rulesOf(css)).toEqual(rules)
})

test('a selector with many child steps is written in sixteen ways at most', () => {
  // Five child steps with two forms each would make 32 selectors, so this input goes beyond the
  // limit.
  expect(rulesOf('a>b>c>d>e>f { top: 0 }')[0]!.split(',')).toHaveLength(16)
})

test('the CSS of a component reaches that component alone', () => {
  // Only the fourth entry counts. `panel` is a built-in tag, `Seal` is no valid name, the blank
  // CSS doesn't claim the tag, and the last entry comes after `seal` already has its CSS.
  const components = [
    { tag: 'panel', css: ':host { top: 0 }' },
    { tag: 'Seal', css: ':host { top: 0 }' },
    { tag: 'seal', css: ' ' },
    { tag: 'seal', css: ':host:hover { top: 1px } part(head) { top: 2px } seal d { top: 3px }' },
    { tag: 'seal', css: ':host { top: 4px }' },
  ]
  expect(rulesOf('seal { left: 0 }', components)).toEqual([
    '§ .vx-cmp-seal { left: 0 }',
    '§ .vx-cmp-seal:hover { top: 1px }',
    '§ .vx-cmp-seal .vx-part-head { top: 2px }',
    '§ .vx-cmp-seal .vx-cmp-seal .vx-d { top: 3px }',
  ])
})

test('the story components get their values', () => {
  // The mood `calm` is written without quotes and is missing from the expected scenes; the quoted
  // moods are there.
  const { vars } = build(`
    scene[data-mood="tense"] { background: #200 }
    scene[data-mood=calm] { background: #020 }
    scene[data-mood="__proto__"] { background: #002 }
    speaker { color: gold; font-weight: 700 }
    d { background-color: #111 }
    n { color: silver }
    quote { color: pink; font-style: italic }`)
  // The computed key makes `__proto__` an own property of the expected object; written plainly, it
  // would set the prototype instead.
  expect(vars).toEqual({
    speaker: { color: 'gold', fontWeight: '700' },
    dialogue: { color: '', background: '#111' },
    narration: { color: 'silver', fontStyle: 'italic', fontWeight: '', lineHeight: '' },
    quote: { color: 'pink' },
    scene: { tense: { background: '#200' }, ['__proto__']: { background: '#002' } },
  })
  // Inherited properties count here, so this fails if the mood `__proto__` was written through to
  // the prototype that all plain objects share.
  expect({}).not.toHaveProperty('background')
})

test.each(['panel d { top: 0 }', 'd::first-letter { top: 0 }', '@media print { d { top: 0 } }'])(
  'dialogue that looks different here and there is left to the style sheet: %s',
  (special) => {
    // The added rule sets only `top`, yet the colour is withheld as well: one inline value
    // couldn't follow the differences between places.
    expect(build(`d { color: red } ${special}`).vars.dialogue.color).toBe('')
  },
)
