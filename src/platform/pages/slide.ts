import { savesPower, wantsLessMotion } from '../systemTheme'

/** A page that opens comes in from the right, one that closes goes out there again. */
export type Slide = 'in' | 'out'

let latest: ViewTransition | undefined

/**
 * Changes the pages with the movement that PageStack.vue describes, where there is to be any.
 * Resolves when the change is made: the movement holds up nobody, and the next one ends it.
 */
export async function slide(direction: Slide | undefined, change: () => Promise<void>) {
  if (!direction || wantsLessMotion() || savesPower() || !document.startViewTransition)
    return change()
  const root = document.documentElement
  root.dataset.slide = direction
  const movement = (latest = document.startViewTransition(change))
  // Skipped, because the next one has begun or nobody looks.
  movement.ready.catch(() => {})
  void movement.finished.finally(() => {
    if (movement === latest) delete root.dataset.slide
  })
  await movement.updateCallbackDone
}
