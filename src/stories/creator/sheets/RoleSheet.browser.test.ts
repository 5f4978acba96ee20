/*
 * Mounts the role sheet in a real browser around a reactive form and checks what becomes of typed
 * text. One test edits texts that are already very long and confirms them into the form; the other
 * leaves the sheet without confirming and opens it again. Both go through one helper, which
 * supplies the creator and the page that the sheet would otherwise get from the app.
 */
import { createPinia } from 'pinia'
import { beforeAll, expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, reactive } from 'vue'
import { loadTexts } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import { emptyForm, emptyRole, type FormRole } from '../form'
import { provideCreator, type Creator } from '../useCreator'
import RoleSheet from './RoleSheet.vue'

beforeAll(() => loadTexts(['shared', 'storyCreator']))

const formWith = (...roles: Partial<FormRole>[]) =>
  reactive({ ...emptyForm(), roles: roles.map((role) => ({ ...emptyRole(), ...role })) })

/** The sheet of one role, as a tap opens it. */
function open(form: Creator['form'], index: number) {
  const Page = defineComponent(() => {
    provideCreator({ premiseId: '', form } as Creator)
    return () => h(RoleSheet, { index })
  })
  const page = { visible: true, refusals: new Set() }
  return render(Page, {
    global: { plugins: [createPinia()], provide: { [pageKey as symbol]: page } },
  })
}

test('a word can be replaced in a character that was imported with more than is written here', async () => {
  // Fifteen signs a hundred times: the description has 1506 signs with its first word, the name
  // 66.
  const rest = ' of the harbour'.repeat(100)
  const form = formWith({ name: `Keeper${rest.slice(0, 60)}`, description: `Keeper${rest}` })
  const screen = await open(form, 0)
  for (const label of ['Character Name', 'Character Bio']) {
    const field = screen.getByLabelText(label).element() as HTMLInputElement
    field.focus()
    field.setSelectionRange(0, 'Keeper'.length)
    // This edits the selection as typing does and fires an input event, which assigning to the
    // value would not. The new word is two signs longer, so the text grows beyond its imported
    // length.
    document.execCommand('insertText', false, 'Ferryman')
  }
  await screen.getByRole('button', { name: 'Confirm' }).click()
  expect(form.roles).toMatchObject([
    { name: `Ferryman${rest.slice(0, 60)}`, description: `Ferryman${rest}` },
  ])
})

test('what was typed for a character comes back with it, and with no other of that name', async () => {
  const guard = { name: 'Guard' }
  const story = formWith(guard, guard)
  const typedFor = async (form: Creator['form'], index: number, text?: string) => {
    const screen = await open(form, index)
    const field = screen.getByLabelText('Character Bio')
    if (text) await field.fill(text)
    const { value } = field.element() as HTMLTextAreaElement
    await screen.unmount()
    return value
  }
  await typedFor(story, 0, 'Never sleeps.')
  expect(await typedFor(story, 1)).toBe('')
  expect(await typedFor(formWith(guard), 0)).toBe('')
  // The round trip through JSON gives new objects with the same content, so the typed text must be
  // found by something stored in the role.
  const reloaded = formWith(...(JSON.parse(JSON.stringify(story.roles)) as FormRole[]))
  expect(await typedFor(reloaded, 0)).toBe('Never sleeps.')
})
