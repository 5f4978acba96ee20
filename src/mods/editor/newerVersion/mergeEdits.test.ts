import { expect, test } from 'vitest'
import { writeContent, type ContentCopy } from './contentCopy'
import { emptyForm, newCardField, type ParamRow } from './form/form'
import { defaultSettings } from './market/settings'
import { mergeEdits } from './mergeEdits'
import { noPicture } from './pictures/slots'

/** A mod as it was stored, and then edited. */
function modWith(edit: (content: ContentCopy) => void, stored = edit): ContentCopy {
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
  const edits = modWith(edit, asStored)
  const merged = mergeEdits(modWith(asStored), edits)
  expect(writeContent(merged)).toEqual(writeContent(edits))
})

test('edits of an older version leave what they did not touch to the newer one', () => {
  const latest = modWith(({ form, settings, avatar }) => {
    form.name = 'Tide, elsewhere'
    form.description = 'Flood'
    form.industryFields.prefixRules = 'Begin wet.'
    form.card.fields.push(newCardField())
    settings.commerceMode = 'points'
    avatar.imageId = '8'
  })
  const edits = modWith(({ form, background }) => {
    form.name = 'Tide, here'
    form.industryFields.mainPrompt = 'All is water.'
    background.imageId = '9'
  }, asStored)

  const merged = mergeEdits(latest, edits)
  expect(merged.form).toMatchObject({ name: 'Tide, here', description: 'Flood' })
  expect(merged.form.industryFields).toMatchObject({
    mainPrompt: 'All is water.',
    prefixRules: 'Begin wet.',
  })
  expect(merged.form.card.fields).toHaveLength(1)
  expect(merged.settings.commerceMode).toBe('points')
  expect([merged.avatar.imageId, merged.background.imageId]).toEqual(['8', '9'])
  expect(merged.saved).toBe(latest.saved)
})
