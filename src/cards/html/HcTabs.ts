/*
 * Shows one tab at a time below a row of buttons. Each entry into the page builds the row anew and
 * opens the first tab. Buttons and tabs belong together by their position alone.
 */
import { t, tify } from '@/i18n'

/** Tabs lie open in the reply, so that its styles reach them. */
export class HcTabs extends HTMLElement {
  private header?: HTMLElement

  connectedCallback() {
    // Otherwise an element that is moved would gather a second row of buttons.
    this.header?.remove()
    this.header = this.ownerDocument.createElement('div')
    this.header.className = 'hc-tabs-header'
    this.header.append(...this.tabs().map((tab, index) => this.drawButton(tab, index)))
    // Without tabs the reference is null, and the row goes to the end.
    this.insertBefore(this.header, this.tabs()[0] ?? null)
    this.switchTab(0)
  }

  switchTab(index: number) {
    this.tabs().forEach((tab, at) => (tab.style.display = at === index ? 'block' : 'none'))
    ;[...(this.header?.children ?? [])].forEach((button, at) =>
      button.classList.toggle('active', at === index),
    )
  }

  /**
   * Only direct children count, so tabs nested in a tab keep to their own row.
   */
  private tabs = () => [...this.querySelectorAll<HTMLElement>(':scope > hc-tab')]

  private drawButton(tab: HTMLElement, index: number): HTMLElement {
    const button = this.ownerDocument.createElement('button')
    button.type = 'button'
    button.className = 'hc-tabs-btn'
    button.textContent = tify(tab.title) || t('themeV3.html.tab', { n: index + 1 })
    button.onclick = () => this.switchTab(index)
    return button
  }
}

export class HcTab extends HTMLElement {
  connectedCallback() {
    // A display that is already set stays, so a tab opened before it was connected isn't hidden
    // again.
    this.style.display ||= 'none'
  }
}
