/*
 * Lays out a chat as bubbles, to be drawn later. `dialog` turns each message into a block by
 * `bubble`, which breaks the text into lines and fixes width and height at once, because the
 * poster sizes its canvas by the sum before `draw` runs. Resizing a canvas resets its pen, so
 * drawing sets font and colour anew.
 */
import { linesOf } from './lines'
import { drawAvatar, fillBox, pane, take, write, writeLine, type Block, type Pen } from './pen'
import type { PosterPictures } from './pictures'
import { piecesOf, splitAction, wordsOf } from './words'

export interface PosterMessage {
  content: string
  isUser: boolean
}

interface Speaker {
  roleName: string
  pictures: PosterPictures
}

const [leftEdge, rightEdge] = [24, 726]
const avatarSize = 64
const besideAvatar = avatarSize + 14
/**
 * Includes the padding, which leaves 536 for text. Even a full bubble stops short of the other
 * edge: 24 + 78 + 580 is 682, below 726.
 */
const widest = 580
const padding = { x: 22, y: 18 }
const [above, below] = [16, 20]
const line = { text: 24 * 1.6, action: 20 * 1.5, name: 24 }
const actionGap = 8

const looks = {
  user: {
    fill: 'rgba(254, 216, 128, 0.95)',
    corners: [20, 20, 6, 20],
    text: { size: 24, color: '#1a1a1a', softColor: 'rgba(26, 26, 26, 0.64)' },
    action: { size: 20, color: 'rgba(26, 26, 26, 0.6)', isItalic: true },
  },
  role: {
    fill: pane,
    corners: [20, 20, 20, 6],
    text: { size: 24, color: '#fff', softColor: 'rgba(255, 255, 255, 0.72)' },
    action: { size: 20, color: 'rgba(255, 255, 255, 0.7)', isItalic: true },
  },
}

/** Messages as bubbles, one below the other. */
export function dialog(pen: Pen, messages: readonly PosterMessage[], speaker: Speaker): Block {
  const rows = messages.map((message) => bubble(pen, message, speaker))
  // The last `above` is taken off, as no bubble follows: two rows of 100 make 100 + 36 + 100 + 20
  // = 256. Without messages the sum is -16.
  return {
    height: rows.reduce((sum, row) => sum + row.height + above + below, 0) - above,
    draw(top) {
      for (const row of rows) {
        row.draw(top)
        top += row.height + below + above
      }
    },
  }
}

function bubble(
  pen: Pen,
  { content, isUser }: PosterMessage,
  { roleName, pictures }: Speaker,
): Block {
  const look = isUser ? looks.user : looks.role
  const words = splitAction(wordsOf(content))
  const measureAs =
    (style: typeof look.text | typeof look.action) => (text: string, aside: boolean) => {
      // A width depends on the font the pen holds, and asides are in italics, so the font is
      // chosen before each measurement.
      take(pen, style, aside)
      return pen.measureText(text).width
    }
  const room = widest - 2 * padding.x
  const lines = words.text ? linesOf(piecesOf(words.text), room, measureAs(look.text)) : []
  const actionLines = words.action
    ? linesOf([{ text: `(${words.action})`, isAside: false }], room, measureAs(look.action))
    : []

  const widthOf = (shown: typeof lines, measure: ReturnType<typeof measureAs>) =>
    shown.map((pieces) =>
      pieces.reduce((sum, { text, isAside }) => sum + measure(text, isAside), 0),
    )
  // The longest line decides, kept between 40 and `room`, plus the padding: a line of 300 gives
  // 344.
  const width =
    2 * padding.x +
    Math.min(
      room,
      Math.max(
        40,
        ...widthOf(lines, measureAs(look.text)),
        ...widthOf(actionLines, measureAs(look.action)),
      ),
    )
  const gap = lines.length && actionLines.length ? actionGap : 0
  const height = 2 * padding.y + lines.length * line.text + gap + actionLines.length * line.action

  /** In the open, where the picture may be as bright as the name. */
  function drawName(middle: number, left: number, width: number) {
    // Shadow and alignment would otherwise stay on the pen for whatever is drawn next.
    pen.save()
    pen.shadowColor = 'rgba(0, 0, 0, 0.8)'
    pen.shadowBlur = 8
    pen.textAlign = isUser ? 'right' : 'left'
    const style = { size: 16, color: 'rgba(255, 255, 255, 0.9)' }
    write(pen, isUser ? 'You' : roleName, style, isUser ? left + width : left, middle)
    pen.restore()
  }

  return {
    height: height + 8 + line.name,
    draw(top) {
      const left = isUser ? rightEdge - besideAvatar - width : leftEdge + besideAvatar
      fillBox(pen, { left, top, width, height }, look.fill, look.corners)
      let middle = top + padding.y + line.text / 2
      for (const shown of lines) {
        writeLine(pen, shown, look.text, left + padding.x, middle)
        middle += line.text
      }
      // `middle` now stands at the centre of a text line that doesn't come. Half a line back is
      // the end of the text; the gap and half an action line lead on to the first action. With one
      // text line and `top` 0: 75.6 + 8 - 19.2 + 15 = 79.4.
      middle += gap - line.text / 2 + line.action / 2
      for (const shown of actionLines) {
        writeLine(pen, shown, look.action, left + padding.x, middle)
        middle += line.action
      }
      drawName(top + height + 8 + line.name / 2, left, width)
      if (isUser) drawYou(pen, top)
      else
        drawAvatar(pen, pictures.avatar, {
          left: leftEdge,
          top,
          size: avatarSize,
          ring: { width: 3, color: 'rgba(255, 255, 255, 0.4)' },
        })
    },
  }
}

/** Nobody's face goes out with a poster: the user is a letter. */
function drawYou(pen: Pen, top: number) {
  const left = rightEdge - avatarSize
  fillBox(pen, { left, top, width: avatarSize, height: avatarSize }, 'rgba(28, 22, 8, 0.72)', 32)
  fillBox(pen, { left, top, width: avatarSize, height: avatarSize }, 'rgba(254, 216, 128, 0.4)', 32)
  const ring = { width: 3, color: 'rgba(254, 216, 128, 0.6)' }
  drawAvatar(pen, undefined, { left, top, size: avatarSize, ring })
  pen.textAlign = 'center'
  const letter = { size: 28, weight: 700, color: '#fed880' } as const
  write(pen, 'U', letter, left + avatarSize / 2, top + avatarSize / 2 + 2)
  // Others write from the left without setting it themselves.
  pen.textAlign = 'left'
}
