import type { AtrulePlain, CssNodePlain, RulePlain } from 'css-tree'
import generate from 'css-tree/generator'
import { cleanDeclarations } from './cleanDeclarations'
import { guardDialogueContrast } from './dialogueContrast'
import { declarationsOf, readDeclarations, readSheet } from './read'
import { nameOf, nodesIn, writeDeclarations, writeSheet, type SheetRule } from './sheet'

export interface CleanCss {
  css: string
  /** One text for each thing that was taken out or mended. */
  warnings: string[]
}

/** At-rules that only say when the rules in them apply. */
const conditions = ['media', 'supports', 'container', 'layer']

/** Whether the parser understood it, but for plain words such as the name in `::part(name)`. */
const isRead = (node: CssNodePlain) =>
  nodesIn(node).every((part) => part.type !== 'Raw' || /^[\w\s,-]*$/.test(part.value))

function cleanRule(rule: RulePlain, warnings: string[]): SheetRule[] {
  const declarations = cleanDeclarations(declarationsOf(rule.block.children), warnings)
  const { prelude } = rule
  if (prelude.type !== 'SelectorList' || !isRead(prelude)) return []
  const selectors = prelude.children.filter((selector) => selector.type === 'Selector')
  return [guardDialogueContrast({ type: 'style', selectors, declarations }, warnings)]
}

function cleanKeyframes(prelude: CssNodePlain, steps: readonly CssNodePlain[], warnings: string[]) {
  return {
    type: 'keyframes' as const,
    name: nodesIn(prelude).map(nameOf).find(Boolean) ?? '',
    steps: steps
      .filter((node) => node.type === 'Rule')
      .filter((step) => isRead(step.prelude))
      .map((step) => ({
        at: generate(step.prelude),
        declarations: cleanDeclarations(declarationsOf(step.block.children), warnings),
      })),
  }
}

function cleanAtrule(rule: AtrulePlain, warnings: string[]): SheetRule[] {
  const name = rule.name.toLowerCase()
  const { prelude, block } = rule
  if (block && name === 'font-face') {
    const declarations = cleanDeclarations(declarationsOf(block.children), warnings)
    return [{ type: 'font', declarations }]
  }
  if (block && prelude && isRead(prelude)) {
    if (conditions.includes(name)) {
      const rules = cleanNodes(block.children, warnings)
      return [{ type: 'group', condition: `@${name} ${generate(prelude)}`, rules }]
    }
    if (/^(?:-webkit-)?keyframes$/.test(name))
      return [cleanKeyframes(prelude, block.children, warnings)]
  }
  warnings.push(name === 'import' ? `@import stripped: ${generate(rule)}` : `@${name} stripped`)
  return []
}

function cleanNodes(nodes: readonly CssNodePlain[], warnings: string[]): SheetRule[] {
  return nodes.flatMap((node) => {
    if (node.type === 'Rule') return cleanRule(node, warnings)
    return node.type === 'Atrule' ? cleanAtrule(node, warnings) : []
  })
}

/** The rules of a sheet by a stranger, without what could load, cover or catch anything. */
export function cleanSheet(css: string) {
  const warnings: string[] = []
  return { rules: cleanNodes(readSheet(css), warnings), warnings }
}

export function sanitizeCSS(css = ''): CleanCss {
  const { rules, warnings } = cleanSheet(css)
  return { css: writeSheet(rules), warnings }
}

/** The same for declarations without a selector, as in a style attribute. */
export function sanitizeCSSDeclarations(css = ''): CleanCss {
  const warnings: string[] = []
  return { css: writeDeclarations(cleanDeclarations(readDeclarations(css), warnings)), warnings }
}
