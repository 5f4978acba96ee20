/*
 * Merges a mod's latest state with edits that began from an older one, and checks what survives
 * from each side. modWith builds such a state: its form and settings are the current ones, while
 * saved holds the stored ones as JSON. mergeEdits takes that older state from the edits and
 * compares both sides with it. A settle function stands in for the author where both changed the
 * same.
 */
import { expect, test } from 'vitest'
import { writeContent, type ContentCopy } from '../contentCopy'
import { emptyForm, newCardField, type ParamRow } from '../form/form'
import { defaultSettings } from '../market/settings'
import { mergeEdits } from './mergeEdits'
import { noPicture } from '../pictures/slots'

/** A mod as it was stored, and then edited. */
function modWith(edit: (content: ContentCopy) => void, stored = edit): ContentCopy {
  // A function, because the edits change their content in place and the two states must not share
  // objects.
  const content = () => ({
    form: { ...emptyForm(), name: 'Tide', description: 'Ebb' },
    settings: defaultSettings(),
    avatar: noPicture('7'),
    background: noPicture(),
    saved: '',
  })
  const [before, now] = [content(), content()]
  stored(before)
  edit(now)
  return { ...now, saved: JSON.stringify(writeContent(before)) }
}
const asStored = () => {}
/**
 * Passed as settle where no conflict is expected; being asked at all makes the test fail.
 */
const unasked = () => {
  throw new Error('Nothing contradicts')
}

const param: ParamRow = {
  _key: '1',
  label: 'Storms',
  desc: '',
  type: 'number',
  default: 2,
  options: [],
  min: 0,
  max: 5,
  maxLen: 0,
}

test.each<[string, (content: ContentCopy) => void]>([
  ['the card', ({ form }) => form.card.fields.push(newCardField())],
  ['the look of the card', ({ form }) => (form.appearance.accent = 'rose')],
  ['the parameters', ({ form }) => form.params.push(param)],
  ['the market', ({ settings }) => (settings.commerceMode = 'points')],
])('edits of %s are not lost', (_, edit) => {
  // Stored without the edit, so that the edit is an unsaved change.
  const edits = modWith(edit, asStored)
  const merged = mergeEdits(modWith(asStored), edits, unasked)
  // Compared as written, since the merge gives rows new ids and keys that are never saved.
  expect(writeContent(merged)).toEqual(writeContent(edits))
})

test('what was saved elsewhere stays beside the edits of an older version', () => {
  // The middle line stays the same, so changes to the first and the last line lie apart and can
  // both be taken over.
  const rules = (first: string, last: string) => [first, 'All is water.', last].join('\n')
  // The older version from which both sides start.
  const begin = ({ form }: ContentCopy) => {
    form.industryFields.mainPrompt = rules('It rains.', 'It ebbs.')
    form.card.fields.push({ ...newCardField(), label: 'Level' })
  }
  const latest = modWith(({ form, settings, avatar }) => {
    form.description = 'Flood'
    form.industryFields.mainPrompt = rules('It pours.', 'It ebbs.')
    form.card.fields.push(
      { ...newCardField(), label: 'Level', rule: 'Rises.' },
      { ...newCardField(), label: 'Salt' },
    )
    settings.commerceMode = 'points'
    settings.plans[0]!.basePointPrice = 120
    avatar.imageId = '8'
  })
  const edits = modWith((content) => {
    // The edit gets fresh content, so it has to repeat the start before it changes anything.
    begin(content)
    const { form, settings, background } = content
    form.name = 'Tide, here'
    form.industryFields.mainPrompt = rules('It rains.', 'It floods.')
    form.card.fields[0]!.type = 'tag'
    form.card.fields.push({ ...newCardField(), label: 'Wind' })
    settings.plans[1]!.basePointPrice = 300
    background.imageId = '9'
  }, begin)

  const merged = mergeEdits(latest, edits, unasked)
  expect(merged.form).toMatchObject({ name: 'Tide, here', description: 'Flood' })
  expect(merged.form.industryFields.mainPrompt).toBe(rules('It pours.', 'It floods.'))
  // The field Level joins the rule from one side with the type from the other. Of the two added
  // fields, the edited one comes first.
  expect(merged.form.card.fields).toMatchObject([
    { label: 'Level', rule: 'Rises.', type: 'tag' },
    { label: 'Wind' },
    { label: 'Salt' },
  ])
  expect(merged.settings.commerceMode).toBe('points')
  const prices = merged.settings.plans.map(({ basePointPrice }) => basePointPrice)
  expect(prices.slice(0, 2)).toEqual([120, 300])
  // A picture is taken whole from one side: the avatar was left alone in the edits and comes from
  // the latest, the background was changed in them.
  expect([merged.avatar.imageId, merged.background.imageId]).toEqual(['8', '9'])
  // What counts as saved is now the latest version, so the merged edits still show as unsaved.
  expect(merged.saved).toBe(latest.saved)
})

test('the author is asked where both versions changed the same, and blanks count for nothing', () => {
  const latest = modWith(({ form }) => Object.assign(form, { name: 'Flood', description: 'High' }))
  // Writing trims 'Ebb \n' to the stored 'Ebb', so the description counts as unchanged and the
  // latest 'High' is taken without a question.
  const edits = modWith(
    ({ form }) => Object.assign(form, { name: 'Spring tide', description: 'Ebb \n' }),
    asStored,
  )
  const places: unknown[] = []
  const merged = mergeEdits(latest, edits, ({ place, mine, theirs }) => {
    places.push([place, mine, theirs])
    return { choice: 'theirs' }
  })
  // Only the name is asked about, with the edited text as mine and the saved one as theirs.
  expect(places).toEqual([[['name'], 'Spring tide', 'Flood']])
  expect(merged.form).toMatchObject({ name: 'Flood', description: 'High' })
})
