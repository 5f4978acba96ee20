/*
 * Draws a paper plane flying to the upper right, with its fold.
 */
import { icon } from './icon'

export default icon('<path d="M21 4 2.8 11.2l5.7 2.3L11 20l3.2-4 4.3 3zM8.5 13.5 21 4l-6.8 12"/>')
