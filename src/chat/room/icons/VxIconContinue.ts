/*
 * Draws a triangle that points right, with the `solid` option set.
 */
import { icon } from '@/ui/icons/icon'

export default icon('<path d="M8 5.5v13l11-6.5z"/>', { solid: true })
