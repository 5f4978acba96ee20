/*
 * Draws two upright strokes of equal height, side by side.
 */
import { icon } from '@/ui/icons/icon'

export default icon('<path d="M8.5 6v12M15.5 6v12"/>')
