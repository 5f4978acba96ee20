/*
 * Draws the platforms' signs as SVG markup handed to `icon`, for the list in `platforms.ts` to
 * show. The markup gives shapes and here and there a stroke width, but no colour; a tint is kept
 * with each platform there.
 */
import { icon } from '@/ui/icons/icon'

/** Our own drawings of the outside platforms. */
export const IconX = icon('<path d="M5 4.5 19 19.5M19 4.5 5 19.5"/>')
export const IconFacebook = icon('<path d="M16 4h-1.6c-2.2 0-3.4 1.3-3.4 3.6V20.5M7.5 12H15"/>')
export const IconThreads = icon(
  '<path d="M15.8 8.2v5.3c0 3.6 5.2 3.4 5.2-1.5a9 9 0 1 0-3.6 7.2"/><circle cx="12" cy="12" r="3.8"/>',
)
/**
 * The eyes are strokes only 0.01 long, so their size comes from `stroke-width`, not from the path.
 */
export const IconReddit = icon(
  '<path d="M12 8.8c4.6 0 8 2.3 8 5.3s-3.4 5.4-8 5.4-8-2.4-8-5.4 3.4-5.3 8-5.3zM12 8.8l1-4.3 3.4.9M4.6 11.5a2 2 0 1 1 2.6-2M19.4 11.5a2 2 0 1 0-2.6-2M9.2 16.2c1.7 1.1 3.9 1.1 5.6 0"/><path d="M9 13h.01M15 13h.01" stroke-width="2.8"/>',
)
export const IconTiktok = icon(
  '<path d="M13.5 3.5v11.7a4 4 0 1 1-4-4M13.5 3.5c.3 3 2.3 5 5.5 5.2"/>',
)
export const IconWhatsapp = icon(
  '<path d="m4 20 1.2-4.1a8.4 8.4 0 1 1 3 2.9z"/><path d="M9.3 8.3c-.9 3.3 3.1 7.3 6.4 6.4l.3-1.6-2-1-1 .8a4.4 4.4 0 0 1-1.9-1.9l.8-1-1-2z" stroke-width="1.6"/>',
)
export const IconDcard = icon('<path d="M6.5 5H11a7 7 0 0 1 0 14H6.5z"/>')
/** A place to talk about games. */
export const IconBahamut = icon(
  '<path d="M7.5 7.5h9a5 5 0 0 1 5 5c0 5.4-3.7 5-5.6 2.5H8.1c-1.9 2.5-5.6 2.9-5.6-2.5a5 5 0 0 1 5-5zM8 10v3M6.5 11.5h3"/><path d="M15 11h.01M17.5 12.5h.01" stroke-width="2.6"/>',
)
