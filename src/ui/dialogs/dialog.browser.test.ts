/*
 * Runs the dialog functions against a mounted VelmModalContainer, with real focus, keys and
 * clicks. A call such as askDialog puts its question into state shared by the module, the
 * container draws it, and a button, Escape, a tap beside it, a newer question or a change of page
 * settles the promise. The tests therefore start a question without awaiting it, act on the
 * screen, and only then await the answer.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { defineComponent, h } from 'vue'
import { loadTexts } from '@/i18n'
import type { PageRoute } from '@/platform/pages'
import { pageFor, stack } from '@/platform/pages/openPages'
import { answerDialog, askDialog, modal, useCustomDialog } from './dialog'
import { toast } from './toast'
import VelmModalContainer from './VelmModalContainer.vue'

const { $customAlert, $customConfirm } = useCustomDialog()

const Screen = defineComponent(() => () => [
  h('button', { onClick: () => void askDialog({ content: 'Leave?' }) }, 'Open'),
  h(VelmModalContainer),
])

beforeEach(async () => {
  // The open question lives in the module and outlasts a test, so one left unanswered would show
  // up in the next.
  answerDialog('dismissed')
  await loadTexts(['shared'])
})

test('a plain question has the usual title and buttons, and three answers', async () => {
  const screen = await render(Screen)
  // The locator is looked up anew at each use, so it serves all three questions, though no dialog
  // is open yet.
  const dialog = screen.getByRole('dialog', { name: 'Tip' })

  const confirmed = askDialog({ content: 'Leave?' })
  await expect.element(dialog).toHaveTextContent('Leave?')
  await dialog.getByRole('button', { name: 'Confirm' }).click()
  expect(await confirmed).toBe('confirmed')

  const cancelled = askDialog({ content: 'Leave?' })
  await dialog.getByRole('button', { name: 'Cancel' }).click()
  expect(await cancelled).toBe('cancelled')

  const dismissed = askDialog({ content: 'Leave?' })
  // Escape goes to whatever has the focus, so the dialog has to be up before the key is pressed.
  await expect.element(dialog).toBeVisible()
  await userEvent.keyboard('{Escape}')
  expect(await dismissed).toBe('dismissed')
  await expect.element(dialog).not.toBeInTheDocument()
})

test('the keyboard stays inside and returns to where it came from', async () => {
  const screen = await render(Screen)
  const opener = screen.getByRole('button', { name: 'Open' })
  ;(opener.element() as HTMLElement).focus()
  await userEvent.keyboard('{Enter}')
  const confirm = screen.getByRole('button', { name: 'Confirm' })
  await expect.element(confirm).toHaveFocus()
  // Three steps are more than the two buttons, so the focus would have left a dialog that doesn't
  // hold it.
  await userEvent.keyboard('{Tab}{Tab}{Tab}')
  expect(opener.element()).not.toBe(document.activeElement)
  await userEvent.keyboard('{Escape}')
  await expect.element(opener).toHaveFocus()
})

test('a tap beside the dialog closes it only where that is allowed', async () => {
  const screen = await render(Screen)
  const beside = () =>
    userEvent.click(document.querySelector('.scrim')!, { position: { x: 5, y: 5 } })

  const notice = vi.fn()
  void modal.alert('Saved').then(notice)
  await expect.element(screen.getByRole('button', { name: 'OK' })).toBeVisible()
  await beside()
  // The alert of modal sets no maskClosable, unlike the two page dialogs below, which pageDialog
  // makes closable.
  expect(notice).not.toHaveBeenCalled()
  await screen.getByRole('button', { name: 'OK' }).click()
  await expect.poll(() => notice).toHaveBeenCalled()

  // The expectation is attached before the tap, so the rejection has a handler by the time it
  // happens.
  const declined = expect($customConfirm('Delete?')).rejects.toBeUndefined()
  await expect.element(screen.getByText('Delete?')).toBeVisible()
  await beside()
  await declined

  const own = $customAlert('Done')
  await expect.element(screen.getByText('Done')).toBeVisible()
  await beside()
  await own
})

test('the second tap of a double tap answers nothing', async () => {
  const screen = await render(Screen)
  const answer = vi.fn()
  void askDialog({ content: 'Delete?' }).then(answer)
  // Waits only until the dialog is modal, not until it takes taps: the click has to come that
  // early to count as the second of a double tap.
  await vi.waitFor(() => expect(document.querySelector(':modal')).not.toBeNull())
  // The click goes to whatever lies at that point, as a finger's would. Calling click on the
  // button itself would pass by anything that covers it.
  const { x, y } = screen.getByRole('button', { name: 'Confirm' }).element().getBoundingClientRect()
  ;(document.elementFromPoint(x + 20, y + 10) as HTMLElement).click()
  // An answer would reach the callback in a later microtask, so a check made at once would prove
  // nothing.
  await new Promise((resolve) => setTimeout(resolve, 20))
  expect(answer).not.toHaveBeenCalled()
})

test('a newer question dismisses the older one and takes the focus afresh', async () => {
  const screen = await render(Screen)
  const first = modal.confirm('Delete your account?')
  // The next question is asked as soon as the first is confirmed, so one dialog follows directly
  // on the other. As a dangerous one it has to put the focus on Cancel, not leave it where Confirm
  // was.
  const second = first.then(() => askDialog({ content: 'Really?', dangerous: true }))
  await screen.getByRole('button', { name: 'Confirm' }).click()
  await expect.element(screen.getByText('Really?')).toBeVisible()
  await expect.element(screen.getByRole('button', { name: 'Cancel' })).toHaveFocus()

  const third = askDialog({ content: 'Something else' })
  // askDialog dismisses the open question before it shows its own, so this settles without any
  // input.
  expect(await second).toBe('dismissed')
  await userEvent.keyboard('{Escape}')
  expect(await third).toBe('dismissed')
})

test('a question ends with its page, a toast stays', async () => {
  const screen = await render(Screen)
  const answer = askDialog({ content: 'Leave?' })
  toast('Saved')
  await expect.element(screen.getByText('Leave?')).toBeVisible()
  // Another page on top of the stack is what counts as leaving; the question doesn't set
  // outlivesPage.
  stack.value = [pageFor({ path: 'pages/mine/help' } as PageRoute, '/pages/mine/help')]
  expect(await answer).toBe('dismissed')
  await expect.element(screen.getByText('Leave?')).not.toBeInTheDocument()
  await expect.element(screen.getByText('Saved')).toBeVisible()
})

test('a notice without content is refused', async () => {
  // Undefined is no string, so pageDialog tries to take fields from it and throws. Inside an async
  // function that becomes a rejection, and no empty dialog opens.
  await expect($customAlert(undefined as never)).rejects.toBeInstanceOf(TypeError)
})

test('a notice that nobody can have seen is not closed by a tap beside it', async () => {
  await render(Screen)
  void $customAlert('Not enough credits')
  const layer = await vi.waitFor(() => document.querySelector<HTMLElement>('dialog:modal')!.style)
  // The wait for a double tap is over before that for the eyes.
  layer.animation = 'none'
  const scrim = document.querySelector('.scrim')
  // The dialog is already modal, yet a tap in the corner doesn't reach the scrim. Only after a
  // further wait does it become the topmost element there.
  expect(document.elementFromPoint(5, 5)).not.toBe(scrim)
  await vi.waitFor(() => expect(document.elementFromPoint(5, 5)).toBe(scrim))
})
