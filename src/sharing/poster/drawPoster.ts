import { fileOf } from '@/platform/download'
import { drawBackdrop, drawHeader } from './backdrop'
import { dialog, type PosterMessage } from './dialog'
import { footer } from './footer'
import type { Block } from './pen'
import { loadPictures } from './pictures'
import { shareCard } from './shareCard'
import { cleanShareText } from './words'

export interface Poster {
  roleName: string
  roleAvatar?: string
  roleBackground?: string
  messages: readonly PosterMessage[]
  /** Shown in place of the messages. */
  shareText?: string
  /** What the code leads to. */
  link: string
}

const width = 750
const leastHeight = 1334
/** Where the header ends, and what stays free above and below the footer. */
const [headerEnd, gap, foot] = [140, 30, 30]
/** What every phone can draw. */
const limit = { area: 16_000_000, height: 32_000 }

/** Draws a poster, as high as its text needs, and answers it as a JPEG file. */
export async function drawPoster(canvas: HTMLCanvasElement, poster: Poster): Promise<Blob> {
  const { messages, link } = poster
  const roleName = poster.roleName || 'AI'
  const pictures = await loadPictures(poster)
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('There is nothing to draw on')

  const shareText = cleanShareText(poster.shareText ?? '')
  const body: Block = shareText
    ? shareCard(pen, shareText)
    : dialog(pen, messages, { roleName, pictures })
  const heightWith = (end: Block) =>
    Math.max(leastHeight, Math.ceil(headerEnd + body.height + gap + end.height + foot))
  const footerAt = (scale: number) => footer(pen, { link, logo: pictures.logo, scale })
  const scale = scaleFor(heightWith(footerAt(2)))
  const end = footerAt(scale)
  const height = heightWith(end)

  canvas.width = Math.round(width * scale)
  canvas.height = Math.round(height * scale)
  pen.scale(scale, scale)
  drawBackdrop(pen, height, pictures.background)
  drawHeader(pen, roleName, pictures)
  body.draw(headerEnd)
  end.draw(height - foot - end.height)
  return fileOf(canvas, 'image/jpeg', 0.8)
}

/** Two pixels to a unit, fewer where a canvas would get too large. */
const scaleFor = (height: number) =>
  Math.min(2, Math.sqrt(limit.area / (width * height)), limit.height / height)
