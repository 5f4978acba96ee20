import { answerDialog, shownDialog } from './dialog'
import { closePictures, shownPictures } from './pictureViewer'

/** Dismisses the question or the pictures on the screen. False when there are none. */
export function closeOverlay(): boolean {
  const isOpen = !!(shownDialog() ?? shownPictures())
  if (shownDialog()) answerDialog('dismissed')
  else closePictures()
  return isOpen
}
