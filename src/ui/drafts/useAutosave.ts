import { onAway } from '@/platform/foreground'
import { onUnload } from '@/platform/pages'

/** How long the user must have stopped typing. */
const pause = 800

/** Saves what is typed on the page: a pause after the last change, and at once when the user leaves. */
export function useAutosave(save: () => void) {
  let pending: ReturnType<typeof setTimeout> | undefined

  function cancel() {
    clearTimeout(pending)
    pending = undefined
  }

  function changed() {
    cancel()
    pending = setTimeout(savePending, pause)
  }

  function savePending() {
    if (!pending) return
    cancel()
    save()
  }

  // The app may never come back from where its user goes, nor does a reload wait.
  onUnload(onAway(savePending))
  onUnload(savePending)

  return { changed, cancel }
}
