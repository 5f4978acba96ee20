import { tify } from '@/i18n'
import css from './elements.css?inline'

let sheet: CSSStyleSheet | undefined

/** All elements share one style sheet, which the browser reads once. */
function sharedSheet(): CSSStyleSheet {
  if (!sheet) {
    sheet = new CSSStyleSheet()
    sheet.replaceSync(css)
  }
  return sheet
}

/** An element of an HTML card. It is drawn from its attributes whenever it enters the page. */
export abstract class HcElement extends HTMLElement {
  /** What stands in the element; a `<slot>` shows what the reply wrote into it. */
  protected abstract draw(): (Node | string)[]

  connectedCallback() {
    const root = this.shadowRoot ?? this.attachShadow({ mode: 'open' })
    root.adoptedStyleSheets = [sharedSheet()]
    root.replaceChildren(...this.draw())
  }

  protected attribute = (name: string) => this.getAttribute(name) ?? ''

  /** Words are drawn in the script of the user, while attributes stay as they are sent. */
  protected make<Tag extends keyof HTMLElementTagNameMap>(
    tag: Tag,
    className = '',
    ...children: (Node | string)[]
  ): HTMLElementTagNameMap[Tag] {
    const made = this.ownerDocument.createElement(tag)
    made.className = className
    made.append(...children.map((child) => (typeof child === 'string' ? tify(child) : child)))
    return made
  }
}
