/*
 * Renders the dialogue box with hand-made views and puts others in their place, to check that
 * typed text, keyboard focus and the direction of the script hold up on a real page.
 */
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { render } from 'vitest-browser-vue'
import type { Game } from '../engine/Game'
import { newGameState } from '../engine/gameState'
import { newPlayView, type PlayView } from '../engine/view'
import DialogueBox from './DialogueBox.vue'

const game = {} as Game
const typing = (text: string, typed: string): PlayView => ({
  ...newPlayView(newGameState()),
  wait: { for: 'typing' },
  line: { kind: 'narration', characterId: '', characterName: '', text },
  typed,
})

test('a line is typed to its end on a page that the browser translates', async () => {
  const text = 'Rain, again.'
  const { container, rerender } = await render(DialogueBox, {
    props: { game, view: typing(text, 'Rain') },
  })
  const shown = container.querySelector('.text p')!
  // The browser takes each text out, and puts its own in its place.
  const translation = document.createElement('font')
  translation.textContent = 'Pluie'
  // The text node that was rendered is now off the page. An update that wrote only to that node
  // would leave the reader with the translated word.
  shown.firstChild!.replaceWith(translation)
  await rerender({ view: typing(text, 'Rain, again') })
  expect(shown.textContent).toBe('Rain, again')
})

test('keys read on from one place, also after an answer, and clicks leave no focus there', async () => {
  const waitingFor = (wait: PlayView['wait']) => ({ view: { ...typing('Rain.', ''), wait } })
  const { container, getByRole, rerender } = await render(DialogueBox, {
    props: { game, ...waitingFor({ for: 'tap' }) },
  })
  const next = getByRole('button')
  await next.click()
  expect(next.element()).not.toHaveFocus()
  const readOn = vi.fn()
  container.addEventListener('click', readOn)
  next.element().focus()
  // Holds Enter for three keydowns before letting go. Only one click may come of it, or a held key
  // would race through the lines.
  await userEvent.keyboard('{Enter>3/}')
  expect(readOn).toHaveBeenCalledOnce()
  await rerender(waitingFor({ for: 'typing' }))
  await expect.element(next).toHaveFocus()

  next.element().blur()
  // Focus is dropped by hand first, so that its return at the next wait can only come from the box
  // itself.
  await rerender(waitingFor({ for: 'choice', choices: [{ text: 'Stay' }] }))
  expect(next.element()).not.toHaveFocus()
  await rerender(waitingFor({ for: 'turn' }))
  await expect.element(next).toHaveFocus()
})

test('Arabic is typed from the right', async () => {
  const text = 'مرحباً! هل عندكم croissant طازج اليوم؟'
  const { container } = await render(DialogueBox, { props: { game, view: typing(text, text) } })
  const { right, top } = container.querySelector('.text p')!.getBoundingClientRect()
  // Offset 0, the first letter, must be at the right edge. In a left-to-right paragraph the Latin
  // word would have the first Arabic words on its left.
  expect(document.caretPositionFromPoint(right - 2, top + 9)?.offset).toBe(0)
})
