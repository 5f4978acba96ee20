/*
 * Mounts the notebook, instruction and context usage panels in a real browser and checks what
 * becomes of typed text when the service refuses, fails or answers late. Each test queues answers
 * on the spied `get` and `post`, mounts a panel through `open`, then acts through the page as a
 * user would. A reload is played by unmounting the screen and calling `open` again, so that only
 * `localStorage` and the mocked service carry anything over. Answers must be queued before the
 * step that asks for them.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { page, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, nextTick, ref, shallowReactive, type Component } from 'vue'
import { http } from '@/api/http'
import { loadTexts, setLocale } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import { defaultUserDefine } from '../../settings'
import VelmModalContainer from '@/ui/dialogs/VelmModalContainer.vue'
import { provideRoom, type ChatRoom } from '../room'
import PromptBreakdownPanel from './breakdown/PromptBreakdownPanel.vue'
import DirectivesPanel from './directives/DirectivesPanel.vue'
import NotepadPanel from './notepad/NotepadPanel.vue'

const get = vi.spyOn(http, 'get')
const post = vi.spyOn(http, 'post')
/**
 * The cast lets a partial answer stand wherever the spies expect a full typed one.
 */
const answer = (data: object, statusCode = 200) => ({ statusCode, data, header: {} }) as never
const global = {
  provide: { [pageKey as symbol]: shallowReactive({ visible: true, refusals: new Set() }) },
}

/**
 * Holds just a few fields of a room, hence the cast. A second call gives a new object with the
 * same id `c1`, so nothing typed can survive through the room itself.
 */
function createTestRoom() {
  const settings = defaultUserDefine('mei')
  return shallowReactive({
    conversationId: 'c1',
    settings,
    timeline: [],
    draft: '',
  }) as never as ChatRoom
}

/**
 * Mounts the panel closed and opens it in a second step. The modal container is drawn beside the
 * panel, because the questions that tests answer appear there. Pass a room to keep the same object
 * across two mounts.
 */
async function open(panel: Component, room = createTestRoom()) {
  const onClose = vi.fn()
  const isOpen = ref(false)
  const Screen = defineComponent(() => {
    provideRoom(room)
    return () => [isOpen.value && h(panel, { onClose }), h(VelmModalContainer)]
  })
  const screen = await render(Screen, { global })
  // A dialog is modal only where it was opened, and a first drawing is moved.
  isOpen.value = true
  await nextTick()
  return { room, onClose, screen }
}

// Drafts left by one test would be taken up by the next. The reset also drops recorded calls and
// unused queued answers, so `mock.calls[0]` counts from the start of the test.
beforeEach(async () => {
  localStorage.clear()
  get.mockReset()
  post.mockReset()
  await setLocale('en')
  await loadTexts(['roomPanels', 'drafts', 'session', 'userDefine'])
})

test('a notebook that could not be saved keeps its text, and asks before it lets go', async () => {
  get.mockResolvedValue(answer({ content: 'Mei likes tea.' }))
  const { onClose, screen } = await open(NotepadPanel)
  const text = page.getByRole('textbox', { name: 'Notebook' })
  await text.fill('Mei likes rain.')
  // A reload may come with the next key.
  expect(JSON.stringify(localStorage)).toContain('Mei likes rain.')

  // The answer is held back, so that the field can be seen locked while the save is under way. The
  // promise runs its callback at once, so `refuse` is the real resolver before the click.
  let refuse = (_: ReturnType<typeof answer>) => {}
  post.mockReturnValueOnce(new Promise((resolve) => (refuse = resolve)))
  await page.getByRole('button', { name: 'Save' }).click()
  await expect.element(text).toHaveAttribute('readonly')
  refuse(answer({ error: 'This conversation no longer exists.' }, 404))
  await expect.element(page.getByText('This conversation no longer exists.')).toBeVisible()
  await expect.element(text).toHaveValue('Mei likes rain.')

  await userEvent.keyboard('{Escape}')
  await page.getByRole('button', { name: 'Keep editing' }).click()
  expect(onClose).not.toHaveBeenCalled()

  // As after a reload: nobody was asked.
  await screen.unmount()
  // The service would still answer "Mei likes tea.", so the text expected next can come only from
  // the stored draft.
  await open(NotepadPanel)
  await expect.element(text).toHaveValue('Mei likes rain.')

  post.mockResolvedValueOnce(answer({ content: 'Mei likes rain.' }))
  await page.getByRole('button', { name: 'Save' }).click()
  await expect.poll(() => localStorage).toHaveLength(0)
})

test('a template takes the place of what was typed only after a question', async () => {
  const list = ['Rain.', 'Snow.'].map((title) => ({ templateId: title, title }))
  // One mock serves both requests: the list of templates, and a content that echoes the template
  // id. The first load names no template and gets "Tea.".
  get.mockImplementation(async (url, options) => {
    if (url.endsWith('/templates')) return answer({ list })
    const { templateId = 'Tea.' } = options!.data as { templateId?: string }
    return answer({ content: templateId })
  })
  await open(NotepadPanel)
  const text = page.getByRole('textbox', { name: 'Notebook' })
  const apply = async (index: number) => {
    await page.getByRole('button', { name: 'Templates' }).click()
    await page.getByRole('button', { name: 'Apply' }).nth(index).click()
  }
  // Neither the loaded "Tea." nor an applied "Rain." was typed, so both are replaced without a
  // question.
  await apply(0)
  await expect.element(text).toHaveValue('Rain.')
  await apply(1)
  await expect.element(text).toHaveValue('Snow.')
  await text.fill('Hail.')
  await apply(0)
  const keep = page.getByRole('button', { name: 'Keep editing' })
  await expect.element(keep).toBeVisible()
  await keep.click()
  await expect.element(text).toHaveValue('Hail.')
  await apply(0)
  await page.getByRole('button', { name: 'Discard' }).click()
  await expect.element(text).toHaveValue('Rain.')
  // An emptied field has nothing to lose: "Snow." arrives although no question is answered here.
  await text.fill('')
  await apply(1)
  await expect.element(text).toHaveValue('Snow.')
})

test('a notebook that was changed elsewhere shows that, and keeps what was typed to be copied', async () => {
  get.mockResolvedValueOnce(answer({ content: 'Tea.' }))
  const { screen } = await open(NotepadPanel)
  const text = page.getByRole('textbox', { name: 'Notebook' })
  await text.fill('Rain.')
  post.mockResolvedValueOnce(answer({ errorCode: 'NOTEPAD_CHANGED', content: 'Snow.' }, 409))
  await page.getByRole('button', { name: 'Save' }).click()
  await expect.element(text).toHaveValue('Snow.')
  await expect.element(page.getByText('Rain.')).toBeVisible()
  // `before` names the text that the typing started from, "Tea.", next to the new content.
  expect(post.mock.calls[0]![1]).toMatchObject({ data: { content: 'Rain.', before: 'Tea.' } })

  // What was typed before a reload had not seen the newest text either.
  await text.fill('Hail.')
  await screen.unmount()
  // "Hail." was typed over "Snow.", but the service now has "Fog.". The newest text takes the
  // field, and "Hail." joins the "Rain." that was already set aside.
  get.mockResolvedValue(answer({ content: 'Fog.' }))
  await open(NotepadPanel)
  await expect.element(text).toHaveValue('Fog.')
  await expect.element(page.getByText('Rain. Hail.')).toBeVisible()
  await page.getByRole('button', { name: 'Discard' }).click()
  // The first click only raises the question; this one answers it inside the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Discard' }).last().click()
  await expect.element(page.getByText('Rain. Hail.')).not.toBeInTheDocument()
  await expect.poll(() => localStorage).toHaveLength(0)
})

test('a notebook with every line that was typed over a newer text shows that text no more', async () => {
  get.mockResolvedValueOnce(answer({ content: 'Tea.' }))
  await open(NotepadPanel)
  const text = page.getByRole('textbox', { name: 'Notebook' })
  const save = page.getByRole('button', { name: 'Save' })
  const notice = page.getByText('changed on another device')
  // Sets aside two lines with words, "Rain." and "no", with an empty one between them.
  await text.fill('Rain.\n\nno')
  post.mockResolvedValueOnce(answer({ errorCode: 'NOTEPAD_CHANGED', content: 'Snow.' }, 409))
  await save.click()
  await expect.element(notice).toBeVisible()

  // From here each save succeeds and gets back the content it sent.
  post.mockImplementation((_, options) => Promise.resolve(answer(options!.data as object)))
  // A short line stands in other words, too.
  await text.fill('Snow.\nRain.\nnobody')
  await save.click()
  // Waits until the save is done. Without this, the notice could be found simply because the
  // answer hadn't come yet.
  await expect.element(save).toBeDisabled()
  await expect.element(notice).toBeVisible()
  // Now "Rain." and "no" both stand as whole lines. Their order has changed and the empty line is
  // missing, yet the notice goes.
  await text.fill('no\nSnow.\nRain.')
  await save.click()
  await expect.element(notice).not.toBeInTheDocument()
  await expect.poll(() => localStorage).toHaveLength(0)
})

test('a notebook that was saved without an answer takes what was typed since', async () => {
  // The first reading fills the panel; the second, which follows the lost save, fails too.
  get.mockResolvedValueOnce(answer({ content: 'Tea.' })).mockRejectedValueOnce(new Error('offline'))
  const { screen } = await open(NotepadPanel)
  const text = page.getByRole('textbox', { name: 'Notebook' })
  const save = page.getByRole('button', { name: 'Save' })
  post.mockRejectedValueOnce(new Error('offline'))
  await text.fill('Tea. Rain.')
  await save.click()
  // The second `get` shows that the panel tried to learn whether its save had arrived.
  await expect.poll(() => get.mock.calls).toHaveLength(2)

  // After a reload, too, it is known who has saved that.
  await text.fill('Tea. Rain. Snow.')
  await screen.unmount()
  get.mockResolvedValueOnce(answer({ content: 'Tea. Rain.' }))
  await open(NotepadPanel)
  await expect.element(text).toHaveValue('Tea. Rain. Snow.')

  // The refusal carries "Tea. Rain.", which is the panel's own unanswered save and no one else's
  // change. One click therefore leads to two posts: the refused one and its repeat.
  post.mockResolvedValueOnce(answer({ errorCode: 'NOTEPAD_CHANGED', content: 'Tea. Rain.' }, 409))
  post.mockResolvedValueOnce(answer({ content: 'Tea. Snow.' }))
  await text.fill('Tea. Snow.')
  await save.click()
  await expect.poll(() => localStorage).toHaveLength(0)
  const before = 'Tea. Rain.'
  // Call 0 was lost and call 1 refused; call 2 is the repeat, now based on the text that the
  // refusal brought.
  expect(post.mock.calls[2]![1]).toMatchObject({ data: { content: 'Tea. Snow.', before } })
})

test('a refused instruction stays in its field with the reason', async () => {
  get.mockResolvedValue(answer({ list: [] }))
  post.mockResolvedValueOnce(answer({ error: 'DIRECTIVE_INVALID_CHARS' }, 400))
  await open(DirectivesPanel)
  // The field and its button share the name "Add", so the role has to tell them apart.
  const field = page.getByRole('textbox', { name: 'Add' })
  await field.fill('<b>')
  await page.getByRole('button', { name: 'Add' }).click()
  await expect.element(page.getByRole('alert')).toHaveTextContent('< and > characters')
  await expect.element(field).toHaveValue('<b>')
})

test('instructions: one that is changed is still open after a reload', async () => {
  get.mockResolvedValue(answer({ list: [{ sourceId: 'd1', text: 'Be brief.', origin: 'manual' }] }))
  // A locator searches only when it is used, so it can be made before the field exists and serve
  // both mounts.
  const field = page.getByRole('textbox', { name: 'Edit' })
  const { screen } = await open(DirectivesPanel)
  await page.getByRole('button', { name: 'Edit' }).click()
  await field.fill('Be kind.')
  await screen.unmount()
  await open(DirectivesPanel)
  // Nobody clicks "Edit" after the second mount: the stored change opens the field by itself.
  await expect.element(field).toHaveValue('Be kind.')
})

test('context usage: an answer for the conversation before is not shown', async () => {
  const report = (estimatedTokens: number) =>
    answer({ items: [{ key: 'history', available: true, estimatedTokens }] })
  // Keeps the first request open until the test lets it answer, long after its panel has gone.
  let answerLate = (_: ReturnType<typeof answer>) => {}
  get.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)))
  const { room, screen } = await open(PromptBreakdownPanel)
  await screen.unmount()
  // The same room object moves on to `c2`, so a late answer for `c1` could still reach it.
  room.conversationId = 'c2'
  get.mockResolvedValueOnce(report(222))
  await open(PromptBreakdownPanel, room)
  await expect.element(page.getByRole('button', { name: /Chat History/ })).toHaveTextContent('222')
  answerLate(report(111))
  // Gives a wrongly accepted 111 the chance to be drawn before the check for 222.
  await nextTick()
  await expect.element(page.getByRole('button', { name: /Chat History/ })).toHaveTextContent('222')
})
