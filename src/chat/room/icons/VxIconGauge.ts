/*
 * Draws a dial open at the bottom, its needle leaning right.
 */
import { icon } from '@/ui/icons/icon'

export default icon('<path d="M4.5 17a8.5 8.5 0 1 1 15 0M12 14l3.5-4"/>')
