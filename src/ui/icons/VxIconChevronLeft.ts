/*
 * The exact mirror image of the right arrow, with the same options.
 */
import { icon } from './icon'

export default icon('<path d="M15 5.5 8.5 12l6.5 6.5"/>', { size: 24, strokeWidth: 2.2 })
