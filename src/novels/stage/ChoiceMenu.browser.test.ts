import { expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { loadTexts } from '@/i18n'
import type { Game } from '../engine/Game'
import { newGameState } from '../engine/gameState'
import type { Play } from '../engine/Play'
import ChoiceMenu from './ChoiceMenu.vue'

test('a tap that was meant for the line before chooses nothing', async () => {
  await loadTexts(['novels'])
  const choices = [{ text: 'Stay' }]
  const play = {
    view: { wait: { for: 'choice', choices }, gameState: newGameState() },
    choose: vi.fn(),
  }
  const game = { open: vi.fn() }
  const screen = await render(ChoiceMenu, {
    props: { play: play as unknown as Play, game: game as unknown as Game },
  })
  const buttons = [...screen.container.querySelectorAll('button')]
  for (const button of buttons) button.click()
  expect([play.choose, game.open].map(({ mock }) => mock.calls.length)).toEqual([0, 0])
  await screen.getByRole('button', { name: 'Stay' }).click()
  expect(play.choose).toHaveBeenCalledExactlyOnceWith(choices[0])
})
