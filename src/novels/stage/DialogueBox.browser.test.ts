import { expect, test } from 'vitest'
import { render } from 'vitest-browser-vue'
import type { Game } from '../engine/Game'
import { newGameState } from '../engine/gameState'
import { newPlayView, type PlayView } from '../engine/view'
import DialogueBox from './DialogueBox.vue'

test('a line is typed to its end on a page that the browser translates', async () => {
  const line = {
    kind: 'narration',
    characterId: '',
    characterName: '',
    text: 'Rain, again.',
  } as const
  const typing = (typed: string): PlayView => ({
    ...newPlayView(newGameState()),
    wait: { for: 'typing' },
    line,
    typed,
  })
  const { container, rerender } = await render(DialogueBox, {
    props: { game: {} as Game, view: typing('Rain') },
  })
  const shown = container.querySelector('.text p')!
  // The browser takes each text out, and puts its own in its place.
  const translation = document.createElement('font')
  translation.textContent = 'Pluie'
  shown.firstChild!.replaceWith(translation)
  await rerender({ view: typing('Rain, again') })
  expect(shown.textContent).toBe('Rain, again')
})
