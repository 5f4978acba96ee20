import type { SelectorPlain } from 'css-tree'
import { isClass } from './css/selectors'
import { valueText, type SheetRule, type StyleRule } from './css/sheet'
import { emptyThemeVars, type ThemeVars } from './themeV3'

/** A selector that is about something only at times, or about a part of it, says nothing general. */
const isUnconditional = ({ children }: SelectorPlain) =>
  children.every(({ type }) => type !== 'PseudoClassSelector' && type !== 'PseudoElementSelector')

/** The mood that a selector names, as in `scene[data-mood="tense"]`. */
function moodOf({ children }: SelectorPlain): string | undefined {
  const test = children[children.findIndex((node) => isClass(node, 'vx-scene')) + 1]
  const isMood = test?.type === 'AttributeSelector' && test.name.name === 'data-mood'
  return isMood && test.matcher === '=' && test.value?.type === 'String'
    ? test.value.value
    : undefined
}

/** The values that the story components take, by the names that they give them. */
function readLook({ declarations }: StyleRule) {
  const value = (name: string) => {
    const found = declarations.findLast(({ property }) => property.toLowerCase() === name)
    return found && valueText(found)
  }
  return {
    color: value('color'),
    background: value('background') ?? value('background-color'),
    fontStyle: value('font-style'),
    fontWeight: value('font-weight'),
    lineHeight: value('line-height'),
  }
}

function readRule(vars: ThemeVars, rule: StyleRule) {
  const selectors = rule.selectors.filter(isUnconditional)
  const names = (name: string) =>
    selectors.some(({ children }) => children.some((node) => isClass(node, name)))
  const look = readLook(rule)
  const fill = (part: Partial<typeof look>, where = (_current?: string) => true) => {
    for (const field of Object.keys(part) as (keyof typeof look)[])
      if (look[field] && where(part[field])) part[field] = look[field]
  }

  const mood = selectors.map(moodOf).find((name) => name !== undefined)
  if (mood !== undefined) {
    const { background = '' } = Object.hasOwn(vars.scene, mood) ? vars.scene[mood]! : {}
    // A mood may bear any name, "__proto__" included, so the entry is never set in place.
    vars.scene = { ...vars.scene, [mood]: { background: look.background ?? background } }
  } else if (names('vx-speaker')) fill(vars.speaker)
  else if (names('vx-d')) fill(vars.dialogue)
  else if (names('vx-n')) fill(vars.narration)
  else if (names('vx-quote')) {
    fill(vars.quote)
    fill(vars.narration, (current) => !current)
  }
}

/** What the story components need as plain values. Later rules win. */
export function extractSimpleVars(rules: readonly SheetRule[]): ThemeVars {
  const vars = emptyThemeVars()
  for (const rule of rules) if (rule.type === 'style') readRule(vars, rule)
  return vars
}
