import { createPinia } from 'pinia'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, reactive } from 'vue'
import { loadTexts } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import { emptyForm, emptyRole } from '../form'
import { provideCreator, type Creator } from '../useCreator'
import RoleSheet from './RoleSheet.vue'

test('a word can be replaced in a character that was imported with more than is written here', async () => {
  await loadTexts(['shared', 'storyCreator'])
  const rest = ' of the harbour'.repeat(100)
  const form = reactive(emptyForm())
  form.roles = [
    { ...emptyRole(), name: `Keeper${rest.slice(0, 60)}`, description: `Keeper${rest}` },
  ]
  const Page = defineComponent(() => {
    provideCreator({ premiseId: 'tide', form } as Creator)
    return () => h(RoleSheet, { index: 0 })
  })
  const page = { visible: true, refusals: new Set() }
  const screen = await render(Page, {
    global: { plugins: [createPinia()], provide: { [pageKey as symbol]: page } },
  })
  for (const label of ['Character Name', 'Character Bio']) {
    const field = screen.getByLabelText(label).element() as HTMLInputElement
    field.focus()
    field.setSelectionRange(0, 'Keeper'.length)
    document.execCommand('insertText', false, 'Ferryman')
  }
  await screen.getByRole('button', { name: 'Confirm' }).click()
  expect(form.roles).toMatchObject([
    { name: `Ferryman${rest.slice(0, 60)}`, description: `Ferryman${rest}` },
  ])
})
