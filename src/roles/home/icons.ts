/*
 * Two icons for a role's home page, drawn from SVG paths by the shared `icon` function.
 */
import { icon } from '@/ui/icons/icon'

export const IconShare = icon(
  '<path d="M12 15V4M8 7.500 12 3.500l4 4M5 12.500v6a1.500 1.500 0 0 0 1.500 1.500h11a1.500 1.500 0 0 0 1.500-1.500v-6"/>',
)
export const IconMore = icon('<path d="M5 12h.01M12 12h.01M19 12h.01"/>', { strokeWidth: 3 })
