import { watchLine } from './line'

/** Loads the pictures that did not come once more, whenever the line is back. */
export function reloadLostPictures() {
  watchLine(() => {
    for (const picture of document.images)
      // The same address again is a new attempt.
      if (picture.complete && !picture.naturalWidth) picture.src = String(picture.src)
  })
}
