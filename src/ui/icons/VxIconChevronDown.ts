/*
 * A chevron pointing down, with the default size and stroke.
 */
import { icon } from './icon'

export default icon('<path d="m6 9.5 6 6 6-6"/>')
