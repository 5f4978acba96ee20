/*
 * Feeds theme settings to the readers of components and official choices and checks both what they
 * accept and which findings they report. Bad input must never throw: it is dropped or replaced,
 * and a code says so where one is expected. The numbers in the inputs lie just beyond the limits.
 */
import { expect, test } from 'vitest'
import { normalizeCustomComponentDefsWithDiagnostics } from './components'
import { normalizeStyleAndOfficialComponents } from './officialChoices'

const read = (components: unknown, featureLevel?: unknown) =>
  normalizeCustomComponentDefsWithDiagnostics({ xmlv3: { components, featureLevel } })

test('a theme defines 24 components, not counting refused ones', () => {
  const components = Array.from({ length: 30 }, (_, index) => ({ tag: `seal-${index + 1}` }))
  // The fourth entry is refused and takes no place, so the 24 places go to positions 1 to 25
  // without 4, and 26 to 30 are too many.
  components[3]!.tag = 'Seal'
  const { defs, diagnostics } = read(components)
  expect(defs).toHaveLength(24)
  expect(diagnostics.map(({ code, tag }) => `${code} ${tag}`)).toEqual([
    'invalid_tag_name seal',
    ...[26, 27, 28, 29, 30].map((position) => `component_limit_exceeded seal-${position}`),
  ])
})

test.each([
  [' status-card ', undefined],
  ['meter', undefined],
  ['Status-Card', 'invalid_tag_name'],
  ['status--card', 'invalid_tag_name'],
  ['panel', 'reserved_tag'],
  ['seal', 'duplicate_tag'],
  [undefined, 'invalid_tag_name'],
])('the tag %j', (tag, code) => {
  // `seal` comes first so that the tag can be a duplicate. The `null` at the end adds an
  // `invalid_tag_name` of its own, which is the first finding when the tag is fine.
  const { defs, diagnostics } = read([{ tag: 'seal' }, { tag }, null])
  expect(defs).toHaveLength(code ? 1 : 2)
  expect(diagnostics[0]!.code).toBe(code ?? 'invalid_tag_name')
})

// The last column counts warnings. The text `4` is no level, so the earlier bases apply. A former
// name such as `linear-layout` ends at the fallback without a warning, because its new name
// `stack` is no base; `stack` itself is refused with one.
test.each([
  [3, 'stack', 'view', 1],
  [3, 'fact', 'fact', 0],
  ['4', 'meter', 'view', 1],
  [4, 'meter', 'meter', 0],
  [4, 'view', 'panel', 0],
  [4, 'paragraph', 'text', 0],
  [4, 'linear-layout', 'panel', 0],
  [4, 'stack', 'panel', 1],
  [4, undefined, 'panel', 0],
])('on level %j, "%s" builds on "%s"', (level, declared, base, warnings) => {
  const { defs, diagnostics } = read([{ tag: 'seal', extends: declared }], level)
  expect(defs[0]!.extends).toBe(base)
  expect(diagnostics).toHaveLength(warnings)
})

test('defaults are texts with harmless names', () => {
  const many = Object.fromEntries(Array.from({ length: 40 }, (_, index) => [`a${index}`, index]))
  // Each entry fails for one reason: its name, a value that is no text, or a blank value. `long`
  // is added below with 513 characters.
  const refused = { onclick: 'x', style: 'x', class: 'x', 'a b': 'x', list: {}, blank: ' ' }
  const [plain, full, list] = read([
    { tag: 'a', defaults: { ...refused, long: 'x'.repeat(513), open: true, ' size ': 5 } },
    { tag: 'b', defaults: many },
    { tag: 'c', defaults: ['x'] },
  ]).defs
  expect(plain!.defaults).toEqual({ open: 'true', size: '5' })
  expect(Object.keys(full!.defaults)).toHaveLength(32)
  expect(list!.defaults).toEqual({})
})

// Codes are listed in the order of the findings. A style must match in case, while `Roll` is read
// as `roll` and makes the second one a duplicate. An empty style is dropped silently.
test.each([
  [{ styleId: ' style-cyber-neon ' }, { styleId: 'style-cyber-neon' }],
  [{ styleId: 'STYLE-CYBER-NEON' }, {}, 'style_unknown_dropped'],
  [{ styleId: 7 }, {}, 'style_invalid_type'],
  [{ styleId: '' }, {}],
  [
    { officialComponents: ['Roll', 'roll', 'seal', 7] },
    { officialComponents: ['roll'] },
    'official_component_duplicate_dropped',
    'official_component_unknown_dropped',
    'official_component_unknown_dropped',
  ],
  [{ officialComponents: 'roll' }, {}, 'official_components_invalid_type'],
])('official choices: %j', (xmlv3, expected, ...codes) => {
  const { diagnostics, ...choices } = normalizeStyleAndOfficialComponents({ xmlv3 })
  expect(choices).toEqual(expected)
  expect(diagnostics.map(({ code }) => code)).toEqual(codes)
})
