/*
 * Draws the download sign, an arrow pointing down to a line.
 */
import { icon } from '@/ui/icons/icon'

export const IconDownload = icon('<path d="M12 4v11M7.5 11l4.500 4.500L16.500 11M5 19.500h14"/>')
