import { onReturn } from './foreground'

/** Whether the last call got no answer. */
let isDown = false
const hooks = new Set<() => void>()

/** Every call tells here how it ended. */
export function noteCall(outcome: 'answered' | 'lost') {
  const isBack = isDown && outcome === 'answered'
  isDown = outcome === 'lost'
  if (isBack) for (const hook of [...hooks]) hook()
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
