import type { CssNodePlain, DeclarationPlain, SelectorPlain } from 'css-tree'
import generate from 'css-tree/generator'
import { ident } from 'css-tree/utils'
import walk from 'css-tree/walker'
import { convertRpx } from '@/ui/rpx'

/** What is left of a style sheet once it has been cleaned. */
export type SheetRule =
  | StyleRule
  /** A condition, such as `@media (width < 400px)`, around other rules. */
  | { type: 'group'; condition: string; rules: readonly SheetRule[] }
  | { type: 'keyframes'; name: string; steps: readonly KeyframeStep[] }
  | { type: 'font'; declarations: readonly DeclarationPlain[] }

export interface StyleRule {
  type: 'style'
  selectors: readonly SelectorPlain[]
  declarations: readonly DeclarationPlain[]
}

interface KeyframeStep {
  at: string
  declarations: readonly DeclarationPlain[]
}

/** The value as text, its design units converted: browsers know none. */
export function valueText({ value }: DeclarationPlain): string {
  const shown = structuredClone(value)
  walk(shown, (node) => {
    if (node.type === 'Dimension' && node.unit.toLowerCase() === 'rpx')
      Object.assign(node, { type: 'Raw', value: convertRpx(`${node.value}rpx`) })
  })
  return generate(shown)
}

const declarationText = (declaration: DeclarationPlain) =>
  `${declaration.property}: ${valueText(declaration)}${declaration.important ? ' !important' : ''}`

export const writeDeclarations = (declarations: readonly DeclarationPlain[]) =>
  declarations.map(declarationText).join('; ')

const writeBlock = (head: string, declarations: readonly DeclarationPlain[]) =>
  `${head} { ${writeDeclarations(declarations)} }`

function writeRule(rule: SheetRule): string {
  switch (rule.type) {
    case 'style':
      return writeBlock(rule.selectors.map(generate).join(', '), rule.declarations)
    case 'group':
      return `${rule.condition} {\n${writeSheet(rule.rules)}\n}`
    case 'keyframes': {
      const steps = rule.steps.map(({ at, declarations }) => writeBlock(at, declarations))
      return `@keyframes ${ident.encode(rule.name)} {\n${steps.join('\n')}\n}`
    }
    case 'font':
      return writeBlock('@font-face', rule.declarations)
  }
}

export const writeSheet = (rules: readonly SheetRule[]) => rules.map(writeRule).join('\n')

/** Rewrites every style rule, wherever it stands. A rule may become several, or none. */
export function mapStyleRules(
  rules: readonly SheetRule[],
  rewrite: (rule: StyleRule) => readonly StyleRule[],
): SheetRule[] {
  return rules.flatMap((rule): readonly SheetRule[] => {
    if (rule.type === 'group') return [{ ...rule, rules: mapStyleRules(rule.rules, rewrite) }]
    return rule.type === 'style' ? rewrite(rule) : [rule]
  })
}

/** All style rules, those under a condition included. */
export const styleRulesIn = (rules: readonly SheetRule[]): StyleRule[] =>
  rules.flatMap((rule) => {
    if (rule.type === 'group') return styleRulesIn(rule.rules)
    return rule.type === 'style' ? rule : []
  })

/** The name that a word or a quoted text gives. */
export const nameOf = (node: CssNodePlain) =>
  node.type === 'Identifier' ? node.name : node.type === 'String' ? node.value : undefined

/** The node and all that it holds. */
export const nodesIn = (node: CssNodePlain): CssNodePlain[] => {
  const found: CssNodePlain[] = []
  walk(node, (inner) => void found.push(inner))
  return found
}
