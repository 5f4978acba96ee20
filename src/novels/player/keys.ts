/*
 * Turns a key press into at most one action on the game. The browser's own response is held back
 * only when an action was found, so other keys and shortcuts keep working.
 */
import type { Game } from '../engine/Game'

/** A novel played by keyboard. Nothing listens to keys yet. */
export function handleKeyPress(event: KeyboardEvent, game: Game) {
  const { target, key } = event
  // Space and Enter must stay usable while the player types.
  if (target instanceof HTMLElement && target.matches('input, textarea')) return
  const isCommand = event.ctrlKey || event.metaKey
  const action = isCommand ? commandOf(key, game) : actionOf(key, game)
  if (!action) return
  event.preventDefault()
  action()
}

function commandOf(key: string, game: Game) {
  if (key.toLowerCase() === 's') return () => void game.saves.quickSave()
  if (key.toLowerCase() === 'l') return () => void game.saves.quickLoad()
  return undefined
}

function actionOf(key: string, game: Game) {
  const { layer } = game.view
  if (key === ' ' || key === 'Enter') return () => game.play.tap()
  // Escape closes the history or the menu; from anywhere else it leads to the menu.
  if (key === 'Escape')
    return () => (game.view.layer = layer === 'history' || layer === 'menu' ? undefined : 'menu')
  if (key.toLowerCase() === 'h') return () => game.open('history')
  return undefined
}
