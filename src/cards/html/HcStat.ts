/*
 * Draws a row of a label and a bold value in the element's colour.
 */
import { getHcColor } from './colours'
import { HcElement } from './HcElement'

export class HcStat extends HcElement {
  protected draw() {
    const icon = this.attribute('icon')
    const label = this.make('span', 'stat-label', this.attribute('label'))
    // The icon goes inside the label, before its words; without one no empty span is left.
    if (icon) label.prepend(this.make('span', 'stat-icon', icon))
    const row = this.make(
      'div',
      'stat',
      label,
      this.make('b', 'stat-value', this.attribute('value')),
    )
    row.style.color = getHcColor(this)
    return [row]
  }
}
