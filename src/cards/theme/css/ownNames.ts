/*
 * Puts the scope before the names of keyframes and fonts that a sheet defines, and before their
 * mentions in its style rules: with the scope `t1`, `spin` becomes `t1-spin`. The names are
 * gathered from the whole sheet first, so a rule may use one that is defined further down.
 */
import type { DeclarationPlain } from 'css-tree'
import { ident } from 'css-tree/utils'
import walk from 'css-tree/walker'
import { nameOf, nodesIn, type SheetRule } from './sheet'

/**
 * Variables count too, because a name may reach an animation or a font through `var()`.
 */
const naming = /^(?:-webkit-)?animation(?:-name)?$|^font(?:-family)?$|^--/i

function ownNames(rules: readonly SheetRule[]): string[] {
  return rules.flatMap((rule) => {
    if (rule.type === 'group') return ownNames(rule.rules)
    if (rule.type === 'keyframes') return [rule.name]
    if (rule.type !== 'font') return []
    const family = rule.declarations.find(({ property }) => /^font-family$/i.test(property))
    return family ? nodesIn(family.value).flatMap((node) => nameOf(node) ?? []) : []
  })
}

/**
 * Animations and fonts are known to the whole document. Those of a theme get names of their own, so
 * that none takes the place of the app's.
 */
export function renameOwn(rules: readonly SheetRule[], scope: string): SheetRule[] {
  const own = new Set(ownNames(rules))
  // Names that the sheet doesn't define itself are never touched.
  if (!own.size) return [...rules]
  const renamed = (name: string) => `${scope}-${name}`

  const renameIn = (declaration: DeclarationPlain): DeclarationPlain => {
    if (!naming.test(declaration.property)) return declaration
    const copy = structuredClone(declaration)
    walk(copy.value, (node) => {
      // An identifier is written out as it stands, so the new name must be escaped here. Keyframes
      // keep theirs plain, as `writeRule` encodes it.
      if (node.type === 'Identifier' && own.has(node.name))
        node.name = ident.encode(renamed(node.name))
      if (node.type === 'String' && own.has(node.value)) node.value = renamed(node.value)
    })
    return copy
  }
  const renameDefinition = (rule: SheetRule): SheetRule => {
    if (rule.type === 'group') return { ...rule, rules: rule.rules.map(renameDefinition) }
    if (rule.type === 'keyframes') return { ...rule, name: renamed(rule.name) }
    return { ...rule, declarations: rule.declarations.map(renameIn) }
  }
  return rules.map(renameDefinition)
}
