/*
 * A lightning bolt, drawn as one closed outline.
 */
import { icon } from './icon'

export default icon('<path d="M13 2.5 4.5 13.5h7L11 21.5l8.5-11h-7z"/>')
