/*
 * Draws a cross from two diagonal strokes across the box.
 */
import { icon } from '@/ui/icons/icon'

export default icon('<path d="m6 6 12 12M18 6 6 18"/>')
