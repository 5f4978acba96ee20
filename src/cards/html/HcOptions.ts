/*
 * Draws a comma-separated list of options as pills and keeps which are chosen. A tap lets the
 * subclass change `chosen` and then marks all pills anew, so the subclasses differ only in how
 * they choose and what value they report.
 */
import { tify } from '@/i18n'
import { toggled } from '@/ui/controls/toggled'
import { getHcColor } from './colours'
import { HcField } from './HcField'

/** Options as pills, of which some are chosen. */
abstract class HcOptions extends HcField {
  /** In the order in which they were chosen. */
  protected chosen: string[] = []
  protected abstract readonly kind: 'radio' | 'checkbox'
  protected abstract choose(option: string): void

  protected drawField() {
    // Empty entries are dropped: 'Thief, Mage ,' gives two pills.
    const options = this.attribute('options')
      .split(',')
      .map((option) => option.trim())
      .filter(Boolean)
    const pills = options.map((option) => {
      const pill = this.make('button', `option ${this.kind}`, option)
      pill.type = 'button'
      pill.role = this.kind
      pill.style.setProperty('--own', getHcColor(this))
      pill.onclick = () => {
        // The option is kept as it was written, though the pill may show it in another script.
        this.choose(option)
        mark()
      }
      return pill
    })
    const mark = () => {
      pills.forEach((pill, at) => (pill.ariaChecked = String(this.chosen.includes(options[at]!))))
    }
    // `chosen` outlives a drawing, so an element that enters the page again shows its earlier
    // choice.
    mark()
    const group = this.make('div', 'options', ...pills)
    group.role = this.kind === 'radio' ? 'radiogroup' : 'group'
    group.ariaLabel = tify(this.getLabel())
    return group
  }
}

/**
 * A tap replaces the choice, and a tap on the chosen pill changes nothing.
 */
export class HcRadio extends HcOptions {
  protected readonly kind = 'radio'
  protected choose = (option: string) => (this.chosen = [option])
  getValue = () => this.chosen[0] ?? ''
}

export class HcCheckbox extends HcOptions {
  protected readonly kind = 'checkbox'
  protected choose = (option: string) => (this.chosen = toggled(this.chosen, option))
  getValue = () => this.chosen
}
