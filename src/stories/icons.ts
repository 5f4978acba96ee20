/*
 * Builds the line icons of the story pages by handing SVG shapes to the shared icon helper, as
 * constants made once on import.
 */
import { icon } from '@/ui/icons/icon'

/**
 * Shared by both bookmarks, so that marking a story changes only fill and colour, and the outline
 * stays in place.
 */
const ribbon = '<path d="M6.5 4.5h11v15.5L12 16l-5.5 4z"/>'
export const VxIconBookmark = icon(ribbon)
export const VxIconBookmarked = icon(ribbon, { color: '#F5C542', solid: true })

/**
 * The last path is a stroke of almost no length: it shows as a dot in the middle only where line
 * caps are round.
 */
export const VxIconTarget = icon(
  '<circle cx="12" cy="12" r="8.5"/><circle cx="12" cy="12" r="4.5"/><path d="M12 12h.01"/>',
)

export const VxIconPlay = icon('<path d="M8 5.5v13l10.5-6.5z"/>')

export const VxIconFlame = icon(
  '<path d="M12 3c.6 3.6 5.5 5.4 5.5 10.6a5.5 5.5 0 0 1-11 0c0-2 1-3.6 2.3-4.8.2 1.6.9 2.4 1.8 2.8C10.3 8.6 10.7 5.5 12 3z"/>',
)

export const VxIconHeart = icon(
  '<path d="M12 20S4 15.2 4 9.3A4.3 4.3 0 0 1 12 7a4.3 4.3 0 0 1 8 2.3C20 15.2 12 20 12 20z"/>',
)

export const VxIconFlag = icon('<path d="M6 21V4.5M6 5h11.5l-2.5 4 2.5 4H6"/>')

export const VxIconGem = icon('<path d="M7 4.5h10l4 5.5-9 10-9-10zM3 10h18M9 10l3 10 3-10"/>')

export const VxIconBranch = icon(
  '<circle cx="7" cy="6" r="2.5"/><circle cx="7" cy="18" r="2.5"/><circle cx="17" cy="9" r="2.5"/><path d="M7 8.5v7M17 11.5c0 3-4 3.5-7.8 5.5"/>',
)

export const VxIconLock = icon(
  '<rect x="5.5" y="10.5" width="13" height="9" rx="2"/><path d="M8.5 10.5V8a3.5 3.5 0 0 1 7 0v2.5"/>',
)
