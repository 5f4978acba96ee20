import { watchLine } from './line'

/**
 * Pictures that did not come are marked, which hides them (see `base.css`), and load once more
 * whenever the line is back.
 */
export function mendLostPictures() {
  const mark = (isLost: boolean) => (event: Event) => {
    if (event.target instanceof HTMLImageElement) event.target.toggleAttribute('data-lost', isLost)
  }
  document.addEventListener('error', mark(true), true)
  document.addEventListener('load', mark(false), true)
  watchLine(() => {
    for (const picture of document.querySelectorAll<HTMLImageElement>('img[data-lost]'))
      // The same address again is a new attempt.
      picture.src = String(picture.src)
  })
}
