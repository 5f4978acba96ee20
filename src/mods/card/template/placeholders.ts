import { fieldsOf, progressOf, textOf, type ModStateCardData } from '../cardData'

/** `{{title}}`, or what the numbered field holds: `{{ f2.percent }}`. */
const placeholder = /\{\{\s*(?:title|f([1-9]\d*)\.(label|value|max|percent))\s*\}\}/g
const leftover = /\{\{[\s\S]*?\}\}/g

/** What can't end a declaration or begin anything else. */
const plainInCss = /^[A-Za-z0-9#%.,\s-]{0,64}$/

export const hasPlaceholders = (text: string) => text.search(placeholder) >= 0

/** Other braces vanish, also those that a value has brought in. */
const fill = (text: string, data: ModStateCardData, allowed = (_value: string) => true) =>
  text
    .replace(placeholder, (_, number?: string, member?: string) => {
      const value = valueOf(data, Number(number), member)
      return allowed(value) ? value : ''
    })
    .replace(leftover, '')

export const fillText = (text: string, data: ModStateCardData) => fill(text, data)
export const fillCss = (css: string, data: ModStateCardData) =>
  fill(css, data, (value) => plainInCss.test(value))

function valueOf(data: ModStateCardData, number: number, member = ''): string {
  if (!member) return textOf(data.title)
  const field = fieldsOf(data)[number - 1]
  if (!field) return ''
  return member === 'percent'
    ? String(progressOf(field))
    : textOf(field[member as 'label' | 'value' | 'max'])
}
