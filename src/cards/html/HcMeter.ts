/*
 * Draws a bar with its label and numbers as text, such as 'HP 30/120' over a fill of 25%.
 */
import { paint } from './colours'
import { HcElement } from './HcElement'
import { readProgress } from './numbers'

const levelColours = new Map([
  ['danger', '#e74c3c'],
  ['warning', '#f39c12'],
])

export class HcMeter extends HcElement {
  protected draw() {
    const { value, max, width } = readProgress(this)
    const fill = this.make('div', 'fill')
    fill.style.width = width
    // A colour of its own goes before the level's; with neither, the fill isn't painted here.
    const colour = this.attribute('color') || levelColours.get(this.attribute('data-level'))
    if (colour) paint(fill, colour)
    const text = this.make('div', 'meter-text', `${this.attribute('label')} ${value}/${max}`)
    return [this.make('div', 'meter', fill, text)]
  }
}
