/*
 * Paints the lowest layer of the poster and the header on top of it, in units of a poster 750
 * wide. `drawBackdrop` covers the whole height, so it has to run before anything else is drawn;
 * `drawHeader` then lays its bar over the darkened top.
 */
import { drawAvatar, drawPicture, fillBox, pane, shortened, write, type Pen } from './pen'
import type { PosterPictures } from './pictures'

const width = 750
/** As tall as a phone's screen; a longer poster goes on in black. */
const pictureHeight = 1333

/** The role's picture, which fades into the night below it. */
export function drawBackdrop(pen: Pen, height: number, background?: HTMLImageElement) {
  fillBox(pen, { left: 0, top: 0, width, height }, '#000')
  if (background) {
    drawPicture(pen, background, { left: 0, top: 0, width, height: pictureHeight })
    // Runs from 1133 to 1533 and is fully black from its middle on, at 1333, where the picture
    // ends, so no edge shows.
    const fade = pen.createLinearGradient(0, pictureHeight - 200, 0, pictureHeight + 200)
    for (const [at, strength] of [
      [0, 0],
      [0.4, 0.4],
      [0.5, 1],
      [1, 1],
    ] as const)
      fade.addColorStop(at, `rgba(0, 0, 0, ${strength})`)
    fillBox(pen, { left: 0, top: pictureHeight - 200, width, height: 400 }, fade)
  }
  const shade = pen.createLinearGradient(0, 0, 0, 200)
  shade.addColorStop(0, 'rgba(0, 0, 0, 0.6)')
  shade.addColorStop(1, 'rgba(0, 0, 0, 0)')
  fillBox(pen, { left: 0, top: 0, width, height: 200 }, shade)
}

export function drawHeader(pen: Pen, roleName: string, { avatar }: PosterPictures) {
  fillBox(pen, { left: 24, top: 30, width: width - 48, height: 88 }, pane, 16)
  const ring = { width: 2, color: 'rgba(255, 255, 255, 0.5)' }
  // Bar, avatar and name share the middle 74: 30 + 88 / 2 and 46 + 56 / 2.
  drawAvatar(pen, avatar, { left: 44, top: 46, size: 56, ring })
  const style = { size: 26, weight: 600, color: '#fff' } as const
  write(pen, shortened(pen, `Chat with ${roleName}`, style, 520), style, 114, 74)
}
