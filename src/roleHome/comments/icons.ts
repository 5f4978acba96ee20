/*
 * Builds the icons around a comment from SVG shapes. The outlined and the filled heart share one
 * path, so a like changes the fill and colour but never the outline.
 */
import { icon } from '@/ui/icons/icon'

const heart =
  '<path d="M12 20s-7.5-4.6-7.5-10A4.3 4.3 0 0 1 12 7.4 4.3 4.3 0 0 1 19.5 10C19.5 15.4 12 20 12 20z"/>'

export const IconHeart = icon(heart)
export const IconHeartFull = icon(heart, { solid: true, color: 'var(--gold)' })
export const IconReply = icon('<path d="M4 6.5h16v10h-9L7 20v-3.500H4z"/>')
/**
 * Each dot is a stroke only 0.01 long, so its size comes from the stroke width.
 */
export const IconMore = icon('<path d="M5 12h.01M12 12h.01M19 12h.01"/>', { strokeWidth: 3 })
export const IconSmile = icon(
  '<circle cx="12" cy="12" r="8.500"/><path d="M8.500 14.500a4.500 4.500 0 0 0 7 0M9 9.500h.01M15 9.500h.01"/>',
)
export const IconCamera = icon(
  '<path d="M4 8h3.500L9 5.500h6L16.500 8H20v11H4z"/><circle cx="12" cy="13" r="3.200"/>',
)
