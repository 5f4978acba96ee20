/*
 * Draws three dots in a row for the role's home.
 */
import { icon } from '@/ui/icons/icon'

export const IconMore = icon('<path d="M5 12h.01M12 12h.01M19 12h.01"/>', { strokeWidth: 3 })
