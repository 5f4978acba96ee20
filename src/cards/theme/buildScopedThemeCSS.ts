/*
 * Turns the CSS of a role and its components into one style sheet confined to a scope class, and
 * into plain values for the story components. The rules are cleaned first, then card tags become
 * classes, and root rules are split off. From there the path forks: `extractSimpleVars` reads the
 * rules while their selectors are still short, and the sheet gets its scope, locks and wrapper
 * steps.
 */
import { ident } from 'css-tree/utils'
import { componentRules } from './componentCss'
import { lockChoices } from './css/choiceLock'
import { overWrappers } from './css/childSteps'
import { lendQuotesToNarration } from './css/narrationFallback'
import { renameOwn } from './css/ownNames'
import { splitRootRules } from './css/rootRules'
import { cleanSheet } from './css/sanitizeCSS'
import { scopeRules } from './css/scopeRules'
import { classNode, rewriteSelector } from './css/selectors'
import { mapStyleRules, writeSheet, type SheetRule } from './css/sheet'
import defaults from './defaults.css?inline'
import { extractSimpleVars } from './extractSimpleVars'
import {
  componentsOf,
  getThemeContainerClass,
  textOf,
  type RoleTheme,
  type TagConfig,
} from './roleTheme'
import { classOfTag } from './componentClass'

/** Card tags in selectors become the classes that their components carry. */
function nameClasses(rules: readonly SheetRule[], tagConfig?: TagConfig): SheetRule[] {
  const roleTags = componentsOf(tagConfig).map(({ tag }) => textOf(tag).trim())
  return mapStyleRules(rules, (rule) => {
    const selectors = rule.selectors.map((selector) =>
      rewriteSelector(selector, (nodes) =>
        nodes.map((node) => {
          // Tag names are compared in lower case, so `SPEAKER` becomes `.vx-speaker`. An element
          // such as `p` has no class and stays as it is.
          const name = node.type === 'TypeSelector' && classOfTag(node.name.toLowerCase(), roleTags)
          return name ? classNode(name) : node
        }),
      ),
    )
    return [{ ...rule, selectors }]
  })
}

const warn = (problem: string, warnings: readonly string[]) =>
  warnings.length && console.warn(`[theme-v3] ${problem}:`, warnings)

/** The style sheet of a role, which reaches nothing but the elements of its scope's class. */
export function buildScopedThemeCSS(scopeId: string, { css = '', tagConfig }: RoleTheme) {
  const { rules, warnings } = cleanSheet(css)
  // `componentRules` adds its own warnings to the same array, so they are reported only after this
  // call.
  const own = [...rules, ...componentRules(tagConfig, warnings)]
  warn('CSS sanitize warnings', warnings)

  const dropped: string[] = []
  const named = lendQuotesToNarration(nameClasses(own, tagConfig))
  const clean = splitRootRules(named, dropped)
  warn('root-ish paint declarations dropped', dropped)

  const scope = getThemeContainerClass(scopeId)
  const scoped = mapStyleRules(scopeRules(renameOwn(clean, scope), scope), (rule) => [
    { ...rule, selectors: rule.selectors.map(lockChoices).flatMap(overWrappers) },
  ])
  // A function as replacement keeps a `$` in the class name literal. The defaults stand first, so
  // at equal specificity the role's rules win.
  const ofScope = defaults.replaceAll('.scope', () => `.${ident.encode(scope)}`)
  return {
    css: `${ofScope}\n${writeSheet(scoped)}`,
    vars: extractSimpleVars(clean),
  }
}
