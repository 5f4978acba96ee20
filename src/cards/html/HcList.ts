import { HcElement } from './HcElement'

/** A column of its children, which needs nothing but the styles of a reply. */
export class HcList extends HTMLElement {}

export class HcItem extends HcElement {
  protected draw() {
    const icon = this.attribute('icon')
    const content = this.make('div', 'item-content', this.make('slot'))
    return [
      this.make('div', 'item', ...(icon ? [this.make('div', 'item-icon', icon)] : []), content),
    ]
  }
}
