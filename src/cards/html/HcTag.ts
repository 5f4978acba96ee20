/*
 * Draws the slotted words as a pill, white on translucent white unless attributes name other
 * colours.
 */
import { paint, readHcColorAttr } from './colours'
import { HcElement } from './HcElement'

export class HcTag extends HcElement {
  protected draw() {
    const pill = this.make('span', 'tag', this.make('slot'))
    pill.style.color = readHcColorAttr(this, 'txt-color') || '#fff'
    paint(pill, this.attribute('bg') || 'rgba(255, 255, 255, 0.2)')
    return [pill]
  }
}
