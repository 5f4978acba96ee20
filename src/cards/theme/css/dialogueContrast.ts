import type { DeclarationPlain } from 'css-tree'
import { luminance } from '../../style/luminance'
import { readDeclarations } from './read'
import { valueText, type StyleRule } from './sheet'

const names = new Map([
  ['white', [255, 255, 255, 1]],
  ['black', [0, 0, 0, 1]],
])

/** Red, green, blue and alpha. Only the plain ways to write a colour are read. */
function readColour(text: string): number[] | undefined {
  const colour = text.trim().toLowerCase()
  const [, hex] = /^#([\da-f]{6}|[\da-f]{3})(?!\w)/.exec(colour) ?? []
  if (hex) {
    const digits = hex.length === 3 ? hex.replace(/./g, '$&$&') : hex
    return [0, 2, 4].map((at) => parseInt(digits.slice(at, at + 2), 16)).concat(1)
  }
  const [, channels] = /^rgba?\(([\d.]+(?:\s*,\s*[\d.]+){2,3})\s*\)/.exec(colour) ?? []
  if (!channels) return names.get(colour)
  const [red = 0, green = 0, blue = 0, alpha = 1] = channels.split(',').map(Number)
  return [red, green, blue, alpha]
}

/** The luminance of what covers its ground, or nothing where that can't be told. */
function solidLuminance(declaration?: DeclarationPlain): number | undefined {
  const colour = declaration && readColour(valueText(declaration))
  return colour && colour[3]! >= 0.75 ? luminance(colour) : undefined
}

/** Whether dialogue, and not only something inside or beside a longer name, is selected. */
const concernsDialogue = ({ selectors }: StyleRule) =>
  selectors.some(({ children }) =>
    children.some((node, at) => {
      const startsCompound = at === 0 || children[at - 1]!.type === 'Combinator'
      const isDialogue =
        (node.type === 'ClassSelector' && node.name === 'vx-d') ||
        (node.type === 'TypeSelector' && node.name.toLowerCase() === 'd')
      return startsCompound && isDialogue
    }),
  )

/** Dialogue is light by default: on a light ground it needs a dark colour to be read. */
export function guardDialogueContrast(rule: StyleRule, warnings: string[]): StyleRule {
  const find = (name: string) =>
    rule.declarations.find(({ property }) => property.toLowerCase() === name)
  if (!concernsDialogue(rule)) return rule
  const ground = solidLuminance(find('background-color') ?? find('background')) ?? 0
  const text = solidLuminance(find('color')) ?? 1
  if (ground < 0.82 || text <= 0.22) return rule
  warnings.push('vx-d light background contrast guarded')
  return { ...rule, declarations: [...rule.declarations, ...readDeclarations('color: #111827')] }
}
