/*
 * Tries the layers that open over a page, ActionSheet, BottomSheet and ModalLayer, with keys,
 * pointer events and changes of the viewport. The provided page is shared by the tests, and
 * switching its visible flag plays the part of another page coming to the front. Where a gesture
 * or a keyboard on the screen can't be had for real, events are dispatched by hand or the
 * browser's measurements are replaced.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { page as browser, userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { defineComponent, h, ref, shallowReactive, toHandlers } from 'vue'
import { loadTexts } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import type { OpenPage } from '@/platform/pages/openPages'
import { useLongPress } from '../taps/useLongPress'
import ActionSheet from './ActionSheet.vue'
import BottomSheet from './BottomSheet.vue'
import ModalLayer from './ModalLayer.vue'
import { toast } from './toast'
import VelmModalContainer from './VelmModalContainer.vue'

const page = shallowReactive({ visible: true, refusals: new Set<() => boolean | void>() })
const global = { provide: { [pageKey as symbol]: page as unknown as OpenPage } }

beforeEach(async () => {
  // One test hides the shared page; if it failed midway, the layers of the next would stay shut.
  page.visible = true
  await loadTexts(['shared'])
})

test('the keyboard opens an action sheet, chooses and comes back', async () => {
  const onSelect = vi.fn()
  const actions = [{ name: 'Share' }, { name: 'Pin', disabled: true }, { name: 'Delete' }]
  const show = ref(false)
  const Screen = defineComponent(() => () => [
    h('button', { onClick: () => (show.value = true) }, 'More'),
    h(ActionSheet, {
      show: show.value,
      title: 'Chat',
      actions,
      'onUpdate:show': (value: boolean) => (show.value = value),
      onSelect,
    }),
  ])
  const screen = await render(Screen, { global })
  await userEvent.keyboard('{Tab}{Enter}')
  // With no autofocus inside, the dialog itself gets the focus, so the first Tab leads to the
  // first action.
  await expect.element(screen.getByRole('dialog', { name: 'Chat' })).toHaveFocus()
  await userEvent.keyboard('{Tab}')
  await expect.element(screen.getByRole('button', { name: 'Share' })).toHaveFocus()
  // One Tab goes from Share past the disabled Pin to Delete. The index handed over is still 2, its
  // place in the full list.
  await userEvent.keyboard('{Tab}{Enter}')
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(actions[2], 2)
  await expect.element(screen.getByRole('button', { name: 'More' })).toHaveFocus()
})

test('a sheet that is pulled down far enough goes away', async () => {
  const onClose = vi.fn()
  const screen = await render(BottomSheet, {
    global,
    props: { show: true, title: 'Rename', pullToClose: 90, 'onUpdate:show': onClose },
  })
  const grip = screen.getByRole('heading', { name: 'Rename' }).element()
  // Plays a whole pull with one pointer: down, a move to half the distance, a move to all of it,
  // and up. A pull of 90 goes through 145 to 190.
  const pull = (distance: number) => {
    const pointer = (type: string, clientY: number) =>
      grip.dispatchEvent(
        new PointerEvent(type, {
          clientX: 100,
          clientY,
          isPrimary: true,
          pointerId: 1,
          bubbles: true,
        }),
      )
    pointer('pointerdown', 100)
    pointer('pointermove', 100 + distance / 2)
    pointer('pointermove', 100 + distance)
    pointer('pointerup', 100 + distance)
  }
  // The limit itself counts: 89 of 90 leaves the sheet open, 90 closes it.
  pull(89)
  expect(onClose).not.toHaveBeenCalled()
  pull(90)
  expect(onClose).toHaveBeenCalledExactlyOnceWith(false)
})

const layers = { 'a sheet': BottomSheet, 'any other layer': ModalLayer }

test.each(Object.entries(layers))('%s steps aside for another page', async (_, Layer) => {
  const show = ref(false)
  const Screen = defineComponent(() => () => [
    h(Layer as typeof ModalLayer, { show: show.value }, () => h('input', { 'aria-label': 'Name' })),
    h(VelmModalContainer),
  ])
  const screen = await render(Screen, { global })
  // What stands there from the start is moved by the test’s own frame, and no longer modal.
  show.value = true
  await screen.getByRole('textbox', { name: 'Name' }).fill('Harbour')
  toast('Too short')
  // The toast is looked for inside the dialog, since everything outside a modal one is inert and a
  // screen reader would miss it there.
  const notice = screen.getByRole('dialog').getByRole('status')
  await expect.element(notice).toHaveTextContent('Too short')

  expect(document.querySelector(':modal')).not.toBeNull()
  // Only the page is hidden here; show stays true, so the layer has to come back by itself.
  page.visible = false
  await expect.poll(() => document.querySelector(':modal')).toBeNull()
  page.visible = true
  await expect.element(screen.getByRole('dialog')).toBeVisible()
  // The typed name is still there, so stepping aside must not discard the content of the layer.
  await expect.element(screen.getByRole('textbox', { name: 'Name' })).toHaveValue('Harbour')
})

test('what is tapped, pulled or scrolled on a sheet leaves alone what it stands in', async () => {
  const reached: string[] = []
  const kinds = ['click', 'pointerdown', 'touchstart', 'wheel']
  const note = ({ type }: Event) => void reached.push(type)
  // Turns the kinds into listener props for the surrounding div, click into onClick for instance,
  // so whatever bubbles out of the sheet is noted.
  const listeners = toHandlers(Object.fromEntries(kinds.map((kind) => [kind, note])))
  const Screen = () => h('div', listeners, h(BottomSheet, { show: true, title: 'Rename' }))
  const screen = await render(Screen, { global })
  const scrim = screen.container.querySelector('.scrim')!
  // The scrim is tried as well as the sheet's heading, because a tap beside the sheet must not get
  // through either.
  for (const part of [screen.getByRole('heading').element(), scrim])
    for (const kind of kinds) part.dispatchEvent(new Event(kind, { bubbles: true }))
  expect(reached).toEqual([])
})

test('what a held finger has opened stays when it is lifted', async () => {
  const show = ref(false)
  const Screen = defineComponent(() => {
    // The first callback is for a tap and does nothing; the second, for a hold, opens the layer.
    const press = useLongPress(
      () => {},
      () => (show.value = true),
    )
    const close = () => (show.value = false)
    return () => [
      h('button', toHandlers(press), 'Hold'),
      h(ModalLayer, { show: show.value, label: 'Menu', onClose: close }),
    ]
  })
  const screen = await render(Screen, { global })
  const button = screen.getByRole('button', { name: 'Hold' }).element()
  const finger = { pointerType: 'touch', bubbles: true }
  // No pointerup follows yet: the finger stays down until the hold has opened the menu.
  button.dispatchEvent(new PointerEvent('pointerdown', finger))
  await expect.element(screen.getByRole('dialog', { name: 'Menu' })).toBeVisible()
  // Until then nothing in it can be touched.
  await Promise.all(document.getAnimations().map(({ finished }) => finished))
  // The finger is lifted over the button, which the modal layer covers by now. Neither this nor
  // the click after it may count as a tap that closes the menu.
  button.dispatchEvent(new PointerEvent('pointerup', finger))
  // An iPhone ends a long press with a click on whatever lies there by then.
  document.elementFromPoint(100, 100)!.dispatchEvent(new MouseEvent('click', { bubbles: true }))
  expect(show.value).toBe(true)
})

test.each([
  ['a height that was rounded', true, 1],
  ['the rest of a closed keyboard', true, 48],
  ['a keyboard', false, 200],
])('above %s, a phone held flat shows the title of a sheet: %s', async (_, isThere, covered) => {
  await browser.viewport(844, 390)
  const view = vi.spyOn(VisualViewport.prototype, 'height', 'get')
  // Plays a keyboard that covers the lower part of the screen: with 390 pixels of height, the
  // three cases leave 389, 342 and 190. Only the last is to be taken for a keyboard.
  view.mockReturnValue(document.documentElement.clientHeight - covered)
  // Runs after a failure too. The second resize event lets listeners read the true height again
  // before the next test.
  onTestFinished(async () => {
    view.mockRestore()
    visualViewport!.dispatchEvent(new Event('resize'))
    await browser.viewport(390, 844)
  })
  const screen = await render(BottomSheet, { global, props: { show: true, title: 'Rename' } })
  // A replaced getter sends no event of its own, so the sheet has to be told to measure again.
  visualViewport!.dispatchEvent(new Event('resize'))
  // The title stays in the document in all three cases; what changes is whether it is rendered.
  await expect.poll(() => screen.getByText('Rename').element().checkVisibility()).toBe(isThere)
})
