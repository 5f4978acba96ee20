/*
 * Draws a head that opens and closes a body of slotted content. The state lives in the head's
 * aria-expanded, and each drawing starts it afresh from `open`.
 */
import { t } from '@/i18n'
import { HcElement } from './HcElement'

export class HcCollapse extends HcElement {
  protected draw() {
    const title = this.attribute('title') || t('themeV3.html.expand')
    const head = this.make('button', 'collapse-head', title, this.make('span', 'arrow', '▼'))
    head.type = 'button'
    const body = this.make('div', 'collapse-body', this.make('div', '', this.make('slot')))
    const show = (isOpen: boolean) => {
      head.ariaExpanded = String(isOpen)
      // While closed, what the body holds can't be focused or clicked.
      body.inert = !isOpen
    }
    head.onclick = () => show(head.ariaExpanded !== 'true')
    show(this.hasAttribute('open'))
    return [head, body]
  }
}
