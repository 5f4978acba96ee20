/*
 * Puts stored mods and single form rows through reading, writing and checking, without an editor
 * around them. A stored source goes in by readForm and comes out by sourceData or writeCore, so
 * the two halves are held to each other. The checks get a form or row that is nearly right, and
 * the tests compare the text keys and places of its faults.
 */
import { expect, test } from 'vitest'
import { checkForm, checkParam } from './checks'
import { emptyForm, newCardField, safeMax, type ParamRow } from './form'
import { readForm } from './readForm'
import { sourceData, writeCore } from './writeForm'

const field = { label: 'Oil', type: 'progress', rule: 'Burns.', max: 80 }
const param = { id: 'p1', label: 'Pace', desc: '', type: 'number', min: 0, max: 9, default: 3 }
const source = {
  schemaVersion: 3,
  fromTomorrow: { kept: true },
  industryFields: { mainPrompt: 'Rules.' },
  card: { enabled: true, title: 'Lamp', fields: [field], style: { preset: 'neon', accent: 'sky' } },
  params: [param],
}
/**
 * Takes the source as JSON text or as an object, since parseSource accepts both.
 */
const stored = (sourceJson: unknown) =>
  readForm({ modId: 'm', name: 'Lamp', category: 'gameplay', status: 0, sourceJson } as never)

test('a mod that is loaded and saved stays what it was, known or not', () => {
  const form = stored(JSON.stringify(source))
  const industryFields = { mainPrompt: 'Rules.', prefixRules: '', suffixRules: '' }
  // fromTomorrow comes back although no form member holds it: it travels in sourceBase. The
  // version and the two empty rules are what normalizing adds.
  expect(sourceData(form)).toEqual({ ...source, schemaVersion: 7, industryFields })
  expect(writeCore(form)).toMatchObject({ name: 'Lamp', category: 'gameplay', icon: '' })
})

test('what can’t be shown is read as what comes closest', () => {
  // Fifteen fields and ten parameters lie above MOST_CARD_FIELDS and MOST_PARAMS, so the reading
  // cuts them to 12 and 8.
  const many = { ...source, card: { fields: Array(15).fill(field) }, params: Array(10).fill(param) }
  const form = stored(many)
  expect([form.card.fields.length, form.params.length]).toEqual([12, 8])
  // The same field twelve times still needs twelve ids, because rows are told apart by id and not
  // by content.
  expect(new Set(form.card.fields.map(({ id }) => id)).size).toBe(12)
  // Number() throws on such an object, as its toString can't be called. Reading must survive it
  // and fall back to 100.
  const max = { toString: 1 }
  const odd = stored({
    card: { enabled: 'yes', fields: [{ type: 'dial', max }] },
    params: [{ max }],
  })
  expect(odd.card).toMatchObject({ enabled: false, fields: [{ type: 'text', max: 100 }] })
  expect(odd.params).toMatchObject([{ min: 0, max: 100 }])
  expect(stored('{ not JSON').params).toEqual([])
})

// 12.6 is rounded to 13, and 0.2 would be rounded to 0, so it is lifted to 1. What isn't a number
// above zero ends at 100.
test.each([
  [0, 100],
  [-4, 100],
  ['', 100],
  ['many', 100],
  [12.6, 13],
  [0.2, 1],
])('a bar of %s ends at %s', (max, end) => expect(safeMax(max)).toBe(end))

/**
 * Has usable limits for the other types too, so a case can change the type and default alone.
 */
const row = (change: Partial<ParamRow>): ParamRow => ({
  _key: 'k',
  label: 'Pace',
  desc: '',
  type: 'enum',
  options: ['Slow', 'Fast'],
  default: 'Slow',
  min: 0,
  max: 10,
  maxLen: 5,
  ...change,
})
const range = 'mod.author.params.errDefaultRange'
const fewOptions = 'mod.author.params.errOptionsRequired'

// The last column holds the faults by member, and an empty object means none. Options are compared
// without their blanks, so 'Slow' and 'Slow ' count as one. Five emoji fit a maxLen of 5 although
// their string length is 10.
test.each<[string, Partial<ParamRow>, object]>([
  ['two options', {}, {}],
  ['blanks around them', { options: [' Slow', 'Fast '], default: 'Slow ' }, {}],
  ['one option and a blank', { options: ['Slow', ' '] }, { default: fewOptions }],
  ['the same option twice', { options: ['Slow', 'Slow '] }, { default: fewOptions }],
  ['nothing yet', { options: ['', ''], default: '' }, { default: fewOptions }],
  ['a default that is none of them', { default: 'Never' }, { default: range }],
  ['a default at the end', { type: 'number', default: 10 }, {}],
  ['no room between the ends', { type: 'number', min: 5, max: 5, default: 5 }, { default: range }],
  ['half a number', { type: 'number', default: 2.5 }, { default: range }],
  ['five emoji', { type: 'text-short', default: '🙂'.repeat(5) }, {}],
  ['a longer default', { type: 'text-short', default: 'longer' }, { default: range }],
  ['no name', { label: ' ' }, { label: 'mod.author.params.errLabelRequired' }],
])('a setting with %s', (_, change, faults) => expect(checkParam(row(change))).toEqual(faults))

test('each fault is told at its place', () => {
  const form = emptyForm()
  form.card.enabled = true
  form.industryFields.suffixRules = '🙂'.repeat(4001)
  expect(checkForm(form)).toEqual({
    name: 'mod.author.nameInvalid',
    category: 'mod.author.categoryRequired',
    card: 'mod.author.cardFieldsRequired',
    industry: true,
  })
  // 128 emoji are 256 UTF-16 units, yet the name passes: characters count, not units.
  form.name = '🙂'.repeat(128)
  form.card.fields = Array.from({ length: 13 }, newCardField)
  form.params = Array.from({ length: 9 }, () => row({}))
  // Faults of parameters are keyed by index, so 8 is the ninth row, the first one above the limit.
  expect(checkForm(form)).toMatchObject({
    card: 'mod.author.cardFieldsFull',
    params: { 8: { label: 'mod.author.params.errFull' } },
  })
  expect(checkForm(form).name).toBeUndefined()
})
