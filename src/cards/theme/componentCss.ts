/*
 * Collects the CSS that components declare, cleans it and puts each selector below the class of
 * its component. The first usable CSS of a tag wins, and the rules keep the order of the
 * declarations. Warnings go into the caller's array.
 */
import type { SelectorPlain } from 'css-tree'
import { themeClasses } from '../tags'
import { cleanSheet } from './css/sanitizeCSS'
import { classNode, descendant, selectorOf } from './css/selectors'
import { mapStyleRules, type SheetRule } from './css/sheet'
import { componentsOf, isTagName, textOf, type TagConfig } from './roleTheme'
import { componentClass } from './componentClass'

/**
 * Counted in the CSS as written, before `part()` names are replaced by longer class names.
 */
const longest = 12_000

/** `part(head)` names an element of the component. It is no CSS, but authors know it so. */
const readParts = (css: string) =>
  css.replace(/(?<![\w:-])part\(\s*([a-z][a-z\d]*(?:-[a-z\d]+)*)\s*\)/g, '.vx-part-$1')

function underComponent(selector: SelectorPlain, tag: string): SelectorPlain {
  const [first, ...rest] = selector.children
  // Only a bare `:host` at the start means the component itself. `:host:hover` gives
  // `.vx-cmp-seal:hover`, while `d` gives `.vx-cmp-seal d`.
  const isHost =
    first?.type === 'PseudoClassSelector' && first.name.toLowerCase() === 'host' && !first.children
  const component = classNode(componentClass(tag))
  return selectorOf(isHost ? [component, ...rest] : [component, descendant, ...selector.children])
}

/** The CSS that the role's components bring along, cleaned and each confined to its component. */
export function componentRules(tagConfig: TagConfig | undefined, warnings: string[]): SheetRule[] {
  const cssByTag = new Map<string, string>()
  for (const component of componentsOf(tagConfig)) {
    const tag = textOf(component.tag).trim()
    const css = textOf(component.css)
    // Blank CSS doesn't take the tag, so a later entry with the same tag can still bring its
    // rules. Built-in tags with a theme class can't be restyled from here.
    if (isTagName(tag) && !themeClasses.has(tag) && css.trim() && !cssByTag.has(tag))
      cssByTag.set(tag, css)
  }
  return [...cssByTag].flatMap(([tag, css]) => {
    const cleaned = cleanSheet(readParts(css.slice(0, longest)))
    warnings.push(...cleaned.warnings)
    return mapStyleRules(cleaned.rules, (rule) => [
      { ...rule, selectors: rule.selectors.map((selector) => underComponent(selector, tag)) },
    ])
  })
}
