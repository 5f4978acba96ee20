/*
 * A question answered in one line of text, which is trimmed when the form reads it.
 */
import { tify } from '@/i18n'
import { HcField } from './HcField'

export class HcInput extends HcField {
  private input?: HTMLInputElement
  getValue = () => this.input?.value.trim() ?? ''

  protected drawField() {
    this.input = this.make('input', 'input')
    this.input.placeholder = tify(this.attribute('placeholder'))
    // The drawn label isn't tied to the input, so the input carries its own name.
    this.input.ariaLabel = tify(this.getLabel())
    return this.input
  }
}
