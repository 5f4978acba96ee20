/*
 * Taps quickly where a new choice has just appeared and expects nothing to be chosen, then lets
 * time pass and expects the same choice to work. The clock is faked, so the waits between the taps
 * cost no real time.
 */
import { expect, onTestFinished, test, vi } from 'vitest'
import { render } from 'vitest-browser-vue'
import { loadTexts } from '@/i18n'
import type { Game } from '../engine/Game'
import { newGameState } from '../engine/gameState'
import type { Play } from '../engine/Play'
import '@/ui/base.css'
import ChoiceMenu from './ChoiceMenu.vue'

test('a tap that was meant for the line before chooses nothing', async () => {
  await loadTexts(['novels'])
  const choices = [{ text: 'Stay' }]
  const play = {
    view: { wait: { for: 'choice', choices }, gameState: newGameState() },
    choose: vi.fn(),
  }
  const game = { open: vi.fn() }
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'performance'] })
  onTestFinished(() => void vi.useRealTimers())
  const screen = await render(ChoiceMenu, {
    props: { play: play as unknown as Play, game: game as unknown as Game },
  })
  const stay = screen.getByRole('button', { name: 'Stay' })
  const { x, y } = stay.element().getBoundingClientRect()
  for (let tap = 0; tap < 3; tap++) {
    // The target is looked up afresh for each tap, because an element without pointer events is
    // passed over and the tap lands on what lies beneath. Events dispatched straight on the button
    // would reach it whatever its style.
    const touched = document.elementFromPoint(x + 9, y + 9)!
    touched.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }))
    touched.dispatchEvent(new MouseEvent('click', { bubbles: true }))
    await vi.advanceTimersByTimeAsync(300)
  }
  expect(play.choose).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(600)
  await expect.poll(() => getComputedStyle(stay.element()).pointerEvents).toBe('auto')
  await stay.click()
  expect(play.choose).toHaveBeenCalledExactlyOnceWith(choices[0])
})
