/*
 * Draws a triangle that points right, without the `solid` option.
 */
import { icon } from '@/ui/icons/icon'

export default icon('<path d="M8 5.5v13l10-6.5z"/>')
