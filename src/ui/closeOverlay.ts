import { answerDialog, openDialog } from './dialog'
import { closePictures, openPictures } from './pictureViewer'

/** Dismisses the question or the pictures on the screen. False when there are none. */
export function closeOverlay(): boolean {
  const isOpen = !!(openDialog() ?? openPictures())
  if (openDialog()) answerDialog('dismissed')
  else closePictures()
  return isOpen
}
