/*
 * Runs the keyword field in a browser and checks what `commitPending` makes of text that was typed
 * but is not a keyword yet. `open` mounts the field in a small parent that holds the list, as a
 * form would.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, ref, useTemplateRef } from 'vue'
import KeywordChips from './KeywordChips.vue'

async function open(known: string[]) {
  const keywords = ref(known)
  let commit!: () => string[]
  const Form = defineComponent(() => {
    const chips = useTemplateRef<InstanceType<typeof KeywordChips>>('chips')
    // Read at the call, because the ref is filled only once the parent has mounted.
    commit = () => chips.value!.commitPending()
    return () =>
      h(KeywordChips, {
        ref: 'chips',
        modelValue: keywords.value,
        'onUpdate:modelValue': (list: string[]) => (keywords.value = list),
      })
  })
  const screen = await render(Form)
  return { keywords, commit: () => commit(), field: screen.getByRole('textbox') }
}

test('what still stands in the field counts when the form is saved', async () => {
  const { keywords, commit, field } = await open(['lamp'])
  await field.fill('  green glass, broken ')
  // The outer spaces go, but the comma does not split the text: it stays one keyword.
  expect(commit()).toEqual(['lamp', 'green glass, broken'])
  expect(keywords.value).toEqual(['lamp', 'green glass, broken'])
})

test('a keyword that differs in capitals only is known already', async () => {
  const { commit, field } = await open(['lamp'])
  await field.fill('LAMP')
  expect(commit()).toEqual(['lamp'])
  await expect.element(field).toHaveValue('')
})
