import type { Piece } from './words'

export type Pen = CanvasRenderingContext2D

/** A part of the poster: its height is known before anything is drawn. */
export interface Block {
  height: number
  draw(top: number): void
}

export interface TextStyle {
  size: number
  weight?: 400 | 600 | 700
  color: string
  /** That of asides; they are in italics. */
  softColor?: string
  isItalic?: boolean
}

/** Behind white text. Lighter than the night below the picture, or nothing would hold the words there. */
export const pane = 'rgba(30, 29, 36, 0.8)'

const family =
  "-apple-system, 'Segoe UI', Roboto, 'Noto Sans', Arial, 'Apple Color Emoji', 'Segoe UI Emoji', 'Noto Color Emoji', 'Noto Sans CJK SC', 'Noto Sans SC', system-ui, sans-serif"

/** Chooses font and colour for what is measured or written next. */
export function take(pen: Pen, style: TextStyle, isAside = false) {
  const slant = isAside || style.isItalic ? 'italic ' : ''
  pen.font = `${slant}${style.weight ?? 400} ${style.size}px ${family}`
  pen.fillStyle = (isAside && style.softColor) || style.color
}

export function write(pen: Pen, text: string, style: TextStyle, left: number, middle: number) {
  take(pen, style)
  pen.textBaseline = 'middle'
  pen.fillText(text, left, middle)
}

export function writeLine(
  pen: Pen,
  line: readonly Piece[],
  style: TextStyle,
  left: number,
  middle: number,
) {
  pen.textBaseline = 'middle'
  for (const { text, isAside } of line) {
    take(pen, style, isAside)
    pen.fillText(text, left, middle)
    left += pen.measureText(text).width
  }
}

/** Cut where it gets too wide. */
export function shortened(pen: Pen, text: string, style: TextStyle, width: number): string {
  take(pen, style)
  if (pen.measureText(text).width <= width) return text
  const signs = [...text]
  while (signs.length && pen.measureText(`${signs.join('')}…`).width > width) signs.pop()
  return `${signs.join('')}…`
}

export interface Box {
  left: number
  top: number
  width: number
  height: number
}

export function fillBox(
  pen: Pen,
  { left, top, width, height }: Box,
  fill: Pen['fillStyle'],
  radius: number | number[] = 0,
) {
  pen.beginPath()
  pen.roundRect(left, top, width, height, radius)
  pen.fillStyle = fill
  pen.fill()
}

/** Fills the box with the picture; what is too much is cut off at the sides or below. */
export function drawPicture(pen: Pen, picture: HTMLImageElement, box: Box) {
  // Some drawings have no size of their own.
  const naturalWidth = picture.naturalWidth || box.width
  const naturalHeight = picture.naturalHeight || box.height
  const scale = Math.max(box.width / naturalWidth, box.height / naturalHeight)
  const width = naturalWidth * scale
  pen.save()
  pen.beginPath()
  pen.rect(box.left, box.top, box.width, box.height)
  pen.clip()
  const left = box.left + (box.width - width) / 2
  pen.drawImage(picture, left, box.top, width, naturalHeight * scale)
  pen.restore()
}

interface Disc {
  left: number
  top: number
  size: number
  ring?: { width: number; color: string }
}

export function drawAvatar(
  pen: Pen,
  picture: HTMLImageElement | undefined,
  { left, top, size, ring }: Disc,
) {
  const disc = () => {
    pen.beginPath()
    pen.arc(left + size / 2, top + size / 2, size / 2, 0, 2 * Math.PI)
  }
  pen.save()
  disc()
  pen.clip()
  if (picture) drawPicture(pen, picture, { left, top, width: size, height: size })
  pen.restore()
  if (!ring) return
  disc()
  pen.lineWidth = ring.width
  pen.strokeStyle = ring.color
  pen.stroke()
}
