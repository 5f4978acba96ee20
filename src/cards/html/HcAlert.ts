/*
 * Draws a notice of one of four types, with its icon in front of the slotted words.
 */
import { HcElement } from './HcElement'

const icons = new Map([
  ['info', 'ℹ️'],
  ['warning', '⚠️'],
  ['danger', '❌'],
  ['success', '✅'],
])

export class HcAlert extends HcElement {
  protected draw() {
    // An absent or unknown type becomes 'info', so the icon lookup below can't miss.
    const type = icons.has(this.attribute('type')) ? this.attribute('type') : 'info'
    const icon = this.make('span', 'alert-icon', icons.get(type)!)
    return [this.make('div', `alert ${type}`, icon, this.make('div', '', this.make('slot')))]
  }
}
