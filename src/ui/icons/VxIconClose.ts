/*
 * Two diagonals that cross in the middle, at 12 12.
 */
import { icon } from './icon'

export default icon('<path d="m6 6 12 12M18 6 6 18"/>')
