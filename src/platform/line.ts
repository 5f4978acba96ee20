import { onReturn } from './foreground'

/** Whether the last call got no answer. */
let isDown = false
const hooks = new Set<() => void>()

/**
 * In milliseconds. Hooks are called no more often: if one address is silent while others answer,
 * each of those answers would start another try there.
 */
const rest = 5000
let isResting = false
let isDue = false

function tell() {
  isDue = isResting
  if (isResting) return
  isResting = true
  setTimeout(() => {
    isResting = false
    if (isDue) tell()
  }, rest)
  for (const hook of [...hooks]) hook()
}

/** Every call tells here how it ended. */
export function noteCall(outcome: 'answered' | 'lost') {
  const isBack = isDown && outcome === 'answered'
  isDown = outcome === 'lost'
  if (isBack) tell()
}

/** Calls when something is answered again, and with every return of `onReturn`. Returns its end. */
export function watchLine(back: () => void): () => void {
  hooks.add(back)
  const stop = onReturn(back)
  return () => {
    hooks.delete(back)
    stop()
  }
}
