/*
 * The common part of the form's questions: a subclass draws the control and tells its value, and
 * this class puts an optional label above it.
 */
import { getHcColor } from './colours'
import { HcElement } from './HcElement'

/** A question of a form. */
export abstract class HcField extends HcElement {
  protected abstract drawField(): HTMLElement
  /**
   * A list holds several answers, which the form joins into one line.
   */
  abstract getValue: () => string | readonly string[]
  /**
   * A field with only a name shows no label, but its answer is still sent under that name.
   */
  getLabel = () => this.attribute('label') || this.attribute('name')

  protected draw() {
    const label = this.attribute('label')
    const field = this.drawField()
    const box = this.make(
      'div',
      'field',
      ...(label ? [this.make('div', 'label', label)] : []),
      field,
    )
    box.style.color = getHcColor(this)
    return [box]
  }
}
