import { shallowRef } from 'vue'

interface OpenPictures {
  pictures: readonly string[]
  start: number
}

const current = shallowRef<OpenPictures>()

/** The pictures on the screen, drawn by PictureViewer. */
export const openPictures = () => current.value

/** Shows pictures over the whole screen, beginning with one of them. */
export function viewPictures(pictures: readonly string[], start = 0) {
  if (pictures.length) current.value = { pictures, start }
}

export function closePictures() {
  current.value = undefined
}
