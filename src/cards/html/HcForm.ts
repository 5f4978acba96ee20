/*
 * Draws a form around slotted fields and turns their answers into text for the composer. On submit
 * it asks each field for its label and value, writes one line per answer, and confirms on the
 * button only if the composer took the text. Nothing is sent from here.
 */
import { t } from '@/i18n'
import { tellUnanswered } from '../unanswered'
import { getHcColor, paint, readHcColorAttr } from './colours'
import { fillComposer, noticeOn } from './composer'
import { HcElement } from './HcElement'
import type { HcField } from './HcField'

const fieldTags = 'hc-radio, hc-checkbox, hc-input'

export class HcForm extends HcElement {
  protected draw() {
    const colour = getHcColor(this)
    // A field reads its colour when it is drawn, so a colour lent later shows only at its next
    // drawing.
    this.lendColour(readHcColorAttr(this, 'color'))
    const title = this.attribute('title')
    const button = this.make('button', 'button', this.buttonText())
    button.type = 'button'
    button.style.color = colour
    paint(button, this.attribute('bg') || 'var(--hc-button, #e94560)')
    button.onclick = () => this.submit(button)
    const heading = title ? [this.make('div', 'form-title', title)] : []
    const box = this.make('div', 'form', ...heading, this.make('slot'), button)
    box.style.color = colour
    return [box]
  }

  private buttonText = () => this.attribute('btn') || t('themeV3.html.confirm')

  /** Fields without a colour of their own write in the form's. */
  private lendColour(colour: string) {
    if (!colour) return
    for (const field of this.querySelectorAll(fieldTags))
      if (!readHcColorAttr(field, 'color')) field.setAttribute('color', colour)
  }

  private submit(button: HTMLButtonElement) {
    // Fields are looked up on each submit and at any depth, so wrapping elements don't matter.
    const fields = [...this.querySelectorAll<HcField>(fieldTags)]
    const lines = fields.flatMap((field) => {
      const label = field.getLabel()
      // flat() makes a single answer and a list alike: ['Fire', 'Ice'] becomes 'Fire、Ice', and an
      // empty list becomes ''.
      const answer = [field.getValue()].flat().join('、')
      return label && answer ? `${label}：${answer}` : []
    })
    // One answer is enough to go on; the reminder comes only when there is none at all.
    if (!lines.length) return tellUnanswered(fields.flatMap((field) => field.getLabel() || []))
    if (!fillComposer(this, lines.join('\n'))) return
    button.classList.add('done')
    noticeOn(button, `✓ ${t('themeV3.html.filled')}`, () => {
      button.classList.remove('done')
      return [this.buttonText()]
    })
  }
}
