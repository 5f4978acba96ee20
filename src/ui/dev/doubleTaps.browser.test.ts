/*
 * Opens each kind of dialog from DevPage, double-taps the button that closes it and records where
 * the four events land. The first tap may already close the dialog, so the second could fall
 * through to the page. The dialogs are drawn by VelmModalContainer, which is why both are mounted
 * together.
 */
import { beforeEach, expect, test } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import { createPinia } from 'pinia'
import { defineComponent, h, shallowReactive } from 'vue'
import { loadTexts } from '@/i18n'
import { pageKey } from '@/platform/pages/hooks'
import VelmModalContainer from '../dialogs/VelmModalContainer.vue'
import DevPage from './DevPage.vue'

const scroller = document.documentElement
const page = shallowReactive({ visible: true, refusals: new Set(), query: {}, scroller })
const global = { plugins: [createPinia()], provide: { [pageKey as symbol]: page } }
const Screen = defineComponent(() => () => [h(DevPage), h(VelmModalContainer)])

beforeEach(() => loadTexts(['shared']))

test.each([
  ['Question', 'Confirm'],
  ['Dangerous', 'Cancel'],
  ['Notice', 'OK'],
  ['Actions', 'Share'],
  ['Actions', 'Cancel'],
  ['Dates', 'OK'],
  ['View', 'Close'],
])('the second tap on what closes "%s" touches nothing beneath', async (opener, closer) => {
  const screen = await render(Screen, { global })
  await screen.getByRole('button', { name: opener, exact: true }).click()
  const button = screen.getByRole('dialog').getByRole('button', { name: closer, exact: true })
  const beneath: Element[] = []
  let touches = 0
  const note = ({ target }: Event) => {
    const touched = target as Element
    touches++
    if (!touched.closest('dialog') && screen.container.contains(touched)) beneath.push(touched)
  }
  const kinds = ['pointerdown', 'click'] as const
  // Listening on the document in the capture phase sees an event before a handler further down can
  // stop it.
  for (const kind of kinds) document.addEventListener(kind, note, true)
  await userEvent.dblClick(button)
  for (const kind of kinds) document.removeEventListener(kind, note, true)
  // Two taps give two pointerdowns and two clicks. The count of 4 proves that the second tap
  // arrived somewhere, without which an empty list would mean little.
  expect([touches, beneath]).toEqual([4, []])
  await expect.element(screen.getByRole('dialog')).not.toBeInTheDocument()
})
