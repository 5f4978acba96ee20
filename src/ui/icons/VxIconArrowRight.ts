/*
 * A chevron pointing right, 24 in size, with strokes of 2.2.
 */
import { icon } from './icon'

export default icon('<path d="m9 5.5 6.5 6.5L9 18.5"/>', { size: 24, strokeWidth: 2.2 })
