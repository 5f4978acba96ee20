import { shallowRef } from 'vue'

interface ShownPictures {
  pictures: readonly string[]
  start: number
}

const current = shallowRef<ShownPictures>()

/** The pictures on the screen, drawn by PictureViewer. */
export const shownPictures = () => current.value

/** Shows pictures over the whole screen, beginning with one of them. */
export function viewPictures(pictures: readonly string[], start = 0) {
  if (pictures.length) current.value = { pictures, start }
}

export function closePictures() {
  current.value = undefined
}
