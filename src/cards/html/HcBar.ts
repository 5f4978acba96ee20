/*
 * Draws a track whose fill is as wide as the progress read from the element's attributes.
 */
import { paint, readHcColorAttr } from './colours'
import { HcElement } from './HcElement'
import { readProgress } from './numbers'

export class HcBar extends HcElement {
  protected draw() {
    const fill = this.make('div', 'fill')
    // The tests hold this between 0% and 100%, so 150 of 100 fills the track.
    fill.style.width = readProgress(this).width
    paint(fill, readHcColorAttr(this, 'color') || '#00d4ff')
    return [this.make('div', 'track', fill)]
  }
}
