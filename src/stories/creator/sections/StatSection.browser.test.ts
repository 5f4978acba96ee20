/*
 * Checks in a real browser that confirming a deletion removes the stat that was tapped, although
 * the list was replaced between the tap and the answer.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, reactive } from 'vue'
import { loadTexts } from '@/i18n'
import { answerDialog } from '@/ui/dialogs/dialog'
import { emptyForm, type FormStat } from '../form'
import { provideCreator, type Creator } from '../useCreator'
import StatSection from './StatSection.vue'

test('“Delete” means its stat also when the list has come anew meanwhile', async () => {
  await loadTexts(['shared', 'storyCreator'])
  const stat = (name: string): FormStat => ({ name, color: 'gold', stages: ['Low'] })
  const form = reactive({ ...emptyForm(), statSystems: ['Luck', 'Trust', 'Trust'].map(stat) })
  const Page = defineComponent(() => {
    provideCreator({ form } as Creator)
    return () => h(StatSection)
  })
  const screen = await render(Page)
  await screen.getByRole('button', { name: 'Delete' }).nth(1).click()
  // Index 1, where the tapped Trust stood, now holds Luck, and each stat is a new object, so
  // neither the old place nor object identity leads to it.
  form.statSystems = ['Fame', 'Luck', 'Trust', 'Trust'].map(stat)
  answerDialog('confirmed')
  await expect
    .poll(() => form.statSystems.map(({ name }) => name))
    .toEqual(['Fame', 'Luck', 'Trust'])
})
