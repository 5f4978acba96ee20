/*
 * Draws a triangle around an exclamation mark with a tiny dot.
 */
import { icon } from '@/ui/icons/icon'

export default icon('<path d="M12 4 3.5 19h17zM12 10v4M12 16.8v.1"/>')
